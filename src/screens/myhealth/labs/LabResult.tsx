import { Image, StyleSheet, View } from 'react-native';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { HospitalAccount } from '@/services/types/core';
import type { LabVisit } from '@/services/types/health';
import { DatedRow, HospitalHeader, Labelled, RecordList, WideButton } from '../shared';
import { useLabResult } from './useLabResult';

const { FAMILY, GRAY, GREEN, SIZE } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  chart: { width: 26, height: 26 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  vn: { flex: 1 },
});

interface VisitProps {
  visit: LabVisit;
  hospital?: HospitalAccount;
  onPress: () => void;
}

const Visit = ({ visit, hospital, onPress }: VisitProps) => {
  const { language } = useText();
  const clinics = (visit.episodes ?? []).map(({ clinic }) => clinic?.[`name_${language}`]).filter(Boolean);
  return (
    <DatedRow date={visit.visit_date} onPress={onPress}>
      <View style={styles.head}>
        <Typography.Default
          title={`VN ${visit.vn || '-'}`}
          size={SIZE.S24}
          fontFamily={FAMILY.BOLD}
          color={GREEN.PERSIAN}
          customStyle={styles.vn}
        />
        <Images.Default src={hospital?.image_uri} srcError={NO_LOGO} resizeMode="contain" width={60} height={34} />
      </View>
      <Labelled label="myhealth.hospital" value={hospital?.[`shortname_${language}`]} />
      <Typography.Default title="myhealth.myMedicine.clinic" size={SIZE.S20} color={GRAY.DIM_GRAY} />
      {clinics.map((name, at) => (
        <Typography.Default key={at} title={name} size={SIZE.S20} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
      ))}
    </DatedRow>
  );
};

/** The visits at which something was examined in the laboratory. */
const LabResult = () => {
  const { owner, visits, compare, open } = useLabResult();
  return (
    <View style={styles.ground}>
      <HospitalHeader owner={owner} />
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
          <Visit key={at} visit={visit} hospital={owner.hospital} onPress={() => open(visit)} />
        ))}
      </RecordList>
    </View>
  );
};

export default LabResult;
