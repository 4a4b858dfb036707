import { recordOrNone } from './answers';
import { apiClient } from './apiClient';
import { doOnce, isSo } from './doOnce';
import { path } from './path';
import type { Id } from './types/core';
import type { ImageRequest, ImageRequestBody } from './types/health';

/** Copies of examination images, on a CD or by e-mail. */
export const ImageResultsService = {
  /** There is one at a time: whichever is under way is the one that was sent. */
  POST_REQUEST_CD: (patientId: Id, body: ImageRequestBody) =>
    doOnce<unknown>({
      of: ['images', patientId, body],
      send: () => apiClient.post(path`/user-api/patients/${patientId}/image_request`, body),
      look: isSo(
        () => ImageResultsService.GET_MY_CURRENT_IMAGE_REQUEST(patientId),
        (one) => one?.type === body.type && !one?.success_at && !one?.fail_at && !one?.cancelled_at,
      ),
    }),
  GET_MY_CURRENT_IMAGE_REQUEST: (patientId: Id) =>
    recordOrNone(apiClient.get<ImageRequest>(path`/user-api/patients/${patientId}/image_requests/current`)),
};
