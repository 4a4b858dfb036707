import { recordOrNone } from './answers';
import { apiClient } from './apiClient';
import { path } from './path';
import type { Id } from './types/core';
import type { ImageRequest, ImageRequestBody } from './types/health';

/** Copies of examination images, on a CD or by e-mail. */
export const ImageResultsService = {
  POST_REQUEST_CD: (patientId: Id, body: ImageRequestBody) =>
    apiClient.post(path`/user-api/patients/${patientId}/image_request`, body),
  GET_MY_CURRENT_IMAGE_REQUEST: (patientId: Id) =>
    recordOrNone(apiClient.get<ImageRequest>(path`/user-api/patients/${patientId}/image_requests/current`)),
};
