import { useMemo } from 'react';
import { ActivityIndicator } from 'react-native';
import { HospitalTiles } from '@/components/HospitalTiles';
import { STYLES } from '@/constants/styles';
import type { HospitalAccount, Patient } from '@/services/types/core';
import { useAppDispatch, useAppSelector } from '@/store';
import { closeModal, selectModal } from '@/store/modal';
import { userState } from '@/store/user';
import { setCurrentHospital } from '@/store/userHospitals';
import { setCurrentPatientId } from '@/store/userPersist';
import { setTrackingHospitalGA } from '@/utils/tracking';
import { BottomSheet } from './BottomSheet';
import { SheetBody, SheetTitle } from './Notice';
import { useFlagSheet } from './useFlagSheet';

type Entry = HospitalAccount & { patient: NonNullable<HospitalAccount['patient']> };

/** The person's hospitals, each with the record that he or she has there; of a record listed twice, the first. */
export const hospitalEntries = (patients?: Patient[] | null): Entry[] =>
  (patients ?? [])
    .filter(({ id }, index, all) => all.findIndex((other) => other.id === id) === index)
    .flatMap((patient) =>
      patient.account ? [{ ...patient.account, patient: patient.account.patient ?? patient }] : [],
    );

export const HospitalList = () => {
  const { sheetRef, onChange } = useFlagSheet(selectModal, closeModal);
  const { patients } = useAppSelector(userState).user;
  const entries = useMemo(() => hospitalEntries(patients), [patients]);
  const dispatch = useAppDispatch();

  const pick = (entry: Entry) => {
    dispatch(setCurrentPatientId(entry.patient.id));
    dispatch(setCurrentHospital(entry));
    setTrackingHospitalGA(entry.group, entry.key).catch(() => console.warn('Analytics did not take the hospital.'));
    dispatch(closeModal());
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['40%', '75%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="common.please_select_the_hospital" />
        {entries.length ? (
          <HospitalTiles accounts={entries} onPress={pick} />
        ) : (
          <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
        )}
      </SheetBody>
    </BottomSheet>
  );
};
