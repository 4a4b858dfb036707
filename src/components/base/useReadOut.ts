import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { InFront } from '@/hooks/useBackButton';
import { useText } from '@/lang';
import { front, useFront } from '@/utils/front';

/** Where the reader goes when a window opens is said first, and would cut off what comes with it. */
const AFTER_FOCUS_MS = 500;

/**
 * Has a screen reader say what has just come, wherever the person is: keys or texts, once they are in front. A browser
 * does that by itself for an alert, a phone does not.
 */
export const useReadOut = (...titles: (string | null | undefined | false)[]): void => {
  const { t } = useText();
  const screen = useContext(NavigationRouteContext)?.key;
  // Beneath another screen the same words may stand once more, or a doctor be talking above them.
  const isShown = useFront(() => front.shows(screen));
  const isInFront = useContext(InFront) && isShown;
  const said = useRef('');
  const text = titles.flatMap((title) => (title ? t(title) : [])).join('\n');

  useEffect(() => {
    if (!text) said.current = '';
    if (Platform.OS === 'web' || !isInFront || text === said.current) return undefined;
    const timer = setTimeout(() => {
      said.current = text;
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
    }, AFTER_FOCUS_MS);
    return () => clearTimeout(timer);
  }, [text, isInFront]);
};
