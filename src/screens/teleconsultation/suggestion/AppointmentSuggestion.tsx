/*
 * Offers three days as radio rows and leads on to the calendar. The days are worked out once from
 * the hospital's clock, and the chosen one is kept as its formatted text, which also serves as the
 * key of its row and as the value that the marks compare with.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Mark } from '@/components/Checkbox/Mark';
import { Typography } from '@/components/Typography';
import { LANGUAGE } from '@/constants/languages';
import { STYLES } from '@/constants/styles';
import { formatDate, hospitalNow } from '@/utils/date';
import { useAppNavigation } from '@/utils/navigation';
import { QarGround } from '../parts/QarGround';

const { GRAY, QAR, SIZE, WHITE } = STYLES;

/**
 * `buttons` takes the height that is left and puts its content at the end, so the buttons sit at
 * the bottom when the page has room to spare.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: GRAY.GAINSBORO_PASTEL,
    borderRadius: 10,
    backgroundColor: WHITE.WHITE,
  },
  buttons: { flex: 1, justifyContent: 'flex-end', gap: 12 },
});

/** The next three days stand in until the hospital suggests its own. */
const nextDays = () => [1, 2, 3].map((days) => formatDate(hospitalNow().add(days, 'day'), 'DD-MM-YYYY', LANGUAGE.TH));

/** When the hospital could see the person soonest. */
const AppointmentSuggestion = () => {
  const { navigate } = useAppNavigation();
  // `nextDays` is passed, not called, so React runs it for the first render alone. The rows then
  // stay the same while the screen is open, even past midnight. On 30 January they are 31 January,
  // 1 February and 2 February, since adding days carries over into the next month.
  const [days] = useState(nextDays);
  // Undefined until a row is pressed, so no row is marked at first. Pressing another row replaces
  // the choice.
  const [chosen, handleRadioSelect] = useState<string>();
  return (
    <QarGround>
      <View>
        <Typography.Heading title="วันเวลาที่แนะนำทั้งหมด 3 เวลา " color={QAR.STEELBLUE} />
        <Typography.Default
          title="สำหรับการนัดหมายยังโรงพยาบาลที่คุณต้องการในช่วงเวลาที่เร็วที่สุดสำหรับคุณ"
          size={SIZE.S20}
          color={GRAY.DARK_SHADE}
        />
      </View>
      {days.map((day) => (
        <Press
          key={day}
          role="radio"
          aria-checked={day === chosen}
          onPress={() => handleRadioSelect(day)}
          style={styles.row}
        >
          <Typography.Default title={`วันที่: ${day}`} size={SIZE.S22} color={GRAY.DARK_SHADE} />
          <Mark
            type="radio"
            value={day === chosen}
            fillColor={QAR.YELLOW}
            borderColor={day === chosen ? QAR.YELLOW : GRAY.SILVER}
            tintColor={WHITE.WHITE}
          />
        </Press>
      ))}
      <View style={styles.buttons}>
        <Buttons.DefaultButton title="ยืนยัน" width="100%" onPress={() => navigate('QarTeleCalendar')} />
        {/* There are no others to suggest yet. */}
        <Buttons.OutlineButton title="เลือกวันเวลาอื่นๆเพิ่มเติม" width="100%" disabled onPress={() => undefined} />
      </View>
    </QarGround>
  );
};

export default AppointmentSuggestion;
