export const regexPhone = /^\d{10}$/;
export const regexCID = /^\d{13}$/;
/** Thirteen digits alone are a citizen id. */
export const regexPassport = /^(?!\d{13}$)[a-zA-Z0-9]{6,32}$/;
export const regexEmail =
  /^(?=[a-zA-Z0-9])[a-zA-Z0-9._\-+#]+@([a-zA-Z0-9_-]+\.)+[a-zA-Z]{2,4}(\.[a-zA-Z]{2,3}|\.com)?$/;
/** What a field keeps of a typed text: no number needs blanks or dashes, no address the blank that a keyboard adds. */
export const cleanContact = {
  phone: (text: string): string => text.replace(/\D/g, ''),
  email: (text: string): string => text.trim(),
};
export const regexLength16 = /^.{16}$/;
export const regexLength3 = /^.{3}$/;
