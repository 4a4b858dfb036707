import { type RefObject, useLayoutEffect } from 'react';
import { Platform, type TextInput } from 'react-native';

/** On a phone a field of several lines grows with its text; in a browser it would scroll inside itself. */
export const useGrowingField = (field: RefObject<TextInput | null>, text: string, multiline?: boolean) => {
  useLayoutEffect(() => {
    if (Platform.OS !== 'web' || !multiline || !field.current) return;
    const { style, scrollHeight } = shrunk(field.current as unknown as HTMLTextAreaElement);
    style.minHeight = `${scrollHeight}px`;
  }, [field, text, multiline]);
};

const shrunk = (element: HTMLTextAreaElement): HTMLTextAreaElement => {
  element.style.overflow = 'hidden';
  element.style.minHeight = '0';
  return element;
};
