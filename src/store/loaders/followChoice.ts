import { appointmentService } from '@/services/appointmentService';
import { packageService } from '@/services/packageService';
import { patientService } from '@/services/patientService';
import type { Patient } from '@/services/types/core';
import type { Loader } from '../types';
import { userState } from '../user';
import { allHospital, setCurrentHospital } from '../userHospitals';
import { getUserMe } from './getUserMe';
import { inOrder } from './inOrder';
import { refreshHospitals } from './refreshHospitals';

export const learnRecords = (): Loader => async (dispatch) => {
  const me = await dispatch(getUserMe());
  if (me.success) await dispatch(refreshHospitals(me.data));
};

type Known = Pick<Patient, 'id' | 'hn' | 'validated_at'>;

const ask = inOrder();

/**
 * The hospital of a first record becomes the default one, and may come of a wrong tap. As long as its user has never
 * been there, nor proven the record, booked or bought anything there, the next hospital that he or she chooses takes
 * its place, even of one that was set as the default; but no mere tap leads away from where somebody is a patient.
 */
export const followChoice =
  (chosen: Known): Loader =>
  async (dispatch, getState) => {
    const isNews = ask();
    const patients = userState(getState()).user.patients ?? [];
    const first = patients.find(({ is_default }) => is_default) ?? patients[0];
    // Whoever has come back to the first one means no other that was tapped in between.
    if (!first || first.id === chosen.id || first.validated_at || first.hn) return void isNews(true);
    const [booked, bought] = await Promise.all([
      appointmentService.GET_MY_APPOINTMENTS({ force: true }),
      packageService.GET_HISTORY_PACKAGES({ account_key: first.account?.key, force: true }),
    ]);
    if (!booked.success || !bought.success || !isNews(true)) return;
    const isPatient = ({ id, hn, validated_at }: Known): boolean =>
      !!validated_at ||
      !!hn ||
      booked.data.some(({ patient_id, status }) => `${patient_id}` === `${id}` && status?.key !== 'CANCELLED');
    const isBuyer = bought.data.some(({ status }) => status?.key !== 'payment_cancelled');
    if (isPatient(first) || isBuyer || (!isPatient(chosen) && patients.some(isPatient))) return;

    const reply = await patientService.UPDATE_MY_PATIENT(chosen.id, { is_default: true });
    if (!reply.success) return;
    await dispatch(learnRecords());
    const account = allHospital(getState()).find(({ patient }) => patient?.id === chosen.id);
    if (account) dispatch(setCurrentHospital(account));
  };
