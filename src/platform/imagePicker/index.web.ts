/*
 * Lets the person choose a file, draws its middle onto a canvas of exactly the requested size and
 * returns that as a JPEG data URL. No file means "cancelled"; a file that cannot be decoded or
 * drawn ends as "unavailable" with the error's message.
 */
import { chooseFile } from '../chooseFile';
import { middleOf } from './crop';
import type { ImagePicker, Picked, PictureRequest } from './types';

export type { ImagePicker, Picked, PickedPicture, PictureRequest } from './types';

const fit = async (file: File, { width, height }: PictureRequest): Promise<string> => {
  const picture = await createImageBitmap(file);
  const part = middleOf(picture, { width, height });
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('This browser cannot draw pictures.');
  // A JPEG file knows no transparency and would show black instead.
  context.fillStyle = 'white';
  context.fillRect(0, 0, width, height);
  // For a wanted 512 by 512, a picture of 1000 by 600 gives its columns 200 to 800, scaled to fill
  // the canvas.
  context.drawImage(picture, part.originX, part.originY, part.width, part.height, 0, 0, width, height);
  // Frees the decoded pixels at once instead of waiting for the garbage collector.
  picture.close();
  return canvas.toDataURL('image/jpeg', 0.9);
};

const pick = async (request: PictureRequest, camera: boolean): Promise<Picked> => {
  try {
    const file = await chooseFile({ camera });
    if (!file) return { outcome: 'cancelled' };
    const uri = await fit(file, request);
    // The bare data begins behind the comma of "data:image/jpeg;base64,".
    return { outcome: 'done', picture: { uri, base64: uri.slice(uri.indexOf(',') + 1) } };
  } catch (failure) {
    return { outcome: 'unavailable', message: failure instanceof Error ? failure.message : undefined };
  }
};

export const imagePicker: ImagePicker = {
  fromGallery: (request) => pick(request, false),
  fromCamera: (request) => pick(request, true),
};
