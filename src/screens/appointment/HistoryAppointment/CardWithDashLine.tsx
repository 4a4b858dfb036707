import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { selectTheme } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { isOfOthers } from '@/services/ownPatients';
import type { Appointment } from '@/services/types/appointment';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { formatDate, monthText } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { brandLogo } from '../YourAppointment/brandLogo';
import { hospitalNameOf, isKnownStatus, nameOf, patientOf } from '../YourAppointment/details';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // Month and year stay on one line on a narrow phone, too.
  date: { flexGrow: 1, minWidth: 72, alignItems: 'center', justifyContent: 'center' },
  day: { lineHeight: Math.round(SIZE.S40 * 1.2) },
  card: { width: STYLES.DIMENSIONS_WIDTH * 0.7, flexShrink: 1, padding: 12, gap: 4, marginLeft: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  status: { flex: 1, minWidth: 0 },
});

const Line = ({ label, value }: { label: string; value: string }) => {
  const { t } = useText();
  return <Typography.Default title={`${t(label)} : ${value}`} size={SIZE.S20} color={GRAY.DIM_GRAY} />;
};

interface CardWithDashLineProps {
  record: Appointment;
  onPress: () => void;
}

/** One appointment of the list, behind its date. */
export const CardWithDashLine = ({ record, onPress }: CardWithDashLineProps) => {
  const { language } = useText();
  const { appointment_at, status, account, clinic, patient_id } = record;
  const { user } = useAppSelector(userState);
  const date = { color: GRAY.DARK_SHADE, size: SIZE.S20, textAlign: 'center' } as const;
  return (
    <Press onPress={onPress} dim={0.5} style={styles.row}>
      <View style={styles.date}>
        <Typography.Default
          {...date}
          title={formatDate(appointment_at, 'D', language)}
          size={SIZE.S40}
          customStyle={styles.day}
        />
        <Typography.Default {...date} title={monthText(appointment_at, language)} />
        <Typography.Default {...date} title={formatDate(appointment_at, 'HH:mm', language)} />
      </View>
      <Dashes vertical length={96} color={STYLES.ORANGE.YELLOW} />
      <Cards.Default customStyle={styles.card}>
        <View style={styles.head}>
          <Typography.Default
            title={isKnownStatus(status?.key) ? `appointment.status.${status?.key}` : ''}
            size={SIZE.S24}
            fontFamily={FAMILY.BOLD}
            color={selectTheme(status?.key)}
            customStyle={styles.status}
          />
          <Images.Default
            src={textOf(account, 'image_uri', language)}
            srcError={brandLogo(account)}
            resizeMode="contain"
            width={44}
            height={32}
          />
        </View>
        <Line label="appointment.clinic2" value={nameOf(clinic, language)} />
        <Line label="appointment.hospital" value={hospitalNameOf(record, language)} />
        {isOfOthers(user, patient_id) && <Line label="appointment.patientName" value={patientOf(record, language)} />}
      </Cards.Default>
    </Press>
  );
};
