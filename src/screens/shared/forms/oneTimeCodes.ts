import { currentLanguage } from '@/lang';
import type { ContactType, RecordHolder, OtpBody, OtpReference } from '@/services/types/signIn';
import { ClientTokenManager } from '@/services/ClientTokenManager';
import { LoginService } from '@/services/LoginService';
import type { ApiResult } from '@/services/types/core';
import { userService } from '@/services/userService';
import { settings } from '@/utils/settings';
import type { CodeProof } from './useOneTimeCode';

export const providerOf = (type: ContactType): OtpBody['provider'] => (type === 'phone' ? 'mobile_no' : 'email');

/** Asks for a one-time code to this phone number or e-mail address. */
export const otpRequest = (type: ContactType, value: string): OtpBody => {
  const provider = providerOf(type);
  return { provider, [provider]: value, lang: currentLanguage() };
};

/** The telemedicine build has its codes from its own sign-in service. */
export const sendSignInCode = async (type: ContactType, value: string): Promise<ApiResult<OtpReference>> => {
  const body = otpRequest(type, value);
  if (settings.is_vitaroConfig) return LoginService.POST_OTP(body);
  const reply = await ClientTokenManager.OTP_BY_QAR(body);
  return typeof reply === 'string' ? { success: false, error: reply } : reply;
};

/** A login that stands in for a record has no id. */
export const sendRecordCode = (type: ContactType, value: string, { patient }: RecordHolder = {}) =>
  LoginService.POST_OTP({ ...otpRequest(type, value), ...(patient?.id != null && { patient_id: patient.id }) });

/** Makes the contact a way to sign in. That it belongs to another account is an answer, not a failure. */
export const linkContact = async (type: ContactType, contact: string, code: CodeProof) => {
  const reply = await userService.PUT_MY_LOGINS(providerOf(type), code, contact);
  const isTaken = !reply.success && reply.data?.error_code === 'PROVIDER_DUPLICATE';
  return isTaken ? { success: true as const, isTaken } : reply;
};

export const signInWithCode = async (type: ContactType, { ref_no, password }: CodeProof): Promise<ApiResult> => {
  const code = { provider: providerOf(type), ref_no, password };
  if (settings.is_vitaroConfig) return LoginService.POST_LOGIN(code);
  const central = await ClientTokenManager.LOGIN_BY_CODE(code);
  if (!central.success) return central;
  return LoginService.POST_LOGIN({ provider: 'qar', code: central.data.auth_code });
};
