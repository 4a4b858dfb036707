import { useCallback } from 'react';
import { useAppDispatch } from '@/store';
import { openModalPinFirst } from '@/store/modal';
import { front } from '@/utils/front';

/**
 * For what only the owner of the account may do: that a phone is unlocked proves nobody. Asks for the PIN above the
 * screen in front, then does it there: a doctor may call while the PIN is being checked.
 */
export const usePinFirst = () => {
  const dispatch = useAppDispatch();
  return useCallback(
    (act: () => unknown) => {
      const asker = front.screen()?.key;
      dispatch(openModalPinFirst(() => front.when(asker, act)));
    },
    [dispatch],
  );
};
