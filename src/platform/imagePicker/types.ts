import type { Outcome } from '../outcome';

export interface PictureRequest {
  /** The picture is cropped to this shape and scaled to this size. */
  width: number;
  height: number;
}

export interface PickedPicture {
  uri: string;
  /** The picture's data, a JPEG file, without a prefix. */
  base64: string;
}

export type Picked =
  { outcome: 'done'; picture: PickedPicture } | { outcome: Exclude<Outcome, 'done'>; message?: string };

export interface ImagePicker {
  /** Lets the person choose one picture and, on a phone, the part of it that is kept. */
  fromGallery(request: PictureRequest): Promise<Picked>;
  /** Lets the person take a picture. */
  fromCamera(request: PictureRequest): Promise<Picked>;
}
