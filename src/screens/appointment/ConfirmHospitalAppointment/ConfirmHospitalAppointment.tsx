import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { Ring } from '@/components/icons/Ring';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { StepScreen } from '@/screens/shared/StepScreen';
import { textOf } from '@/utils/textOf';
import { useConfirmHospitalAppointment } from './useConfirmHospitalAppointment';

const { BLUE, FAMILY, GRAY, GREEN, SIZE } = STYLES;
const LOGO = 45;
const ROUND = 64;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  card: { padding: 16, gap: 14 },
  hospital: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { flex: 1 },
  rows: { gap: 12 },
  /** A value that does not fit beside its label stands below it. */
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 16 },
  value: { flexShrink: 1, minWidth: 0, marginLeft: 'auto' },
});

/** Shows whose hospital record the booking is about to be joined with. */
const ConfirmHospitalAppointment = () => {
  const { language } = useText();
  const { hospital, hasRecord, rows, handleNext } = useConfirmHospitalAppointment();
  return (
    <StepScreen
      title="appointment.personalInfoConfirmation"
      footer={
        <Buttons.DefaultButton
          title={hasRecord ? 'common.button.next' : 'common.button.confirm'}
          width="100%"
          onPress={handleNext}
        />
      }
    >
      <Cards.Default customStyle={styles.card}>
        <View style={styles.hospital}>
          <Ring size={ROUND}>
            <Images.Default
              src={hospital?.image_uri}
              srcError={NO_LOGO}
              resizeMode="contain"
              width={LOGO}
              height={LOGO}
            />
          </Ring>
          <View style={styles.texts}>
            <Typography.Default
              title={textOf(hospital, 'name', language) || '-'}
              size={SIZE.S23}
              fontFamily={FAMILY.BOLD}
              color={BLUE.CERULEAN}
            />
            <Typography.Default title="appointment.patientData" size={SIZE.S20} color={GRAY.DIM_GRAY} />
          </View>
        </View>
        <Dashes color={GREEN.PERSIAN} />
        <Typography.Default
          title="appointment.personalInfo"
          size={SIZE.S21}
          fontFamily={FAMILY.BOLD}
          color={GREEN.PERSIAN}
        />
        <View style={styles.rows}>
          {rows.map(({ id, title, value }) => (
            <View key={id} style={styles.row}>
              <Typography.Default title={title} size={SIZE.S20} color={GRAY.DIM_GRAY} />
              <Typography.Default
                title={value}
                size={SIZE.S21}
                fontFamily={FAMILY.MEDIUM}
                color={GRAY.DARK_SHADE}
                textAlign="right"
                customStyle={styles.value}
              />
            </View>
          ))}
        </View>
      </Cards.Default>
    </StepScreen>
  );
};

export default ConfirmHospitalAppointment;
