import { useCallback } from 'react';
import { useAppDispatch } from '@/store';
import { openModalPinFirst } from '@/store/modal';

/**
 * For what only the owner of the account may do: that a phone is unlocked proves nobody. Asks for the PIN above the
 * screen in front, then does it.
 */
export const usePinFirst = () => {
  const dispatch = useAppDispatch();
  return useCallback((act: () => unknown) => void dispatch(openModalPinFirst(act)), [dispatch]);
};
