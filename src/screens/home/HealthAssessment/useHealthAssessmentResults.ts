import { useCallback, useEffect, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { clinicOf, useBooking } from '@/screens/shared/appointments/booking';
import { doOnce, isThere } from '@/services/doOnce';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import type { AssessmentBody, AssessmentResult } from '@/services/types/assessment';
import type { ApiResult, Id } from '@/services/types/core';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { within } from '@/utils/within';
import { bodyOf } from './questions';

const { APPOINTMENT_STACK, HOME_STACK } = ROUTER_PATH;

/** Whoever waits for a result waits no longer for the list of the earlier ones. */
const LOOK_MS = 5000;

/** After a lost answer, the result that was not there before is that of these answers: earlier ones may say otherwise. */
const sendAnswers = async (body: AssessmentBody, account_key?: string) => {
  const list = () => healthAssessmentService.GET_HISTORY_ASSESSMENT_BY_PATIENT_ID({ account_key });
  const send = () => healthAssessmentService.CREATE_ASSESSMENT(body);
  const before = await within(LOOK_MS, list());
  // Nobody could tell them apart. Sent twice, they stand twice in the list, which harms nobody.
  if (!before?.success) return send();
  return doOnce<{ id: Id } | undefined, Id[]>({
    of: ['assessment', body],
    as: before.data.map(({ id }) => id),
    send,
    look: ([earlier]) =>
      isThere(
        list,
        ({ id, assessment_id }) => `${assessment_id}` === `${body.assessment_id}` && !earlier.includes(id),
      )(),
  });
};

/** Sends the answers, or takes those that were sent before, and keeps what the server makes of them. */
const useResult = (askedBy?: string) => {
  const { assessment, itemHistory } = useParams<'ResultsHealthAssessment'>();
  const request = useRequest();
  const [result, setResult] = useState<AssessmentResult>();
  const [hasFailed, setFailed] = useState(false);
  const [hospitalKey] = useState(askedBy);
  /** Answers go out once: when only the result is missing, only that is asked for again. */
  const sent = useRef<{ id?: AssessmentResult['id'] } | undefined>(
    itemHistory === undefined ? undefined : { id: itemHistory },
  );

  const load = useCallback(async (): Promise<ApiResult> => {
    if (!sent.current && assessment) {
      const reply = await sendAnswers(bodyOf(assessment), hospitalKey);
      if (reply?.success) sent.current = { id: reply.data?.id };
    }
    if (!sent.current) return { success: false };
    if (sent.current.id === undefined) return { success: true, data: undefined };
    const reply = await healthAssessmentService.GET_MY_ASSESSMENT_BY_ID(sent.current.id);
    if (reply?.success) setResult(reply.data);
    return reply;
  }, [assessment, hospitalKey]);

  const reload = useCallback(() => request(load).then((reply) => reply && setFailed(!reply.success)), [request, load]);
  useEffect(() => void reload(), [reload]);

  return { result, hasFailed, reload };
};

export const useHealthAssessmentResults = () => {
  const { backTo, goBack, navigate, pop } = useAppNavigation();
  const hospital = useAppSelector(selectCurrentHospital);
  const { booking, begin, change } = useBooking();
  // The way back from the doctors takes the clinic out of the booking.
  const [pressed] = useState(() => clinicOf(booking));
  /** The booking asks for some assessments itself and goes on after them. */
  const isBooking = booking.appointment_to_assessment === true;
  const asking = isBooking ? booking.item_2 : hospital;
  const { result, ...loading } = useResult(asking ? asking.key : undefined);

  const { clinic, assessment_id } = result ?? {};
  const hasClinic = !!clinic && Object.keys(clinic).length > 0;
  const handleDisplayButton = !isBooking && hasClinic && !!assessment_id;

  /** The recommended clinic takes the place of the one that was pressed. */
  const next = hasClinic ? clinic : pressed;

  const handleStackToAppointment = () => {
    if (isBooking) {
      change({ item_4: 'SELFPAY', item_5: next, item_6: next });
      navigate(APPOINTMENT_STACK.STEP_7);
    } else {
      // A new booking: nothing of an abandoned one, least of all its patient, may get into it.
      begin({ item_2: hospital, item_4: 'SELFPAY', item_5: clinic ?? '', type: 'healthAssessment' });
      navigate(APPOINTMENT_STACK.SEARCH_CLINIC_APPOINTMENT);
    }
  };

  return {
    ...loading,
    result,
    leave: isBooking ? goBack : () => backTo(HOME_STACK.HEALTH_ASSESSMENT.MAIN),
    /** Within a booking the result leads on; before there is one, the way back must stay open. */
    canLeave: !isBooking || !result,
    handleStackToAppointment,
    canBook: handleDisplayButton && clinic?.is_active === true,
    canGoOn: isBooking && !!result && !!next,
    again:
      handleDisplayButton && result?.target !== 'appointment'
        ? () => navigate(HOME_STACK.HEALTH_ASSESSMENT.DETAILS_ASSESSMENT, { itemId: assessment_id })
        : undefined,
    /** Below lie the assessment's details, and below these the step that had asked for the clinic. */
    selectClinicAgain: isBooking && result ? () => pop(2) : undefined,
  };
};
