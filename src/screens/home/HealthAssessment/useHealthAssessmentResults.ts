import { useCallback, useEffect, useRef, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useCover } from '@/hooks/useCover';
import { useBooking } from '@/screens/shared/appointments/booking';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import type { AssessmentResult } from '@/services/types/assessment';
import { useAppDispatch, useAppSelector } from '@/store';
import { tellFailure } from '@/store/modal';
import { selectCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { bodyOf, type CheckedAssessment } from './questions';

const { APPOINTMENT_STACK, HOME_STACK } = ROUTER_PATH;

/** Sends the answers, or takes those that were sent before, and keeps what the server makes of them. */
const useResult = () => {
  const { assessment, itemHistory } = useParams<'ResultsHealthAssessment'>();
  const dispatch = useAppDispatch();
  const cover = useCover();
  const [result, setResult] = useState<AssessmentResult>();
  const [hasFailed, setFailed] = useState(false);
  /** Answers go out once: when only the result is missing, only that is asked for again. */
  const sent = useRef<{ id?: AssessmentResult['id'] } | undefined>(
    itemHistory === undefined ? undefined : { id: itemHistory },
  );

  const createAssessment = useCallback(async (answered: CheckedAssessment) => {
    const reply = await healthAssessmentService.CREATE_ASSESSMENT(bodyOf(answered));
    if (reply?.success) sent.current = { id: reply.data?.id };
  }, []);

  const getMyAssessmentById = useCallback(async (id: AssessmentResult['id']) => {
    const reply = await healthAssessmentService.GET_MY_ASSESSMENT_BY_ID(id);
    if (reply?.success) setResult(reply.data);
    return !!reply?.success;
  }, []);

  const load = useCallback(async () => {
    if (!sent.current && assessment) await createAssessment(assessment);
    const isThere = !!sent.current && (sent.current.id === undefined || (await getMyAssessmentById(sent.current.id)));
    setFailed(!isThere);
    if (isThere) return;
    dispatch(tellFailure());
  }, [assessment, createAssessment, getMyAssessmentById, dispatch]);

  useEffect(() => void cover(load), [cover, load]);

  return { result, hasFailed, reload: () => cover(load) };
};

export const useHealthAssessmentResults = () => {
  const { result, ...loading } = useResult();
  const { goBack, navigate, pop } = useAppNavigation();
  const hospital = useAppSelector(selectCurrentHospital);
  const { begin, change } = useBooking();
  /** The booking asks for some assessments itself and goes on after them. */
  const isBooking = settings.appointment_to_assessment === true;

  const { clinic, assessment_id } = result ?? {};
  const hasClinic = !!clinic && Object.keys(clinic).length > 0;
  const handleDisplayButton = !isBooking && hasClinic && !!assessment_id;

  const handleStackToAppointment = () => {
    const item_5 = clinic ?? '';
    if (isBooking) {
      // The recommended clinic takes the place of the one that was pressed.
      change({ item_4: 'SELFPAY', item_5, item_6: item_5 });
      navigate(APPOINTMENT_STACK.STEP_7);
    } else {
      // A new booking: nothing of an abandoned one, least of all its patient, may get into it.
      begin({ item_2: hospital, item_4: 'SELFPAY', item_5, type: 'healthAssessment' });
      navigate(APPOINTMENT_STACK.SEARCH_CLINIC_APPOINTMENT);
    }
  };

  return {
    ...loading,
    result,
    leave: isBooking ? goBack : () => navigate(HOME_STACK.HEALTH_ASSESSMENT.MAIN),
    /** Within a booking the result leads on; before there is one, the way back must stay open. */
    canLeave: !isBooking || !result,
    handleStackToAppointment,
    canBook: handleDisplayButton && clinic?.is_active === true,
    canGoOn: isBooking && hasClinic,
    again:
      handleDisplayButton && result?.target !== 'appointment'
        ? () => navigate(HOME_STACK.HEALTH_ASSESSMENT.DETAILS_ASSESSMENT, { itemId: assessment_id })
        : undefined,
    /** Below lie the assessment's details, and below these the step that had asked for the clinic. */
    selectClinicAgain: isBooking && result ? () => pop(2) : undefined,
  };
};
