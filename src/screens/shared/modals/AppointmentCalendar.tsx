import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Calendar } from '@/components/Calendar';
import { Summary } from '@/components/modals/AppointmentSummary';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { type SheetHandle } from '@/components/modals/sheetTypes';
import { LANGUAGE } from '@/constants/languages';
import { useText } from '@/lang';
import { longDateText } from '@/utils/date';
import { useAppointmentCalendar } from './useAppointmentCalendar';

const styles = StyleSheet.create({ body: { alignItems: 'center', width: '100%', paddingBottom: 24, gap: 16 } });

/** On which day the person wants to see the doctor. */
export const AppointmentCalendar = () => {
  const sheetRef = useRef<SheetHandle>(null);
  const { day, chosen, month, today, unavailable, choose, changeMonth, confirm } = useAppointmentCalendar(sheetRef);
  const { bottom } = useSafeAreaInsets();
  const { t, language } = useText();

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={[bottom ? '55%' : '65%']}>
      <View style={styles.body}>
        <Calendar.Default
          value={chosen}
          month={month}
          minDate={today}
          disabledDate={unavailable}
          selectDay={({ dateString }) => choose(dateString)}
          onMonthChange={changeMonth}
        />
        <Summary
          label="appointment.dateSummaryAppointment"
          value={
            day && [language === LANGUAGE.TH && t('common.date'), longDateText(day, language)].filter(Boolean).join(' ')
          }
          disabled={!day}
          confirm={confirm}
        />
      </View>
    </BottomSheet>
  );
};
