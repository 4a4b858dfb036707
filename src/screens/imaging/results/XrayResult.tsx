import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { XrayResult as Result } from '@/services/types/health';
import { DatedRow, HospitalHeader, Labelled, type RecordOwner, RecordList } from '../../myhealth/shared';
import { useXrayResult } from './useXrayResult';

const { FAMILY, GREEN, SIZE } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  number: { flex: 1 },
});

interface CardProps {
  result: Result;
  owner: RecordOwner;
  onPress: () => void;
}

const CardWithDashLine = ({ result, owner, onPress }: CardProps) => {
  const { language, t } = useText();
  const { vn, an, clinic, result_date } = result;
  const hospital = owner.isMember ? owner.hospital : result.account;
  const logo = owner.isMember ? hospital?.image_uri : hospital?.[`image_uri_${language}`];
  return (
    <DatedRow date={result_date} onPress={onPress}>
      <View style={styles.head}>
        <Typography.Default
          title={vn ? `VN: ${vn}` : `AN: ${an || '-'}`}
          size={SIZE.S24}
          fontFamily={FAMILY.BOLD}
          color={GREEN.PERSIAN}
          customStyle={styles.number}
        />
        <Images.Default src={logo} srcError={NO_LOGO} resizeMode="contain" width={60} height={34} />
      </View>
      <Labelled label={`${t('common.hospital')} :`} value={hospital?.[`shortname_${language}`]} />
      <Labelled label={`${t('common.clinic')} :`} value={clinic?.[`name_${language}`]} />
    </DatedRow>
  );
};

/** The visits at which pictures were taken, and how far the latest request for a copy has come. */
const XrayResult = () => {
  const { owner, copyRequest, results, openResult, openRequest, contact } = useXrayResult();
  return (
    <View style={styles.ground}>
      <HospitalHeader owner={owner} />
      <RecordList
        owner={owner}
        title="myhealth.myImage.resultRadioImage"
        records={results}
        note="common.contact.subContractTitle2"
        above={!!copyRequest && <Cards.TrackingRequest initialValue={copyRequest} onPress={openRequest} />}
      >
        <>
          {results.list.map((result, at) => (
            <CardWithDashLine key={at} result={result} owner={owner} onPress={() => openResult(result)} />
          ))}
          {!results.list.length && <Cards.NotFound />}
          <Buttons.ContactButton notShowText onPress={contact} />
        </>
      </RecordList>
    </View>
  );
};

export default XrayResult;
