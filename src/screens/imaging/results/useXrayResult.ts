import { useEffect } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoadingWhile } from '@/hooks/useLoadingWhile';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { memberQuery, useRecordOwner } from '@/screens/shared/records';
import { ImageResultsService } from '@/services/ImageResultsService';
import { MyHealthService } from '@/services/MyHealthService';
import type { XrayResult } from '@/services/types/health';
import { useAppDispatch } from '@/store';
import { openModalContact, tellFailure } from '@/store/modal';
import { setMyImageTracking } from '@/store/myImage';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { type ResultSteps, useImageSteps } from '../imageSteps';

const { X_RAY_RESULTS } = ROUTER_PATH.MYHEALTH_STACK.IMAGING;

/** The latest request for a copy. Only the user's own are ever asked for. */
const useCopyRequest = (isWanted: boolean, isShown: boolean) => {
  const dispatch = useAppDispatch();
  const { patientId } = useRecordOwner();
  const { data, isLoading, hasFailed, reload } = useLoad(
    ImageResultsService.GET_MY_CURRENT_IMAGE_REQUEST,
    isWanted && patientId !== undefined && [patientId],
    { mayBeNone: true },
  );
  const isKnown = isWanted && !isLoading && !hasFailed;
  useEffect(() => {
    if (isKnown) dispatch(setMyImageTracking(data ?? false));
  }, [isKnown, data, dispatch]);
  return isShown ? { data, isLoading, hasFailed, reload } : {};
};

export const useXrayResult = () => {
  const { member } = useParams<'XrayResults'>();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { change } = useImageSteps<ResultSteps>();
  const owner = useRecordOwner(member);
  const { patientId, memberId } = owner;

  const { data, ...results } = useLoad(
    MyHealthService.GET_XRAY_BY_PATIENT_ID,
    patientId !== undefined && [patientId, memberQuery(memberId)],
  );
  const copy = useCopyRequest(owner.isAllowed, !owner.isMember);
  // Both appear together: a request that came later would push the results down under the finger.
  const isLoading = results.isLoading || !!copy.isLoading;
  useLoadingWhile(isLoading);

  // Where the results have failed too, the page says so and asks for both again.
  const isUntold = !isLoading && !!copy.hasFailed && !results.hasFailed;
  useEffect(() => {
    if (isUntold) dispatch(tellFailure());
  }, [isUntold, dispatch]);
  const reload = () => {
    void results.reload();
    if (copy.hasFailed) void copy.reload?.();
  };
  // Results that came alone would have the failed request told as a new failure.
  const look = () => (results.hasFailed ? reload() : void results.refresh());
  useOnReturn(look, look);

  return {
    owner,
    copyRequest: isLoading ? undefined : copy.data,
    results: { ...results, reload, isLoading, list: data ?? [] },
    openResult: (step_1: XrayResult) => {
      change({ step_1 });
      navigate(X_RAY_RESULTS.LIST, { member });
    },
    openRequest: () => navigate(X_RAY_RESULTS.REQUEST_STATUS),
    contact: () => dispatch(openModalContact()),
  };
};
