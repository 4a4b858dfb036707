/*
 * Opens the system's gallery or camera, then has the chosen picture cropped, scaled and written as
 * JPEG. Both ways share pick, which turns a closed picker into "cancelled" and a thrown error into
 * "unavailable" with its message.
 */
import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { middleOf } from './crop';
import type { ImagePicker, Picked, PictureRequest } from './types';

export type { ImagePicker, Picked, PickedPicture, PictureRequest } from './types';

const options: ImagePickerOptions = { mediaTypes: ['images'], quality: 1 };

const pick = async (launch: () => Promise<ImagePickerResult>, request: PictureRequest): Promise<Picked> => {
  try {
    const chosen = (await launch()).assets?.[0];
    if (!chosen) return { outcome: 'cancelled' };
    // The crop must come before the resize, which sets both sides and would otherwise stretch the
    // picture: 1000 by 600 is first cut to 600 by 600 when 512 by 512 is wanted. It also evens out
    // an edited picture whose shape is not quite the wanted one.
    const { uri, base64 = '' } = await manipulateAsync(
      chosen.uri,
      [{ crop: middleOf(chosen, request) }, { resize: request }],
      { base64: true, compress: 0.9, format: SaveFormat.JPEG },
    );
    return { outcome: 'done', picture: { uri, base64 } };
  } catch (failure) {
    return { outcome: 'unavailable', message: failure instanceof Error ? failure.message : undefined };
  }
};

export const imagePicker: ImagePicker = {
  fromGallery: (request) =>
    pick(
      () => launchImageLibraryAsync({ ...options, allowsEditing: true, aspect: [request.width, request.height] }),
      request,
    ),
  async fromCamera(request) {
    const { granted } = await requestCameraPermissionsAsync();
    return granted ? pick(() => launchCameraAsync(options), request) : { outcome: 'denied' };
  },
};
