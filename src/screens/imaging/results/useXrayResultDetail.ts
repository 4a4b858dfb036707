import { useCallback } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { memberQuery, useRecordOwner, useRecords } from '@/screens/shared/records';
import { MyHealthService } from '@/services/MyHealthService';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { type ResultSteps, useImageSteps } from '../imageSteps';

export const useXrayResultDetail = () => {
  const { member } = useParams<'XrayDetails'>();
  const { navigate } = useAppNavigation();
  const request = useRequest();
  const { steps, change } = useImageSteps<ResultSteps>();
  const { step_1: result, step_2: study } = steps;
  const { patientId, memberId } = useRecordOwner(member);
  const accessionNo = study?.accession_no;
  const canView = study?.can_view === true;

  const handleGetImageByAccessNO = useCallback(
    () => MyHealthService.GET_IMAGE_BY_ACCESSION_NO(patientId ?? '', accessionNo ?? '', memberQuery(memberId)),
    [patientId, memberId, accessionNo],
  );
  const images = useRecords(canView && patientId ? handleGetImageByAccessNO : undefined);

  /** The viewer gets the images of this study or does not open: those of another one must never stand for them. */
  const viewImages = async () => {
    const reply = images.data ? { success: true as const, data: images.data } : await request(handleGetImageByAccessNO);
    if (!reply?.success) return;
    change({ step_3: reply.data ?? [], memberId });
    navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.IMAGE);
  };

  return { result, study, canView, viewImages };
};
