import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useCover } from '@/hooks/useCover';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import type { Assessment } from '@/services/types/assessment';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { useAppNavigation, useParams } from '@/utils/navigation';

const LEAVE_AFTER_MS = 1000;

export const useHealthAssessmentDetails = () => {
  const { itemId } = useParams<'HealthAssessmentDetails'>();
  const { goBack, navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const cover = useCover();
  const [assessment, setAssessment] = useState<Assessment>();

  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      let leaving: ReturnType<typeof setTimeout> | undefined;

      const getAssessmentById = async (id: Assessment['id']) => {
        const reply = await healthAssessmentService.GET_ASSESSMENT_BY_ID(id);
        if (!isHere) return;
        if (reply?.success) {
          setAssessment(reply.data);
          return;
        }
        setAssessment(undefined);
        dispatch(tellFailure());
        leaving = setTimeout(goBack, LEAVE_AFTER_MS);
      };

      void cover(() => getAssessmentById(itemId ?? ''));
      return () => {
        // Whoever has left in the meantime must not be taken back a second time.
        isHere = false;
        clearTimeout(leaving);
      };
    }, [itemId, cover, dispatch, goBack]),
  );

  return {
    assessment,
    start: () => {
      if (assessment) navigate(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.QUESTION_ASSESSMENT, { assessment });
    },
  };
};
