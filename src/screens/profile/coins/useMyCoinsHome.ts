import { useEffect, useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { useText } from '@/lang';
import { originOf } from '@/platform/webPage/address';
import { dozEdaveService } from '@/services/dozEdaveService';
import type { DozEdave } from '@/services/types/home';
import { useAppDispatch, useAppSelector } from '@/store';
import { modalLoading } from '@/store/modal';
import { setDozEdave } from '@/store/user';
import { selectCurrentHospital } from '@/store/userHospitals';

export const useMyCoinsHome = () => {
  const dispatch = useAppDispatch();
  const { language } = useText();
  const hospital = useAppSelector(selectCurrentHospital);
  const isBusy = useAppSelector(modalLoading);
  const patientId = hospital ? hospital.patient?.id : undefined;
  const points = useLoad(dozEdaveService.GET_FIT_POINT, patientId !== undefined && [patientId, { lang: language }], {
    mayBeNone: true,
  });
  const { data } = points;
  useOnReturn(points.refresh);

  useEffect(() => {
    if (data !== undefined) dispatch(setDozEdave(data ?? {}));
  }, [dispatch, data]);

  /** The answer whose page itself did not come. */
  const [lost, setLost] = useState<DozEdave>();
  const isLost = !!data && lost === data;
  const address = isLost ? undefined : data?.access_uri?.trim();

  return {
    isWaiting: isBusy || points.isLoading,
    hasFailed: points.hasFailed || isLost,
    address: originOf(address) && address,
    retry: points.reload,
    lose: () => setLost(data ?? undefined),
  };
};
