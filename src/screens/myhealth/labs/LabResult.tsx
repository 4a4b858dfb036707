import { Image, StyleSheet } from 'react-native';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { Page } from '@/screens/shared/Page';
import { RecordList, VisitRow, WideButton } from '@/screens/shared/records';
import { useLabResult } from './useLabResult';

const styles = StyleSheet.create({
  chart: { width: 26, height: 26 },
});

/** The visits at which something was examined in the laboratory. */
const LabResult = () => {
  const { owner, visits, compare, open } = useLabResult();
  return (
    <Page isList header={<HospitalHeader owner={owner} />}>
      <RecordList
        owner={owner}
        title="myhealth.labResultLong"
        records={visits}
        note="common.contact.subContractTitle3"
        above={
          <WideButton
            icon={<Image source={require('@/assets/images/icons/chart.png')} style={styles.chart} />}
            title="myhealth.compareLabResult"
            onPress={compare}
          />
        }
      >
        {visits.list.map((visit, at) => (
          <VisitRow
            key={at}
            date={visit.visit_date}
            number={`VN ${visit.vn || '-'}`}
            hospital={owner.hospital}
            clinics={(visit.episodes ?? []).map(({ clinic }) => clinic)}
            onPress={() => open(visit)}
          />
        ))}
      </RecordList>
    </Page>
  );
};

export default LabResult;
