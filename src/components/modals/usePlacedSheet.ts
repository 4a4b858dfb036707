import { useEffect, useRef } from 'react';
import type { SheetHandle } from './sheetTypes';

/** Lets a sheet follow a switch of the screen that has placed it, and tells the screen of every way of closing. */
export const usePlacedSheet = (isOpen: boolean, whenClosed?: () => void) => {
  const sheetRef = useRef<SheetHandle>(null);

  useEffect(() => {
    if (isOpen) sheetRef.current?.present();
    else sheetRef.current?.close();
  }, [isOpen]);

  const onChange = (position: number) => {
    if (position === -1) whenClosed?.();
  };

  return { sheetRef, onChange };
};
