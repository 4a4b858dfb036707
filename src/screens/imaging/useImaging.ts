import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { ImageResultsService } from '@/services/ImageResultsService';
import type { ImageRequest } from '@/services/types/health';
import { useAppDispatch, useAppSelector } from '@/store';
import { setModalResult } from '@/store/modal';
import { selectCurrentHospital } from '@/store/userHospitals';
import { listConfig } from '@/store/vitals';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { type CopySteps, useImageSteps } from './imageSteps';

const { IMAGING } = ROUTER_PATH.MYHEALTH_STACK;

/** The hospital prepares one copy at a time. */
export const isInProcess = (request?: ImageRequest | null): boolean =>
  !!request && !request.success_at && !request.cancelled_at && !request.fail_at;

const useRequestInProcess = (): boolean => {
  const hospital = useAppSelector(selectCurrentHospital);
  const patientId = hospital ? hospital.patient?.id : undefined;
  const { data, reload } = useLoad(ImageResultsService.GET_MY_CURRENT_IMAGE_REQUEST, patientId && [patientId], {
    card: true,
    mayBeNone: true,
  });
  useOnReturn(reload);
  return isInProcess(data);
};

/** `closeSheet` puts away the question how the copy shall come. */
export const useImaging = (closeSheet: () => void) => {
  const { member = '' } = useParams<'Imaging'>();
  const { navigate } = useAppNavigation();
  const dispatch = useAppDispatch();
  const { features } = useAppSelector(listConfig) || {};
  const inProcess = useRequestInProcess();
  const { change } = useImageSteps<CopySteps>();

  const request = (step_1: CopySteps['step_1']) => () => {
    if (inProcess) {
      dispatch(
        setModalResult({
          isOpen: true,
          type: 'fail',
          title: 'common.error.request_being_processed',
          des: 'common.error.desc_request_being_processed',
          buttonSection: true,
          buttonConfirmText: 'common.button.ok2',
          customStyleTitle: { color: STYLES.ORANGE.BITTERSWEET },
        }),
      );
      return;
    }
    change({ step_1 });
    closeSheet();
    navigate(IMAGING.SELECT_HOSPITAL);
  };

  return {
    openResults: () => navigate(IMAGING.X_RAY_RESULTS.MAIN, { member }),
    offersEmail: !!features?.image_request,
    handleSendRequestByEmail: request('email'),
    handleSendRequestByAddress: request('Address'),
  };
};
