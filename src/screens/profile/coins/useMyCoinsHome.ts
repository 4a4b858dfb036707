import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useText } from '@/lang';
import { originOf } from '@/platform/webPage/address';
import { dozEdaveService } from '@/services/dozEdaveService';
import type { AccountPatient } from '@/services/types/core';
import type { DozEdave } from '@/services/types/home';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalLoading } from '@/store/modal';
import { setDozEdave } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';

interface Loaded {
  patientId: AccountPatient['id'];
  /** Absent when there was no answer. */
  record?: DozEdave;
}

export const useMyCoinsHome = () => {
  const dispatch = useAppDispatch();
  const { language } = useText();
  const hospital = useAppSelector(selectCurrentHospital);
  const isBusy = useAppSelector(modalLoading);
  const patientId = hospital ? hospital.patient?.id : undefined;
  const [loaded, setLoaded] = useState<Loaded>();

  const load = useCallback(() => {
    if (patientId === undefined) return undefined;
    let isCurrent = true;
    void dozEdaveService.GET_FIT_POINT(patientId, { lang: language }).then((reply) => {
      if (!isCurrent) return;
      if (reply.success) {
        setLoaded({ patientId, record: reply.data ?? {} });
        dispatch(setDozEdave(reply.data ?? {}));
      } else {
        // The page stays, unless it is that of another hospital's patient.
        setLoaded((before) => (before?.patientId === patientId ? before : { patientId }));
      }
    });
    return () => {
      isCurrent = false;
    };
  }, [dispatch, patientId, language]);
  useFocusEffect(load);

  const isKnown = patientId === undefined || loaded?.patientId === patientId;
  const { record } = (isKnown && loaded) || {};
  const address = record?.access_uri?.trim();
  return {
    isWaiting: isBusy || !isKnown,
    hasFailed: patientId !== undefined && !record,
    address: originOf(address) && address,
    retry: () => {
      setLoaded(undefined);
      load();
    },
    /** The page itself did not come. */
    lose: () => setLoaded(patientId === undefined ? undefined : { patientId }),
  };
};
