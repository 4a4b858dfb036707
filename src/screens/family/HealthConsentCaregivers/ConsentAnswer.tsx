import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { AcceptChoice, AcceptOrDecline } from '@/screens/shared/consents/AcceptOrDecline';
import type { ConsentCode } from '@/services/types/core';

interface ConsentAnswerProps {
  code?: ConsentCode;
  /** Whether the document has been seen to its end. */
  isRead: boolean;
  onAnswer: (isApproved: boolean) => unknown;
}

/** Two buttons for the first answer; later a choice that starts from what holds now. */
export const ConsentAnswer = ({ code, isRead, onAnswer }: ConsentAnswerProps) => {
  const isApproved = code?.is_approved === true;
  // Who has refused before must choose: nobody shares health records by pressing on.
  const [accepts, setAccepts] = useState<boolean | undefined>(isApproved || undefined);

  if (!code?.created_at && !isApproved) {
    return (
      <AcceptOrDecline
        canAccept={isRead}
        canDecline={isRead}
        onAccept={() => onAnswer(true)}
        onDecline={() => onAnswer(false)}
      />
    );
  }
  return (
    <>
      <AcceptChoice accepts={accepts} onChange={setAccepts} />
      <Buttons.DefaultButton
        title="common.button.confirm"
        disabled={accepts === undefined || (!isRead && !code?.created_at)}
        onPress={() => accepts !== undefined && onAnswer(accepts)}
      />
    </>
  );
};
