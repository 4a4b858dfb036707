import type { Language } from '@/constants/languages';
import { dozEdaveService } from '@/services/dozEdaveService';
import type { Id } from '@/services/types/core';
import type { Loader } from '../types';
import { setDozEdave } from '../user';

/** The patient's fit points. After a failure the earlier ones stay. */
export const getDozEdave =
  ({ patientId, lang }: { patientId?: Id; lang: Language }): Loader =>
  async (dispatch) => {
    if (!patientId) return;
    try {
      const result = await dozEdaveService.GET_FIT_POINT(patientId, { lang });
      if (result.success === true) dispatch(setDozEdave(result.data));
    } catch {
      // A badge is not worth a word.
    }
  };
