import type { Language } from '@/constants/languages';
import { dozEdaveService } from '@/services/dozEdaveService';
import type { Id } from '@/services/types/core';
import type { Loader } from '../types';
import { setDozEdave } from '../user';
import { selectCurrentHospital } from '../userHospitals';

/** The patient's fit points. After a failure the earlier ones stay, and nobody is shown those of another patient. */
export const getDozEdave =
  ({ patientId, lang }: { patientId?: Id; lang: Language }): Loader =>
  async (dispatch, getState) => {
    if (!patientId) return;
    try {
      const result = await dozEdaveService.GET_FIT_POINT(patientId, { lang });
      const hospital = selectCurrentHospital(getState());
      const isOther = !!hospital && hospital.patient?.id !== patientId;
      if (result.success === true && !isOther) dispatch(setDozEdave(result.data));
    } catch {
      // A badge is not worth a word.
    }
  };
