import { ROUTER_PATH } from '@/constants/routerPath';
import { memberQuery, useOpenWith, useRecordOwner } from '@/screens/shared/records';
import { MyHealthService } from '@/services/MyHealthService';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { type ResultSteps, useImageSteps } from '../imageSteps';

export const useXrayResultDetail = () => {
  const { member } = useParams<'XrayDetails'>();
  const { navigate } = useAppNavigation();
  const { steps, change } = useImageSteps<ResultSteps>();
  const { step_1: result, step_2: study } = steps;
  const { name, patientId, memberId } = useRecordOwner(member);
  const accessionNo = study?.accession_no;
  const canView = study?.can_view === true;

  /** The viewer gets the images of this study or does not open: those of another one must never stand for them. */
  const viewImages = useOpenWith(
    MyHealthService.GET_IMAGE_BY_ACCESSION_NO,
    canView && patientId !== undefined && [patientId, accessionNo ?? '', memberQuery(memberId)],
    (images = []) => {
      change({ step_3: images, memberId });
      navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.IMAGE);
    },
    { covers: true, card: true },
  );

  return { name, result, study, canView, viewImages };
};
