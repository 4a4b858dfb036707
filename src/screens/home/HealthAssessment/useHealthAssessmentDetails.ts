import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { healthAssessmentService } from '@/services/healthAssessmentService';
import { useAppNavigation, useParams } from '@/utils/navigation';

const LEAVE_AFTER_MS = 1000;

export const useHealthAssessmentDetails = () => {
  const { itemId = '' } = useParams<'HealthAssessmentDetails'>();
  const { goBack, navigate } = useAppNavigation();
  const {
    data: assessment,
    hasFailed,
    refresh,
  } = useLoad(healthAssessmentService.GET_ASSESSMENT_BY_ID, [itemId], { covers: true, card: true });
  useOnReturn(refresh);

  useFocusEffect(
    useCallback(() => {
      if (!hasFailed) return undefined;
      const leaving = setTimeout(goBack, LEAVE_AFTER_MS);
      // Whoever has left in the meantime must not be taken back a second time.
      return () => clearTimeout(leaving);
    }, [hasFailed, goBack]),
  );

  return {
    assessment,
    start: () => {
      if (assessment) navigate(ROUTER_PATH.HOME_STACK.HEALTH_ASSESSMENT.QUESTION_ASSESSMENT, { assessment });
    },
  };
};
