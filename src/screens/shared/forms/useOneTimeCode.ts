import { useState } from 'react';
import type { ApiResult } from '@/services/types/core';
import type { OtpReference } from '@/services/types/signIn';
import { useCountdown } from './useCountdown';

export const CODE_LENGTH = 6;

const RESEND_AFTER_SECONDS = 60;
const NO_REFERENCE = 'XXXX';

interface OneTimeCodeOptions {
  /** Names the code that was sent before the screen opened. */
  refCode?: string;
  /** Sends another code, and tells a failure itself. */
  request: () => Promise<ApiResult<OtpReference> | undefined>;
}

/** The state of a screen that asks for a one-time code. */
export const useOneTimeCode = ({ refCode, request }: OneTimeCodeOptions) => {
  const [reference, setReference] = useState(refCode || NO_REFERENCE);
  const [code, setCode] = useState('');
  const { secondsLeft, isStopped, restart, stop } = useCountdown(RESEND_AFTER_SECONDS);

  const resend = async (): Promise<void> => {
    const reply = await request();
    if (!reply?.success) return;
    setReference(reply.data?.ref_no || NO_REFERENCE);
    restart();
  };

  return {
    reference,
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
