/** Adds a picture of the device to a form, as a JPEG file. `uri` comes from the image picker. */
export type AddPicture = (form: FormData, part: string, uri: string, fileName: string) => Promise<void>;
