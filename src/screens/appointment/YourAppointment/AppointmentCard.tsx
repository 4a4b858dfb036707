/*
 * Lays out one appointment record as a card: logo and hospital number on top, then identity,
 * examiner, detail rows and remarks, and at the foot at most one button to keep it. The wording of
 * the rows comes from `detailRows`, and the pieces from `slipParts` are the ones the saved picture
 * uses too. The card holds no state; the parent picks the button through `keep` and does the
 * saving in the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { Icons } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Appointment } from '@/services/types/appointment';
import { textOf } from '@/utils/textOf';
import { brandLogo } from './brandLogo';
import { detailRows, isPrepared } from './details';
import { DetailRow, Examiner, Heading, HospitalNumber, Identity, Remark } from './slipParts';

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16 },
  top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  rows: { gap: 8 },
  remarks: { gap: 4 },
  source: { alignSelf: 'flex-end' },
});

interface AppointmentCardProps {
  record: Appointment;
  /**
   * Chooses between the two buttons below; left out, neither is drawn and neither callback can
   * run.
   */
  keep?: 'calendar' | 'picture';
  saveCalendar: () => void;
  savePicture: () => void;
}

/** The appointment as a slip to show at the hospital. */
export const AppointmentCard = ({ record, keep, saveCalendar, savePicture }: AppointmentCardProps) => {
  const { language } = useText();
  // Empty or missing when the account has no image. An empty view then takes the logo's place,
  // because `space-between` would otherwise move a lone hospital number to the left edge.
  const logo = textOf(record.account, 'image_uri', language);
  // Spread into both buttons, so they differ in title, icon and action alone.
  const button = { borderColor: STYLES.GREEN.PERSIAN, customStyleText: { color: STYLES.GREEN.PERSIAN } };
  // The rows are keyed by index because labels may repeat: two cancel reasons both come with an
  // empty label.
  return (
    <Cards.Default customStyle={styles.card}>
      <View style={styles.top}>
        {logo ? (
          <Images.Default src={logo} srcError={brandLogo(record.account)} resizeMode="contain" width={72} height={44} />
        ) : (
          <View />
        )}
        <HospitalNumber record={record} />
      </View>
      <Dashes color={STYLES.GRAY.GAINSBORO_PASTEL} />
      <Identity record={record} />
      <Heading />
      <Examiner record={record} />
      <View style={styles.rows}>
        {detailRows(record, language).map(([label, value], index) => (
          <DetailRow key={index} label={label} value={value} />
        ))}
      </View>
      <View style={styles.remarks}>
        <Remark title="appointment.ifXray" />
        {isPrepared(record) && <Remark title="appointment.noCancel" />}
      </View>
      {!!record.source && (
        <View style={styles.source}>
          <Typography.Default
            title={record.source.toUpperCase()}
            size={STYLES.SIZE.S16}
            color={STYLES.GRAY.VERY_LIGHT}
          />
        </View>
      )}
      {keep === 'calendar' && (
        <Buttons.OutlineButton
          {...button}
          title="appointment.saveOnCalendar"
          leftIcon={<Icons.CalendarGreen width={24} height={24} />}
          onPress={saveCalendar}
        />
      )}
      {keep === 'picture' && (
        <Buttons.OutlineButton
          {...button}
          title="appointment.saveSlipAppointment"
          leftIcon={<Icons.Saveimage />}
          onPress={savePicture}
        />
      )}
    </Cards.Default>
  );
};
