import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
  BottomSheetModalProvider,
  BottomSheetScrollView,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import {
  type ReactNode,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { type FocusEvent, Platform, StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { BackKey, InFront } from '@/hooks/useBackButton';
import { createWatchers } from '@/utils/watchers';
import { Press } from '../base/Press';
import { SHEETS, useCover } from './covers';
import type { BottomSheetProps } from './sheetTypes';

const HANDLE_HEIGHT = 24;
/** A sheet leaves a strip of the screen behind it, to press and to show where one is. */
const TALLEST = 0.94;

const styles = StyleSheet.create({
  sheet: { borderRadius: 20, overflow: 'hidden' },
  background: { backgroundColor: STYLES.WHITE.WHITE },
  indicator: { width: 40, backgroundColor: STYLES.GRAY.GAINSBORO_PASTEL },
  // Its heights stay as they are: it comes back as it was.
  aside: { opacity: 0 },
  // It holds the focus only so that nothing beneath does: no frame need tell.
  frame: { outlineWidth: 0 },
  footer: { paddingHorizontal: 24, paddingTop: 12 },
  content: { flexGrow: 1, ...STYLES.SHADOW_HEADER },
});

/** Tells the sheet which text field has the focus, so that it makes room for the keyboard. */
const KeyboardRoom = (props: ViewProps) => {
  const { animatedKeyboardState } = useBottomSheetInternal();
  if (Platform.OS === 'web') return <View {...props} />;
  const aim = (target?: number) => animatedKeyboardState.set((state) => ({ ...state, target }));
  return <View {...props} onFocus={({ nativeEvent }: FocusEvent) => aim(nativeEvent.target)} onBlur={() => aim()} />;
};

/** As one element a sheet would keep all that it holds from an iPhone's screen reader. */
const SILENT = { accessible: false, accessibilityRole: null, accessibilityLabel: null };

/** A screen reader can't drag: it closes a sheet by what lies beside it. */
const Handle = (props: BottomSheetHandleProps) => <BottomSheetHandle {...props} {...SILENT} accessibilityHint={null} />;

/** The library's own calls itself a slider, in English. */
const Background = ({ style, pointerEvents }: BottomSheetBackgroundProps) => (
  <View style={[styles.background, style]} pointerEvents={pointerEvents} />
);

/** Lies over the whole window and lets every touch through that no sheet takes. */
export const SheetLayer = ({ children }: { children: ReactNode }) => (
  <View style={StyleSheet.absoluteFill} pointerEvents="box-none">
    <BottomSheetModalProvider>{children}</BottomSheetModalProvider>
  </View>
);

interface SheetProps extends BottomSheetProps {
  /** Another screen is in front of the one that opened it. */
  isAside: boolean;
}

/** A frame for the sheet and what it dims. The library draws it elsewhere, so it cannot take properties. */
const createFrame = () => {
  let sheet = { isAside: false, close: () => {} };
  const { watch, tell } = createWatchers();
  const Frame = ({ children }: { children?: ReactNode }) => {
    const view = useRef<View>(null);
    const isAsideNow = useSyncExternalStore(watch, () => sheet.isAside);
    const isHidden = useCover(view, !isAsideNow, SHEETS);
    return (
      <View
        ref={view}
        style={[StyleSheet.absoluteFill, styles.frame, isAsideNow && styles.aside]}
        pointerEvents={isAsideNow ? 'none' : 'box-none'}
        role="dialog"
        tabIndex={-1}
        aria-modal
        accessibilityViewIsModal={!isHidden}
        aria-hidden={isHidden}
      >
        <InFront value={!isHidden}>
          <BackKey press={() => sheet.close()} />
          {children}
        </InFront>
      </View>
    );
  };
  const follow = (now: typeof sheet) => {
    sheet = now;
    tell();
  };
  return { Frame, follow };
};

export const Sheet = ({
  isAside,
  sheetRef,
  onChange,
  snapPoints = ['50%'],
  index = 0,
  onPressBackdrop,
  disabledTapOutside = 'close',
  keyboardBehavior,
  style,
  bgColor = STYLES.WHITE.WHITE,
  width,
  height,
  alignItems = 'center',
  isTele,
  customStyle,
  footer,
  children,
}: SheetProps) => {
  const modal = useRef<BottomSheetModal>(null);
  const wanted = useRef(false);
  const closing = useRef(false);
  const onItsWay = useRef(false);
  const { t } = useText();
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const [contentHeight, setContentHeight] = useState(0);
  const [footerHeight, setFooterHeight] = useState(0);

  const close = useCallback(() => {
    if (!wanted.current) return;
    wanted.current = false;
    closing.current = true;
    // Told earlier, the library would neither show the sheet nor ever say that it has closed.
    if (onItsWay.current) modal.current?.dismiss();
  }, []);
  const [{ Frame, follow }] = useState(createFrame);

  useImperativeHandle(
    sheetRef,
    () => ({
      present: () => {
        if (wanted.current) return;
        wanted.current = true;
        // On its way down it can't turn round; it comes up again as soon as it has closed.
        if (!closing.current) modal.current?.present();
      },
      close,
    }),
    [close],
  );

  useEffect(() => follow({ isAside, close }), [isAside, close, follow]);

  const tallest = window.height * TALLEST;
  const needed = Math.min(contentHeight + footerHeight + HANDLE_HEIGHT, tallest);
  const heights = snapPoints.map((percent) =>
    Math.round(Math.max(Math.min((parseFloat(percent) / 100) * window.height, tallest), needed)),
  );

  const backdrop = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        {...SILENT}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        pressBehavior="none"
        // Else the library explains it in English.
        accessibilityHint=" "
      >
        {disabledTapOutside === 'close' && (
          <Press
            dim={1}
            style={StyleSheet.absoluteFill}
            aria-label={t('common.button.close')}
            testID="backdrop"
            onPress={() => {
              onPressBackdrop?.();
              close();
            }}
          />
        )}
      </BottomSheetBackdrop>
    ),
    [disabledTapOutside, onPressBackdrop, close, t],
  );

  return (
    <BottomSheetModal
      ref={modal}
      {...SILENT}
      index={index}
      // Equal heights would leave the sheet nowhere to go.
      snapPoints={[...new Set(heights)]}
      enableDynamicSizing={false}
      stackBehavior="push"
      containerComponent={Frame}
      keyboardBehavior={keyboardBehavior}
      style={[styles.sheet, style]}
      handleComponent={Handle}
      backgroundComponent={Background}
      handleIndicatorStyle={styles.indicator}
      backdropComponent={backdrop}
      onAnimate={() => {
        if (onItsWay.current) return;
        onItsWay.current = true;
        if (!wanted.current) modal.current?.dismiss();
      }}
      onChange={(position) => {
        if (position < 0) return;
        // Closed while it was still on its way up: the library has forgotten by now.
        if (!wanted.current) return modal.current?.dismiss();
        closing.current = false;
        onChange?.(position);
      }}
      onDismiss={() => {
        const again = closing.current && wanted.current;
        closing.current = false;
        onItsWay.current = false;
        if (again) return modal.current?.present();
        wanted.current = false;
        onChange?.(-1);
      }}
    >
      <BottomSheetScrollView
        style={{ backgroundColor: bgColor }}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        <KeyboardRoom
          onLayout={({ nativeEvent }) => setContentHeight(nativeEvent.layout.height)}
          style={[
            { backgroundColor: bgColor, width, height, paddingBottom: footer ? 0 : insets.bottom },
            !isTele && { alignItems },
            customStyle,
          ]}
        >
          {children}
        </KeyboardRoom>
      </BottomSheetScrollView>
      {!!footer && (
        <View
          onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
          style={[styles.footer, { backgroundColor: bgColor, paddingBottom: Math.max(insets.bottom, EDGE) }]}
        >
          {footer}
        </View>
      )}
    </BottomSheetModal>
  );
};
