import { useRef, useState } from 'react';
import { digitsOf } from '@/components/Inputs/mask';
import { isUnclear } from '@/services/isRefusal';
import type { ApiFailure, ApiResult } from '@/services/types/core';
import type { OtpReference } from '@/services/types/signIn';
import { useCountdown } from './useCountdown';

export const CODE_LENGTH = 6;

const RESEND_AFTER_SECONDS = 60;
const NO_REFERENCE = 'XXXX';

export interface CodeProof {
  ref_no: string;
  password: string;
}

const SPENT = 'ONE_TIME_CODE_SPENT';

/** For every request that sends a code. */
export const CODE_ERRORS = { [SPENT]: 'app.signIn.codeSpent' };

interface OneTimeCodeOptions {
  /** Names the code that was sent before the screen opened. */
  refCode?: string;
  /** Sends another code, and tells a failure itself. */
  request: () => Promise<ApiResult<OtpReference> | undefined>;
}

/** The state of a screen that asks for a one-time code. */
export const useOneTimeCode = ({ refCode, request }: OneTimeCodeOptions) => {
  const [reference, setReference] = useState(refCode || NO_REFERENCE);
  const [code, enter] = useState('');
  const { secondsLeft, isStopped, restart, finish, stop } = useCountdown(RESEND_AFTER_SECONDS);

  /** Refused, or of an earlier message. It stays for a correction, but another digit begins another code. */
  const isOld = useRef(false);

  const setCode = (text: string) => {
    // A code may be pasted with blanks in it.
    const digits = digitsOf(text);
    const isAnother = isOld.current && digits.length > code.length && digits.startsWith(code);
    enter((isAnother ? digits.slice(code.length) : digits).slice(0, CODE_LENGTH));
    isOld.current = false;
  };

  const resend = async (): Promise<void> => {
    const reply = await request();
    if (!reply?.success) return;
    setReference(reply.data?.ref_no || NO_REFERENCE);
    isOld.current = true;
    restart();
  };

  /** Sent without a clear answer. */
  const unanswered = useRef('');

  /**
   * Sends the code, which serves once. After a lost answer a refusal does not say that it was wrong: it may have served,
   * and only a new one helps.
   */
  const send = async <Reply extends { success: boolean }>(
    call: (proof: CodeProof) => Promise<Reply>,
  ): Promise<Reply | ApiFailure> => {
    const tried = `${reference} ${code}`;
    const reply = await call({ ref_no: reference, password: code });
    if (reply.success) return reply;
    if (isUnclear(reply)) {
      unanswered.current = tried;
      return reply;
    }
    isOld.current = true;
    if (unanswered.current === tried) {
      finish();
      return { success: false, data: { error_code: SPENT } };
    }
    return reply;
  };

  return {
    reference,
    send,
    code,
    setCode,
    isComplete: code.length === CODE_LENGTH,
    secondsLeft,
    canResend: !secondsLeft && !isStopped,
    resend,
    /** The code has served: nobody needs another one. */
    stop,
  };
};

export type OneTimeCodeState = ReturnType<typeof useOneTimeCode>;
