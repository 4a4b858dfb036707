/*
 * Lets the person pick a day in a calendar and shows it again in the footer. A single state holds
 * the day: pressing a date or turning to another month changes it, and both the calendar and the
 * summary read it. Times are left to a sheet elsewhere in the app, which this screen reaches
 * through events and not through props, so something must be listening for them.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Calendar } from '@/components/Calendar';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { StepScreen } from '@/screens/shared/StepScreen';
import { dayjs, hospitalNow, formatDate } from '@/utils/date';
import { Event } from '@/utils/Event';

const { BLUE, FAMILY, GRAY, QAR, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  calendar: { alignItems: 'center' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: GRAY.GAINSBORO_PASTEL,
    borderRadius: 10,
    backgroundColor: WHITE.WHITE,
  },
  summary: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  day: { flex: 1 },
});

/**
 * Drawn as a path, so it needs no image file: a ring, and two hands that meet in its centre at 12,
 * 12.
 */
const Clock = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
    <Circle cx={12} cy={12} r={9} stroke={QAR.YELLOW} strokeWidth={2} />
    <Path d="M12 7v5l3 2" stroke={QAR.YELLOW} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

/** No hospital offers times here yet, so the sheet says that there are none. */
const openTimes = () =>
  Event.emit('OPEN_APPOINTMENT_TIME', {
    initialValue: {
      timeZone: undefined,
      timeArray: [],
      timeList: [],
      selectDay: false,
      bookingHours: undefined,
      type: 'tele',
    },
  });

/** Nothing can be chosen yet. Who confirms all the same learns so from the sheet. */
const confirm = () => {
  // The time is set to undefined before the sheet is asked to open, so listeners hear the two
  // events in that order.
  Event.emit('SET_TIME_APPOINTMENT', undefined);
  openTimes();
};

/**
 * Year first and padded with zeros, so that comparing two such strings compares the days. Another
 * order, such as day first, would break the `<` in `changeMonth`.
 */
const DAY = 'YYYY-MM-DD';

/** On which day the person wants to be called. */
const QarTeleCalendar = () => {
  const { language } = useText();
  // Starts with today by the hospital's clock, which may be another date than the phone's. The
  // function form reads the clock for the first render alone.
  const [day, setDay] = useState(() => hospitalNow().format(DAY));

  /** The calendar shows the month of the chosen day; nobody can choose a day that has gone. */
  const changeMonth = (month: string) => {
    // Whatever day of the month comes in, its first day is the candidate.
    const first = dayjs(month).startOf('month').format(DAY);
    const today = hospitalNow().format(DAY);
    // If today is 14 March, turning to April gives 1 April. March gives 14 March, because 1 March
    // is already over, and so does February, which brings the calendar's value back to the current
    // month.
    setDay(first < today ? today : first);
  };

  return (
    <StepScreen
      title="เลือกวันและเวลานัดหมาย"
      footer={
        <View style={styles.summary}>
          <View style={styles.day}>
            <Typography.Default title="สรุปนัดหมาย" size={SIZE.S20} color={GRAY.DIM_GRAY} />
            <Typography.Default
              title={formatDate(day, 'D MMMM YYYY', language)}
              size={SIZE.S22}
              fontFamily={FAMILY.BOLD}
              color={BLUE.CERULEAN}
            />
          </View>
          <Buttons.DefaultButton title="common.button.confirm" ph={24} onPress={confirm} />
        </View>
      }
    >
      <View style={styles.calendar}>
        <Calendar.CustomCalendar
          value={day}
          selectDay={({ dateString }) => setDay(dateString)}
          onMonthChange={(month) => changeMonth(month.format(DAY))}
        />
      </View>
      <View style={styles.label}>
        <Icons.QarIcon image={require('@/assets/images/icons/QarMorningIcon.png')} width={35} height={35} />
        <Typography.Heading rank="card" title="เลือกเวลานัดหมาย" color={GRAY.DARK_SHADE} />
      </View>
      <Press onPress={openTimes} style={styles.row}>
        <Typography.Default title="เลือกเวลาผ่านปฏิทิน" size={SIZE.S21} color={GRAY.DARK_SHADE} />
        <Clock />
      </Press>
    </StepScreen>
  );
};

export default QarTeleCalendar;
