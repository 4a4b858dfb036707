import { useCallback, useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { SheetHandle } from '@/components/modals/sheetTypes';
import type { Language } from '@/constants/languages';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { type Outcome, useWhenInFront } from '@/hooks/useWhenInFront';
import { useText } from '@/lang';
import { showAlert } from '@/platform/alert';
import { deviceCalendar } from '@/platform/calendar';
import { type Booking, useBooking } from '@/screens/shared/appointments/booking';
import { isUnclear } from '@/services/isRefusal';
import { appointmentService } from '@/services/appointmentService';
import { isOfOthers } from '@/services/ownPatients';
import type { Appointment, CancelledAppointmentBody, CancelReason } from '@/services/types/appointment';
import type { Id } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { getCurrentAppointment, setCurrentAppointment, setIsSavePictureAppointment } from '@/store/appointment';
import { setIsForceAppointment } from '@/store/appointmentNews';
import { setModalResult, tellFailure } from '@/store/modal';
import type { RootState } from '@/store/types';
import { userState } from '@/store/user';
import { readDate } from '@/utils/date';
import { Event } from '@/utils/Event';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { patientOf, timeOf } from './details';
import { actionsFor, isConfirmOver } from './rules';
import { useRecord } from './useRecord';

const { APPOINTMENT_STACK, MYPROFILE_STACK } = ROUTER_PATH;
const CHECK_MS = 1500;

/** Closes the confirmation while the person looks at it. */
const useConfirmOver = (record: Appointment | false) => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!record) return undefined;
    const timer = setInterval(() => setIsOver((before) => isConfirmOver(record) ?? before), CHECK_MS);
    return () => clearInterval(timer);
  }, [record]);
  return isOver;
};

/** A record that has no id names nobody. */
const named = <Item extends { id?: Id }>(item?: Item | null) => (item?.id ? { ...item, id: item.id } : undefined);

/** What the wizard's last step needs to move this appointment. */
const stepsFor = (record: Appointment, language: Language, member_id?: Id): Booking => {
  const { account, clinic, patient_id = '' } = record;
  return {
    item_2: account ? { ...account, patient: { id: patient_id } } : '',
    item_4: record.med_right?.key ?? '',
    item_5: named(clinic),
    item_6: named(clinic),
    item_7: named(record.doctor) ?? 'NoneDoctor',
    appointmentID: record.appointment_id ?? '',
    appointmentAt: record.appointment_at ?? '',
    patientID: patient_id,
    patientName: patientOf(record, language),
    contract_company_id: record.contract_company?.id ?? '',
    contract_company_name: record.contract_company?.name,
    ...(member_id && { selectMember: { id: member_id, patient: { id: patient_id } } }),
  };
};

export const useYourAppointment = () => {
  const params = useParams<'YourAppointment'>();
  const { member_id, detailsMember } = params;
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const { language, t } = useText();
  const { user } = useAppSelector(userState);
  const cancelSheet = useRef<SheetHandle>(null);
  const [cancelReasons, setCancelReasons] = useState<CancelReason[]>([]);

  const leave = navigation.goBack;
  const { record, loading, isGone, canRetry, reload } = useRecord(leave);
  const isConfirmDisabled = useConfirmOver(record);
  const { begin } = useBooking();

  useEffect(() => {
    void deviceCalendar.prepare();
  }, []);

  useEffect(() => {
    // A message may bring another appointment, which nobody has asked to cancel, or show that this one is gone.
    if (loading || !record) cancelSheet.current?.close();
  }, [loading, record]);

  const ids = (shown: Appointment) => [shown.patient_id ?? '', shown.appointment_id ?? shown.id ?? ''] as const;
  const byMember = member_id ? { member_id } : {};

  /** After a failure too: the hospital may know the appointment differently, or only the answer was lost. */
  const listsAreStale = useCallback(() => {
    dispatch(setIsForceAppointment(true));
    Event.emit('GET_SMARTNAVIGATE');
  }, [dispatch]);
  useEffect(() => {
    if (isGone) listsAreStale();
  }, [isGone, listsAreStale]);

  const handleConfirm = async () => {
    if (!record) return;
    const reply = await request(() => appointmentService.CONFIRM_APPOINTMENT(...ids(record), byMember), {
      unsure: 'app.unsure.confirmed',
    });
    listsAreStale();
    if (!reply) return reload();
    if (!reply.success) {
      if (reply.data?.error_code === 'CONFIRM_APPOINTMENT_FAIL') leave();
      return;
    }
    const { status = record.status, vn = record.vn } = reply.data ?? {};
    dispatch(
      setCurrentAppointment({
        ...record,
        status,
        vn,
        is_can_cancel: true,
        is_can_confirm: false,
        is_can_change: false,
      }),
    );
  };

  const handleCancel = async () => {
    const reply = await request(() => appointmentService.GET_CANCEL_REASONS());
    const shown = getCurrentAppointment(getState());
    // Meanwhile it may have gone, or another one have come.
    if (!reply?.success || !record || !shown || ids(shown)[1] !== ids(record)[1]) return;
    setCancelReasons(reply.data ?? []);
    cancelSheet.current?.present();
  };

  /** Whose it is, when it is not the user's own: questions, messages and the phone's calendar do not show it. */
  const otherPatient =
    record && (member_id || isOfOthers(user, record.patient_id)) ? patientOf(record, language) : undefined;
  const withPatient = (text: string) => [text, otherPatient].filter(Boolean).join(' · ');

  const cancelAppointment = async (reason: CancelledAppointmentBody) => {
    if (!record) return;
    const reply = await request(
      () => appointmentService.CANCEL_APPOINTMENT(...ids(record), { ...reason, ...byMember }),
      { silent: true },
    );
    if (!reply) return;
    listsAreStale();
    cancelSheet.current?.close();
    const texts = 'appointment.cancelThisAppointment.status';
    const [title, des] = reply.success
      ? ['success', 'descSuccess']
      : isUnclear(reply)
        ? ['unsure', 'descUnsure']
        : ['fail', 'descFail'];
    // Beneath it may stand another one, which is still confirmed.
    const visit = [timeOf(record, language), textOf(record.clinic, 'name', language)].filter(Boolean).join(' ');
    const which = withPatient(visit);
    const outcome: Outcome = {
      type: reply.success ? 'success' : 'fail',
      title: `${texts}.${title}`,
      des: `${which}\n${t(`${texts}.${des}`)}`,
    };
    whenInFront(() => {
      leave();
      dispatch(setModalResult({ isOpen: true, ...outcome }));
    }, outcome);
  };

  const handleEdit = () => {
    if (!record) return;
    begin(stepsFor(record, language, member_id));
    // Not back to a booking that may lie below.
    navigation.push(APPOINTMENT_STACK.STEP_8, { ...byMember, is_edit_appointment: true });
  };

  const openHistory = () => {
    // A card of the home screen tells no more of the member than a number.
    const member = member_id &&
      record && {
        id: member_id,
        patient: { id: record.patient_id ?? '' },
        member_user: { profile: { firstname: patientOf(record, language) } },
      };
    navigation.backTo(
      MYPROFILE_STACK.HISTORY_APPOINTMENT,
      member ? { isMemberAppointment: true, detailsMember: detailsMember ?? member } : {},
    );
  };

  const handleSaveCalendar = async () => {
    if (!record) return;
    const at = readDate(record.appointment_at)?.toISOString();
    if (!at) return;
    const title = `นัดหมายพบแพทย์ที่ ${textOf(record.account, 'name', language) ?? ''}`.trim();
    const outcome = await deviceCalendar.add({ title: withPatient(title), start: at, end: at });
    if (outcome === 'done') showAlert('Event has been added to calendar', '');
    else if (outcome === 'unavailable') {
      dispatch(tellFailure());
    }
  };

  return {
    record,
    loading,
    retry: canRetry ? () => reload() : undefined,
    actions: record ? actionsFor(record, params) : undefined,
    isBack: !!(params.isHistoryAppointment || params.isCurrentAppointment || params.isNotificationAppointment),
    isConfirmDisabled,
    cancelSheet,
    cancelReasons,
    otherPatient,
    leave,
    /** The way on from one that is no longer there. */
    gone: isGone && {
      button: member_id ? 'myFamily.detailsMember' : 'appointment.appointmentList',
      onPress: () =>
        member_id
          ? navigation.backTo(MYPROFILE_STACK.MY_FAMILY.INFORMATION_FAMILY, { memberId: member_id })
          : openHistory(),
    },
    goHome: navigation.goHome,
    handleConfirm,
    handleCancel,
    cancelAppointment,
    handleEdit,
    openHistory,
    handleSaveCalendar,
    savePicture: () => dispatch(setIsSavePictureAppointment(true)),
  };
};
