/*
 * Puts together the appointment screen from what `useYourAppointment` returns: the record, the
 * allowed actions and the handlers. The page shows waiting, failure, a notice for an appointment
 * that is gone, or the status and the card. Actions are decided in the hook's result, and the
 * markup merely turns their values into buttons. The slip to be photographed and the cancel sheet
 * are siblings of the page, the slip before it and the sheet after it.
 */
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { Icons, selectTheme } from '@/components/icons';
import { Gone } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { AppointmentCard } from './AppointmentCard';
import { isKnownStatus } from './details';
import { ListCancelAppointment } from './ListCancelAppointment';
import { SlipAppointment } from './SlipAppointment';
import { useYourAppointment } from './useYourAppointment';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  actions: { gap: 8 },
  link: {
    alignSelf: 'center',
    minHeight: 44,
    paddingHorizontal: 24,
    paddingVertical: 10,
    textDecorationLine: 'underline',
  },
});

const Status = ({ status }: { status?: string }) => {
  // The headline is worked out for an unknown status as well, but its text is shown for known ones
  // alone. A break and the blanks around it become one blank: 'See you \n soon' turns into 'See
  // you soon'.
  const { t } = useText();
  // Some texts break their line for a narrower place.
  const headline = t(`appointment.statusTitle.${status}`).replace(/\s*\n\s*/g, ' ');
  // The texts are looked up by keys built from the status, so a status without words gets its icon
  // and nothing else.
  return (
    <View style={styles.status}>
      <Icons.YourAppointmentStatus statusKey={status} />
      {isKnownStatus(status) && (
        <View style={styles.texts}>
          <Typography.Default
            title={`appointment.status.${status}`}
            size={SIZE.S25}
            fontFamily={FAMILY.BOLD}
            color={selectTheme(status)}
          />
          <Typography.Default title={headline} size={SIZE.S20} color={GRAY.DARK_SHADE} />
        </View>
      )}
    </View>
  );
};

/**
 * The text is itself the touch target, so the style gives it a height of at least 44 and padding.
 */
const UnderlinedLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Typography.Default title={title} onPress={onPress} size={SIZE.S20} color={BLUE.CERULEAN} customStyle={styles.link} />
);

const YourAppointment = () => {
  // `actions` may be missing, hence the optional access below. The handlers and the remaining
  // state stay together in `appointment`.
  const { record, loading, actions, ...appointment } = useYourAppointment();
  // Counts as a condition too: without a `retry`, a missing record is not reported to the page as
  // a failed load.
  const { retry } = appointment;
  // Built once and placed in one of two spots: under the card when the header has a back arrow, in
  // the footer when it has not. `main` and `link` each hold one value, so at most one button and
  // one link appear. For an appointment from the past both are absent and the view is empty.
  const nextSteps = (
    <View style={styles.actions}>
      {actions?.main === 'change' && (
        <Buttons.OutlineButton title="appointment.edit" onPress={appointment.handleEdit} />
      )}
      {actions?.main === 'history' && (
        <Buttons.OutlineButton title="appointment.Appointment_history" onPress={appointment.openHistory} />
      )}
      {actions?.link === 'home' && <UnderlinedLink title="common.backHome" onPress={appointment.goHome} />}
      {actions?.link === 'cancel' && <UnderlinedLink title="appointment.cancel" onPress={appointment.handleCancel} />}
    </View>
  );
  // The slip comes first because later siblings are drawn over earlier ones, and it waits for
  // loading to end. The footer is left out when there is nothing to confirm and a back arrow
  // exists; otherwise it would be an empty bar. Confirming stays in the footer in either case,
  // while the other steps move.
  return (
    <>
      {!loading && <SlipAppointment />}
      {/* It covers the slip. */}
      <Page
        ground={STYLES.GREEN.ALICE_BLUE}
        header={
          <Header.Default
            isImage
            transparent
            isBack={appointment.isBack}
            onPress={appointment.leave}
            title="appointment.yourAppointment"
          />
        }
        of={{ isWaiting: loading, hasFailed: !loading && !record && !!retry, reload: () => retry?.() }}
        instead={
          appointment.gone && (
            <Gone text="app.gone.appointment" detail="app.gone.appointmentDetail" {...appointment.gone} />
          )
        }
        footer={
          actions &&
          (actions.confirm || !appointment.isBack) && (
            <>
              {actions.confirm && (
                <Buttons.DefaultButton
                  title="appointment.status.CONFIRMED"
                  disabled={appointment.isConfirmDisabled}
                  onPress={appointment.handleConfirm}
                />
              )}
              {/* Without an arrow nobody looks for the way on below the card. */}
              {!appointment.isBack && nextSteps}
            </>
          )
        }
      >
        {!!record && (
          <>
            <Status status={record.status?.key} />
            <AppointmentCard
              record={record}
              keep={actions?.keep}
              saveCalendar={appointment.handleSaveCalendar}
              savePicture={appointment.savePicture}
            />
            {appointment.isBack && nextSteps}
          </>
        )}
      </Page>
      <ListCancelAppointment
        sheetRef={appointment.cancelSheet}
        reasons={appointment.cancelReasons}
        patient={appointment.otherPatient}
        cancel={appointment.cancelAppointment}
      />
    </>
  );
};

export default YourAppointment;
