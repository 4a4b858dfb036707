import { useState } from 'react';
import { useStore } from 'react-redux';
import { useBackButton } from '@/hooks/useBackButton';
import { useAppDispatch } from '@/store';
import { closeModalPinFirst, modalPinFirst } from '@/store/modal';
import type { RootState } from '@/store/types';
import { useAppNavigation } from '@/utils/navigation';
import { proveIdentity } from './ForgetPin';
import { PinStep } from './PinStep';
import { useOwnerProof } from './useOwnerProof';

/** Stands before what waits for the PIN. */
const PinCodeFirst = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();

  const close = () => void dispatch(closeModalPinFirst());
  const [act] = useState(() => modalPinFirst(getState()));
  const proof = useOwnerProof(() => {
    // An answer may come after the person has turned back, or while something else waits for the PIN.
    if (modalPinFirst(getState()) !== act) return;
    close();
    act?.();
  });
  useBackButton(close);

  return (
    <PinStep
      {...proof}
      title="login.enterPin"
      onBack={close}
      // Whoever signs in with a finger may not have needed the PIN for years.
      onForget={() => {
        close();
        proveIdentity(navigation);
      }}
    />
  );
};

export default PinCodeFirst;
