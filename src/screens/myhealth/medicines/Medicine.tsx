import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { Page } from '@/screens/shared/Page';
import { RecordList, VisitRow } from '@/screens/shared/records';
import { useMedicine } from './useMedicine';
import { isStay, numberOf } from './visits';

const styles = StyleSheet.create({
  // The button has margins of its own.
  contact: { marginHorizontal: -16 },
});

/** The visits and stays at which medicines were prescribed. */
const Medicine = () => {
  const { owner, visits, open, contact } = useMedicine();
  return (
    <Page isList header={<HospitalHeader owner={owner} />}>
      <RecordList
        owner={owner}
        title="myhealth.myMedicine.medicine"
        records={visits}
        note="common.contact.subContractTitle3"
        below={
          <View style={styles.contact}>
            <Buttons.ContactButton notShowText onPress={contact} />
          </View>
        }
      >
        {visits.list.map((visit, at) => (
          <VisitRow
            key={at}
            date={visit.visit_date}
            number={numberOf(visit)}
            hospital={owner.hospital}
            clinics={isStay(visit) ? undefined : visit.clinics}
            onPress={() => open(visit)}
          />
        ))}
      </RecordList>
    </Page>
  );
};

export default Medicine;
