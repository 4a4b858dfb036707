import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** The last line is in sight this far before the end, and a screen reader scrolls no further. */
const CLOSE_ENOUGH = 48;

/** Knows whether a document in a scroll view has been seen to its end. A short one is at once. */
export const useReadToEnd = () => {
  const [isRead, setRead] = useState(false);
  const now = useRef({ window: 0, offset: 0, content: 0, document: 0 });

  const measure = (change: Partial<typeof now.current>) => {
    const { window, offset, content, document } = Object.assign(now.current, change);
    // The document is drawn later than what stands around it.
    const isDrawn = window > 0 && document > 0 && content >= document;
    if (isDrawn && window + offset >= content - CLOSE_ENOUGH) setRead(true);
  };

  return {
    isRead,
    scrollProps: {
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ window: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => measure({ content }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        measure({ offset: nativeEvent.contentOffset.y }),
    },
    documentProps: {
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ document: nativeEvent.layout.height }),
    },
  };
};
