import { useMemo, useState } from 'react';
import { STYLES } from '@/constants/styles';
import { useRequest } from '@/hooks/useRequest';
import { type Outcome, useWhenInFront } from '@/hooks/useWhenInFront';
import { patientService } from '@/services/patientService';
import type { HospitalAccount, Patient } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { getUserMe } from '@/store/loaders/getUserMe';
import { setModalResult } from '@/store/modal';
import { userState } from '@/store/user';
import { allHospital, setCurrentHospital } from '@/store/userHospitals';
import { useAppNavigation } from '@/utils/navigation';

const SAVED: Outcome = {
  type: 'success',
  title: 'myProfile.defaultHospital.modal.title',
  des: 'myProfile.defaultHospital.modal.subtitle',
  customStyleTitle: { color: STYLES.BLUE.CERULEAN },
};

const NOT_SAVED: Outcome = {
  type: 'fail',
  title: 'common.failedToSave',
  des: 'common.error.tryAgain',
  customStyleTitle: { color: STYLES.ORANGE.BITTERSWEET },
  buttonSection: true,
  buttonConfirmText: 'common.button.ok2',
};

export interface DefaultHospitalEntry extends HospitalAccount {
  is_default?: boolean;
  patient_id: Patient['id'];
  patient: Patient;
}

export const mapAccountFromUser = (patients?: Patient[] | null): DefaultHospitalEntry[] =>
  (patients ?? []).flatMap((patient) =>
    patient.account ? [{ ...patient.account, is_default: patient.is_default, patient_id: patient.id, patient }] : [],
  );

export const useDefaultHospital = () => {
  const { patients } = useAppSelector(userState).user;
  const hospitals = useAppSelector(allHospital);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const request = useRequest();
  const whenInFront = useWhenInFront();
  const entries = useMemo(() => mapAccountFromUser(patients), [patients]);
  // The record may be loaded anew beneath the choice.
  const [pressed, setPressed] = useState<Patient['id']>();
  const selected =
    entries.find(({ patient_id }) => patient_id === pressed) ?? entries.find((one) => one.is_default) ?? entries[0];

  const patchMyPatient = async ({ patient_id }: DefaultHospitalEntry) => {
    const reply = await patientService.UPDATE_MY_PATIENT(patient_id, { is_default: true });
    if (reply.success) await dispatch(getUserMe());
    return reply;
  };

  const handleSubmit = async () => {
    if (!selected) return;
    const reply = await request(() => patchMyPatient(selected), { silent: true, unsure: 'app.unsure.hospital' });
    if (!reply) return;
    if (reply.success) {
      // The list of hospitals knows more of the patient than the person's own record, such as what is switched off there.
      const known = hospitals.find(({ patient }) => patient?.id === selected.patient_id)?.patient;
      dispatch(setCurrentHospital({ ...selected, patient: { ...known, ...selected.patient } }));
    }
    const outcome = reply.success ? SAVED : NOT_SAVED;
    whenInFront(() => {
      if (!reply.success) navigation.goBack();
      dispatch(setModalResult({ isOpen: true, ...outcome }));
    }, outcome);
  };

  return {
    entries,
    selected,
    handleSelectedItem: ({ patient_id }: DefaultHospitalEntry) => setPressed(patient_id),
    handleSubmit,
  };
};
