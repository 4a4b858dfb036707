import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { useText } from '@/lang';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { Page } from '@/screens/shared/Page';
import { type RecordOwner, RecordList, VisitRow } from '@/screens/shared/records';
import type { XrayResult as Result } from '@/services/types/health';
import { textOf } from '@/utils/textOf';
import { useXrayResult } from './useXrayResult';

const styles = StyleSheet.create({
  // The button has margins of its own.
  contact: { marginHorizontal: -16 },
});

const NO_CLINIC = { name_th: '-', name_en: '-' };

interface CardProps {
  result: Result;
  owner: RecordOwner;
  onPress: () => void;
}

const CardWithDashLine = ({ result, owner, onPress }: CardProps) => {
  const { language } = useText();
  const { vn, an, clinic, result_date, account } = result;
  const ownHospital = account ? { ...account, image_uri: textOf(account, 'image_uri', language) } : undefined;
  return (
    <VisitRow
      date={result_date}
      number={vn ? `VN: ${vn}` : `AN: ${an || '-'}`}
      hospital={owner.isMember ? owner.hospital : ownHospital}
      clinics={[clinic ?? NO_CLINIC]}
      onPress={onPress}
    />
  );
};

/** The visits at which pictures were taken, and how far the latest request for a copy has come. */
const XrayResult = () => {
  const { owner, copyRequest, results, openResult, openRequest, contact } = useXrayResult();
  return (
    <Page isList header={<HospitalHeader owner={owner} />}>
      <RecordList
        owner={owner}
        title="myhealth.myImage.resultRadioImage"
        records={results}
        above={!!copyRequest && <Cards.TrackingRequest initialValue={copyRequest} onPress={openRequest} />}
        note="common.contact.subContractTitle2"
        below={
          <View style={styles.contact}>
            <Buttons.ContactButton notShowText onPress={contact} />
          </View>
        }
      >
        {results.list.map((result, at) => (
          <CardWithDashLine key={at} result={result} owner={owner} onPress={() => openResult(result)} />
        ))}
      </RecordList>
    </Page>
  );
};

export default XrayResult;
