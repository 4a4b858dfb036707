import { type ReactNode, useEffect, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';

const SIZE = 40;
/** How far the sign comes down, and how far a finger must pull for it. */
const REST = 64;
const RESISTANCE = 0.5;
const SAYS_SO_MS = 100;

const styles = StyleSheet.create({
  sign: {
    position: 'absolute',
    top: -SIZE,
    opacity: 0,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE.WHITE,
    boxShadow: '0px 2px 8px 0px rgba(0, 0, 0, 0.2)',
  },
});

interface Props extends RefreshControlProps {
  /** The list, which hands itself over. */
  children?: ReactNode;
}

/** Browsers have no pull of their own inside a page. The sign moves without drawing the list again. */
export const PullToRefresh = ({ refreshing, onRefresh, style, children }: Props) => {
  const area = useRef<View>(null);
  const sign = useRef<View>(null);
  const latest = useRef({ refreshing, onRefresh });
  useEffect(() => {
    latest.current = { refreshing, onRefresh };
  });

  const place = (distance: number, isSmooth: boolean) => {
    const { style: look } = sign.current as unknown as HTMLElement;
    look.transition = isSmooth ? 'transform 200ms, opacity 200ms' : 'none';
    look.transform = `translateY(${distance}px)`;
    look.opacity = distance ? '1' : '0';
  };

  useEffect(() => place(refreshing ? REST : 0, true), [refreshing]);

  useEffect(() => {
    const node = area.current as unknown as HTMLElement;
    const list = node.firstElementChild as HTMLElement;
    list.style.overscrollBehaviorY = 'contain';
    /** At its top the list leaves a downward finger to this view; every other one still scrolls. */
    const share = () => {
      const action = list.scrollTop <= 0 ? 'pan-x pan-down pinch-zoom' : '';
      if (list.style.touchAction !== action) list.style.touchAction = action;
    };
    share();
    let start: { x: number; y: number } | undefined;
    let pulled = 0;
    let settling: ReturnType<typeof setTimeout> | undefined;

    const begin = ({ touches }: TouchEvent) => {
      const isFree = list.scrollTop <= 0 && touches.length === 1 && !latest.current.refreshing;
      start = isFree ? { x: touches[0].clientX, y: touches[0].clientY } : undefined;
      pulled = 0;
    };
    const move = (event: TouchEvent) => {
      if (!start) return;
      const down = event.touches[0].clientY - start.y;
      const isSideways = Math.abs(event.touches[0].clientX - start.x) > Math.abs(down);
      if (!pulled && (down < 0 || isSideways)) {
        start = undefined;
        return;
      }
      pulled = Math.max(0, Math.min(down * RESISTANCE, REST * 1.25));
      place(pulled, false);
    };
    const end = () => {
      if (!start) return;
      start = undefined;
      if (pulled < REST) return place(0, true);
      latest.current.onRefresh?.();
      // As on a phone, the sign stays only where the screen says that it refreshes.
      settling = setTimeout(() => latest.current.refreshing || place(0, true), SAYS_SO_MS);
    };

    list.addEventListener('scroll', share, { passive: true });
    node.addEventListener('touchstart', begin, { passive: true });
    node.addEventListener('touchmove', move, { passive: true });
    node.addEventListener('touchend', end);
    node.addEventListener('touchcancel', end);
    return () => {
      clearTimeout(settling);
      list.removeEventListener('scroll', share);
      node.removeEventListener('touchstart', begin);
      node.removeEventListener('touchmove', move);
      node.removeEventListener('touchend', end);
      node.removeEventListener('touchcancel', end);
    };
  }, []);

  return (
    <View ref={area} style={[style, { overflow: 'hidden' }]}>
      {children}
      <View ref={sign} style={styles.sign} aria-hidden={!refreshing}>
        <ActivityIndicator color={STYLES.BLUE.CERULEAN} />
      </View>
    </View>
  );
};
