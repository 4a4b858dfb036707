import { LoginService } from '@/services/LoginService';
import type { ApiResult } from '@/services/types/core';
import type { PinBody } from '@/services/types/signIn';
import { isPinRefused } from './isPinRefused';

/** The answer may get lost where the PIN does not: whether the server knows the new one then tells. */
export const savePin = async (body: PinBody): Promise<ApiResult> => {
  const saved = await LoginService.PUT_LOGIN_PIN(body);
  if (saved.success || isPinRefused(saved)) return saved;
  const check = await LoginService.POST_VERIFY_LOGIN({ password: body.new_password });
  if (check.success) return check;
  return isPinRefused(check) ? saved : { ...saved, isUnknown: true };
};
