import type { AddPicture } from './types';

/** The phone's network layer reads the file by itself. */
export const addPicture: AddPicture = async (form, part, uri, name) => {
  form.append(part, { uri, name, type: 'image/jpeg' } as unknown as Blob);
};
