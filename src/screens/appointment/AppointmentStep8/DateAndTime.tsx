import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Calendar } from '@/components/Calendar';
import { Icons } from '@/components/icons';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { CALL_CENTRE } from '@/constants/callCentre';
import { STYLES } from '@/constants/styles';
import { useFavouriteDoctor } from '@/hooks/useFavouriteDoctor';
import { useText } from '@/lang';
import { links } from '@/platform/links';
import { type Booking, type BookingRecord, hospitalOf, isChosen } from '@/screens/shared/appointments/booking';
import { handleDisplayName } from '@/screens/shared/display';
import { StepScreen } from '@/screens/shared/StepScreen';
import type { TimeSlot } from '@/services/types/appointment';
import type { User } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { longDateText } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { ContractCompanyCard } from '../AppointmentContractCompany/ContractCompanyCard';
import { today } from './days';
import { DoctorCard } from './DoctorCard';
import { OldAppointment } from './OldAppointment';
import { useDayAndTimes } from './useDayAndTimes';
import { useSheets } from './useSheets';

const { BLUE, FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;
const ICON = 24;

const styles = StyleSheet.create({
  calendar: { alignItems: 'center' },
  dotted: { borderStyle: 'dotted' },
  choice: { gap: 6 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: GRAY.GAINSBORO_PASTEL,
    backgroundColor: WHITE.WHITE,
  },
  value: { flex: 1 },
  cannot: { gap: 20 },
  link: { alignSelf: 'center', paddingHorizontal: 24, paddingVertical: 10, textDecorationLine: 'underline' },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  summary: { flex: 1 },
});

interface ChoiceProps {
  title: string;
  value?: string;
  /** Shows until something has been chosen. */
  hint?: string;
  icon: ReactNode;
  onPress: () => void;
}

/** What has been chosen; pressing it opens the choice. */
const Choice = ({ title, value, hint, icon, onPress }: ChoiceProps) => {
  const { t } = useText();
  return (
    <View style={styles.choice}>
      <Typography.Default title={title} size={SIZE.S22} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE} />
      <Press onPress={onPress} style={styles.field} aria-label={[t(title), value].filter(Boolean).join(', ')}>
        <Typography.Default
          title={value || hint}
          size={SIZE.S22}
          color={value ? GRAY.DARK_SHADE : GRAY.DIM_GRAY}
          customStyle={styles.value}
        />
        {icon}
      </Press>
    </View>
  );
};

const CannotBook = ({ leave }: { leave: () => void }) => (
  <View style={styles.cannot}>
    <Typography.Default
      title="appointment.cantAppointmentThisDoctor"
      size={SIZE.S22}
      color={GRAY.DARK_SHADE}
      textAlign="center"
    />
    <Buttons.ContactButton notShowText onPress={() => links.dial(CALL_CENTRE)} />
    <Typography.Default
      title="common.button.back"
      onPress={leave}
      size={SIZE.S22}
      color={BLUE.CERULEAN}
      customStyle={styles.link}
    />
  </View>
);

const useDayText = () => {
  const { language } = useText();
  return (day: string) => longDateText(day, language);
};

const nameOf = ({ selectMember, otherPatient, patientName }: Booking, user: Partial<User>): string => {
  if (patientName) return patientName;
  if (isChosen(selectMember)) return handleDisplayName(selectMember.member_user);
  return handleDisplayName(isChosen(otherPatient) ? { profile: otherPatient } : user);
};

export interface DateAndTimeProps {
  record: BookingRecord;
  /** Absent means that the doctor can be booked. */
  canBook?: boolean;
  confirm: (day: string, slot: TimeSlot) => Promise<void>;
  goBack: () => void;
  openSymptoms?: () => void;
}

/** On which day and at what time, whatever becomes of the choice. */
export const DateAndTime = ({ record, canBook = true, confirm, goBack, openSymptoms }: DateAndTimeProps) => {
  const { booking, read } = record;
  const { t, language } = useText();
  const { user } = useAppSelector(userState);
  const dayText = useDayText();
  const choice = useDayAndTimes({ read, canBook });
  const { path, day, slot, times, doctor, hasFailed } = choice;
  const sheets = useSheets(choice);
  const pressHeart = useFavouriteDoctor({
    doctorID: doctor?.id,
    isFav: doctor?.me?.like_at,
    callBack: () => void choice.getDoctorById(),
  });
  const isCheckUp = [booking.item_5, booking.item_6].some((clinic) => !!clinic && clinic.is_company_checkup === true);
  // Nobody lets a company pay without seeing it, whatever the clinic.
  const [hasCompany] = useState(!!booking.contract_company_id);

  // The doctor comes first, or his card would push away what a finger is about to press.
  const isWaiting = path === 'doctor' && !doctor && !hasFailed;

  const summary = () => {
    if (!day || !slot) return undefined;
    const text =
      language === 'th'
        ? `${t('common.date')} ${dayText(day)} เวลา\u00a0${slot.time_from}`
        : `${dayText(day)}, ${slot.time_from}`;
    return (
      <View style={styles.footer}>
        <View style={styles.summary}>
          <Typography.Default title="appointment.dateSummary" size={SIZE.S20} color={GRAY.DIM_GRAY} />
          <Typography.Default size={SIZE.S20} color={GRAY.DARK_SHADE}>
            {[nameOf(booking, user), textOf(hospitalOf(booking), 'shortname', language)].filter(Boolean).join(' · ')}
          </Typography.Default>
          <Typography.Default size={SIZE.S22} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN}>
            {text}
          </Typography.Default>
        </View>
        <Buttons.DefaultButton title="common.button.confirm" ph={24} onPress={() => choice.confirmWith(confirm)} />
      </View>
    );
  };

  return (
    <StepScreen
      step="appointment.step8"
      title="appointment.title.chooseDateTime"
      progress={1}
      onBack={goBack}
      footer={summary()}
    >
      {!!booking.appointmentAt && <OldAppointment booking={booking} />}
      {path !== 'doctor' && (
        <View style={styles.calendar}>
          <Calendar.Default
            value={day ?? today()}
            minDate={today()}
            selectDay={({ dateString }) => void choice.handleSelectDayFromCalendar(dateString)}
          />
        </View>
      )}
      {doctor && <DoctorCard doctor={doctor} openProfile={sheets.openProfile} pressHeart={pressHeart} />}
      {hasFailed && <LoadFailed onRetry={choice.retry} />}
      {!isWaiting && canBook && (
        <>
          {openSymptoms && (
            <Buttons.OutlineButton
              title="appointment.addMoreSymptoms"
              leftIcon={<Icons.DotPlus width={ICON} height={ICON} />}
              customStyle={styles.dotted}
              onPress={openSymptoms}
            />
          )}
          {!!openSymptoms && !!booking.item_9 && (
            <Typography.Default size={SIZE.S20} color={GRAY.DARK_SHADE}>
              {booking.item_9}
            </Typography.Default>
          )}
          {(isCheckUp || hasCompany) && <ContractCompanyCard record={record} />}
          {path === 'doctor' && doctor && day && (
            <Choice
              title="appointment.selectDate"
              value={dayText(day)}
              icon={<Icons.CalendarOrange width={ICON} height={ICON} />}
              onPress={sheets.openCalendar}
            />
          )}
          {day && !(hasFailed && !times.length) && (
            <Choice
              title="appointment.timeSlot"
              value={slot?.time_from}
              hint="appointment.selectTime"
              icon={<Icons.Clock width={ICON} height={ICON} tintColor={ORANGE.YELLOW} />}
              onPress={sheets.openTimes}
            />
          )}
        </>
      )}
      {!isWaiting && !canBook && <CannotBook leave={goBack} />}
    </StepScreen>
  );
};
