/*
 * Holds the building blocks that the card on screen and the slip saved as a picture have in
 * common, so both look alike. The parts keep no state: they take a record or ready texts and read
 * the language from `useText`. Names and times come from `details`, where missing names have
 * already become dashes. Labels arrive as translation keys and are translated here when a colon
 * has to follow, because a key with a colon added could no longer be looked up.
 */
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { Dashes } from '@/components/Cards/Dashes';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Appointment } from '@/services/types/appointment';
import { textOf } from '@/utils/textOf';
import { nameOf, timeOf } from './details';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;
/**
 * Side of the code in layout units, without the white padding around it.
 */
const QR = 150;

const styles = StyleSheet.create({
  identity: { alignItems: 'center', gap: 4 },
  qr: { padding: 8, backgroundColor: STYLES.WHITE.WHITE },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1 },
  columns: { flexDirection: 'row', gap: 16 },
  column: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12 },
  // A short value ends at the right edge; a long one has its own lines, which start below each other.
  value: { flexShrink: 1, marginLeft: 'auto' },
});

interface PartProps {
  record: Appointment;
}

/**
 * Shows a dash when there is no number, so its place is filled even where the code is missing.
 */
export const HospitalNumber = ({ record }: PartProps) => (
  <Typography.Default
    title={`HN : ${record.hn || '-'}`}
    size={SIZE.S22}
    fontFamily={FAMILY.MEDIUM}
    color={GRAY.DARK_SHADE}
  />
);

/** What the counter asks for: the code that it scans, the time and the numbers. */
export const Identity = ({ record, withNumber }: PartProps & { withNumber?: boolean }) => {
  const { language } = useText();
  // Checked for type and content before the code is drawn: an empty number has nothing to encode,
  // and the encoder is to get a string.
  const { hn } = record;
  // Level H is the highest error correction of QR codes; it keeps a partly covered or blurred code
  // readable at the price of a denser pattern. The white padding sets the code off from the
  // coloured ground. `withNumber` is for the saved slip, since the card shows the hospital number
  // in its top line.
  return (
    <View style={styles.identity}>
      {typeof hn === 'string' && !!hn && (
        <View style={styles.qr} role="img" aria-label={`QR HN ${hn}`}>
          <QRCode value={hn} size={QR} ecl="H" />
        </View>
      )}
      {withNumber && <HospitalNumber record={record} />}
      <Typography.Default
        title={timeOf(record, language)}
        size={SIZE.S32}
        fontFamily={FAMILY.BOLD}
        color={BLUE.CERULEAN}
        textAlign="center"
      />
      <Typography.Default title={`VN : ${record.vn || '-'}`} size={SIZE.S22} color={GRAY.DARK_SHADE} />
    </View>
  );
};

/**
 * The line takes the width that the title leaves, as its wrapper alone has `flex: 1`.
 */
export const Heading = () => (
  <View style={styles.heading}>
    <Typography.LineText title="appointment.detailAppointment" size={SIZE.S24} fontFamily={FAMILY.BOLD} />
    <View style={styles.line}>
      <Dashes color={STYLES.ORANGE.YELLOW} />
    </View>
  </View>
);

/**
 * Both columns have `flex: 1`, so two share the width equally and a single one fills it.
 */
const Column = ({ label, value }: { label: string; value: string }) => {
  const { t } = useText();
  return (
    <View style={styles.column}>
      <Typography.Default title={`${t(label)} :`} size={SIZE.S20} color={GRAY.DIM_GRAY} />
      <Typography.Default title={value} size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
    </View>
  );
};

/** Whom the patient sees; the room too, where the hospital names it beforehand. */
export const Examiner = ({ record }: PartProps) => {
  const { t, language } = useText();
  const { doctor, med_right, room_info } = record;
  // Without a doctor's name a translated phrase stands in, not a dash. The room column needs
  // `is_sso` to be exactly true; it then appears even without a room and shows a dash.
  return (
    <View style={styles.columns}>
      <Column
        label="appointment.medicalExaminer"
        value={textOf(doctor, 'name', language) || t('appointment.noneDoctor')}
      />
      {med_right?.is_sso === true && <Column label="appointment.roomInfo" value={nameOf(room_info, language)} />}
    </View>
  );
};

interface RowProps {
  /** A row without a label shows the value alone. */
  label: string;
  /**
   * Shown as it is given; the caller has already chosen the language and the dash.
   */
  value: string;
}

export const DetailRow = ({ label, value }: RowProps) => {
  const { t } = useText();
  // An empty label draws no text at all, not even the colon. The value still ends at the right
  // edge through its automatic left margin, so a second cancel reason lines up under the first.
  return (
    <View style={styles.row}>
      {!!label && <Typography.Default title={`${t(label)} :`} size={SIZE.S20} color={GRAY.DIM_GRAY} />}
      <Typography.Default
        title={value}
        size={SIZE.S20}
        fontFamily={FAMILY.MEDIUM}
        color={GRAY.DARK_SHADE}
        customStyle={styles.value}
      />
    </View>
  );
};

/**
 * Takes a translation key and not a record: whether a remark applies is decided by whoever places
 * it.
 */
export const Remark = ({ title }: { title: string }) => (
  <Typography.Default title={title} size={SIZE.S20} color={STYLES.RED.ORANGE} textAlign="center" />
);
