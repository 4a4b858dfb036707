import { StyleSheet, View } from 'react-native';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { HospitalAccount, Localised } from '@/services/types/core';
import type { DateValue } from '@/utils/date';
import { DatedRow, Labelled } from './DatedRow';
import { textOf } from '@/utils/textOf';

const { FAMILY, GRAY, GREEN, SIZE } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  /** Where the number needs the whole line, the logo stands above it. */
  head: { flexDirection: 'row', flexWrap: 'wrap-reverse', alignItems: 'center', gap: 8 },
  number: { flexGrow: 1 },
  logo: { marginLeft: 'auto' },
});

interface VisitRowProps {
  date?: DateValue;
  /** Of the visit or of the admission, with its "VN" or "AN". */
  number: string;
  hospital?: HospitalAccount | null;
  /** Where the person was seen. A stay has none. */
  clinics?: (Localised<'name'> | null | undefined)[] | null;
  onPress: () => void;
}

/** One visit to a hospital, or one stay there. */
export const VisitRow = ({ date, number, hospital, clinics, onPress }: VisitRowProps) => {
  const { language } = useText();
  return (
    <DatedRow date={date} onPress={onPress}>
      <View style={styles.head}>
        <Typography.Default
          title={number}
          size={SIZE.S24}
          fontFamily={FAMILY.BOLD}
          color={GREEN.PERSIAN}
          customStyle={styles.number}
        />
        <View style={styles.logo}>
          <Images.Default src={hospital?.image_uri} srcError={NO_LOGO} resizeMode="contain" width={44} height={34} />
        </View>
      </View>
      <Labelled label="myhealth.hospital" value={textOf(hospital, 'shortname', language)} />
      {!!clinics?.length && (
        <Typography.Default title="myhealth.myMedicine.clinic" size={SIZE.S20} color={GRAY.DIM_GRAY} />
      )}
      {clinics?.map((clinic, at) => (
        <Typography.Default
          key={at}
          title={textOf(clinic, 'name', language) ?? '-'}
          size={SIZE.S20}
          fontFamily={FAMILY.BOLD}
          color={GRAY.DARK_SHADE}
        />
      ))}
    </DatedRow>
  );
};
