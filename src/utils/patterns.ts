/** Ten digits of Thailand: a number of another country begins otherwise. */
export const regexPhone = /^0\d{9}$/;
/** Whole with nine digits, where a mobile phone still lacks one. No code can be sent there. */
export const regexLandline = /^0[2-57]\d{7}$/;
/**
 * A number to call, of any country: a mobile phone or a landline of Thailand, or one with the code of its country. Without
 * a plus that is at least ten digits long, or a Thai number that lacks its zero would be one too.
 */
export const regexPhoneToCall = /^(0\d{9}|0[2-57]\d{7}|(\+|00)[1-9]\d{6,14}|[1-9]\d{9,14})$/;
export const CID_LENGTH = 13;
export const regexCID = /^\d{13}$/;
/** Thirteen digits alone are a citizen id. */
export const regexPassport = /^(?!\d{13}$)[a-zA-Z0-9]{6,32}$/;
export const regexEmail = /^(?=[a-zA-Z0-9])[a-zA-Z0-9._\-+#]+@([a-zA-Z0-9_-]+\.)+[a-zA-Z]{2,}$/;
export const regexLength16 = /^.{16}$/;
export const regexLength3 = /^.{3}$/;
