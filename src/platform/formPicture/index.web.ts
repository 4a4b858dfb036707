/*
 * Reads the picture into a Blob first, because a browser's FormData cannot take a uri.
 */
import type { AddPicture } from './types';

export const addPicture: AddPicture = async (form, part, uri, name) => {
  form.append(part, await (await fetch(uri)).blob(), name);
};
