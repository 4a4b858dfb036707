import type { Action } from '@reduxjs/toolkit';
import { useCallback, useEffect, useRef } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import type { RootState } from '@/store/types';
import type { SheetHandle } from './sheetTypes';

/**
 * Lets a sheet follow a flag of the modal slice, and the flag the sheet: however the sheet closes,
 * `whenClosed` puts the flag back, so that the flag always says what is on the screen.
 * Where the flag is what the sheet is about, something else opens it anew, above the screen that is in front then: the
 * earlier one may still stand open beneath what a message has opened.
 */
export const useFlagSheet = (isOpen: (state: RootState) => object | boolean, whenClosed: () => Action) => {
  const sheetRef = useRef<SheetHandle>(null);
  const open = useAppSelector(isOpen);
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (open) sheetRef.current?.present();
    else sheetRef.current?.close();
  }, [open]);

  const onChange = useCallback(
    (position: number) => {
      if (position === -1) dispatch(whenClosed());
    },
    [dispatch, whenClosed],
  );

  return { sheetRef, onChange, isOpen: open };
};
