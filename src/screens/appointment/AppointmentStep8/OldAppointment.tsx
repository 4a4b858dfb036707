import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { type Booking, clinicOf, isChosen } from '@/screens/shared/appointments/booking';
import { isOfOthers } from '@/services/ownPatients';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { dateTimeText } from '@/utils/date';
import { textOf } from '@/utils/textOf';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  box: { paddingHorizontal: 16, paddingVertical: 10, borderRadius: 8, backgroundColor: GRAY.GRAY95 },
});

/** Which appointment is being moved, and whose it is, when it is not the user's own. */
export const OldAppointment = ({ booking }: { booking: Booking }) => {
  const { language } = useText();
  const { user } = useAppSelector(userState);
  const isTheirs = isChosen(booking.selectMember) || isOfOthers(user, booking.patientID);
  const clinic = textOf(clinicOf(booking), 'name', language);
  return (
    <View style={styles.box}>
      <Typography.Default title="app.oldAppointment" size={SIZE.S20} color={GRAY.DIM_GRAY} />
      <Typography.Default size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE}>
        {dateTimeText(booking.appointmentAt, language)}
      </Typography.Default>
      {!!clinic && <Typography.Default title={clinic} size={SIZE.S20} color={GRAY.DARK_SHADE} />}
      {isTheirs && <Typography.Default title={booking.patientName} size={SIZE.S20} color={GRAY.DARK_SHADE} />}
    </View>
  );
};
