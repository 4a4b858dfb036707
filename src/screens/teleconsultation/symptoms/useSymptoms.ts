import { useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { ombrixService } from '@/services/ombrixService';
import type { PlatformClinic, PlatformSymptom } from '@/services/types/teleconsultation';
import { useAppDispatch, useAppSelector } from '@/store';
import { callingState, setCallingStep } from '@/store/callSteps';
import { useAppNavigation, useParams } from '@/utils/navigation';

/** From what the person feels to the clinics of the chosen hospital that treat it. */
export const useSymptoms = () => {
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const request = useRequest();
  const callSteps = useAppSelector(callingState);
  const list = useLoad(ombrixService.GET_SYMPTOM_LIST, []);
  const [step, setStep] = useState(useParams<'SymptomsCheckList_1'>().step ?? 0);
  const [main, setMain] = useState<PlatformSymptom>();
  const [companion, setCompanion] = useState<PlatformSymptom>();
  const [clinics, setClinics] = useState<PlatformClinic[]>([]);

  return {
    step,
    list,
    companions: main?.associates ?? [],
    clinics,
    chooseMain: (symptom: PlatformSymptom) => {
      setMain(symptom);
      setStep(1);
    },
    chooseCompanion: async (symptom: PlatformSymptom) => {
      const reply = await request(() => ombrixService.GET_CLINICS_LIST_BY_SYMPTOM_ID(symptom.id));
      if (!reply?.success) return;
      const { hospital } = callSteps;
      setCompanion(symptom);
      setClinics((reply.data ?? []).filter(({ account }) => !!hospital && account?.id === hospital.id));
      setStep(2);
    },
    chooseClinic: (clinic: PlatformClinic) => {
      dispatch(
        setCallingStep({
          ...callSteps,
          symptom_1: main ?? false,
          symptom_2: companion ?? false,
          clinic: clinic.id,
        }),
      );
      navigate('SymptomsCheckList_2', { clinic });
    },
    goBack,
  };
};
