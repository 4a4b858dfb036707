import { useRef } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';
// Only to ask which field is in use.
// eslint-disable-next-line no-restricted-imports
import { TextInput } from 'react-native';

/** Between the field and the footer. */
const ROOM = 24;

/** The published types leave this out. */
type WithContent = ScrollView & { getInnerViewRef?: () => View | null };

/** The keyboard makes a form lower: the field that is in use must not end up below its edge. */
export const useFieldInSight = () => {
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);

  const showField = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    const content = scroll.current as WithContent | null;
    // A browser does this by itself.
    const field = TextInput.State.currentlyFocusedInput?.();
    const inner = content?.getInnerViewRef?.();
    if (!inner || !field) return;
    field.measureLayout(inner, (_left, top, _width, fieldHeight) => {
      const hidden = top + fieldHeight + ROOM - (offset.current + height);
      if (hidden > 0) scroll.current?.scrollTo({ y: offset.current + hidden });
    });
  };

  return {
    scroll,
    scrollProps: {
      scrollEventThrottle: 16,
      onLayout: showField,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
        offset.current = nativeEvent.contentOffset.y;
      },
    },
  };
};
