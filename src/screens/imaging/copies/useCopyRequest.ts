import { useRequest } from '@/hooks/useRequest';
import { ImageResultsService } from '@/services/ImageResultsService';
import type { ImageRequestBody } from '@/services/types/health';
import { type CopySteps, useImageSteps } from '../imageSteps';

const OPTIONS = {
  errors: { REQUEST_BEING_PROCESSED: 'common.error.request_being_processed' },
  description: '',
  done: { title: 'myhealth.cdRequest.sentRequest' },
  unsure: 'app.unsure.sent',
};

/** Asks the chosen hospital for a copy. Tells whether it has been asked; a refusal is told to the person. */
export const useCopyRequest = () => {
  const request = useRequest();
  const { step_2: hospital } = useImageSteps<CopySteps>().steps;

  return async (body: ImageRequestBody): Promise<boolean> => {
    const patientId = hospital?.patient?.id;
    const reply = await request(
      async () => (patientId ? ImageResultsService.POST_REQUEST_CD(patientId, body) : { success: false as const }),
      OPTIONS,
    );
    return !!reply?.success;
  };
};
