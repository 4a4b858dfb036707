import { LoginService } from '@/services/LoginService';
import type { ApiResult } from '@/services/types/core';
import type { PinBody } from '@/services/types/signIn';
import { isPinRefused } from './isPinRefused';
import { spentPin } from './spentPin';

/** The answer may get lost where the PIN does not: whether the server knows the new one then tells. */
const save = async (body: PinBody): Promise<ApiResult> => {
  const saved = await LoginService.PUT_LOGIN_PIN(body);
  if (saved.success || isPinRefused(saved)) return saved;
  const check = await LoginService.POST_VERIFY_LOGIN({ password: body.new_password });
  if (check.success) return check;
  return isPinRefused(check) ? saved : { ...saved, isUnknown: true };
};

export const savePin = async (body: PinBody): Promise<ApiResult> => {
  const reply = await save(body);
  if (reply.success) spentPin.set(null);
  return reply;
};
