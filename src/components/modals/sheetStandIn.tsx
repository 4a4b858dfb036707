import { type ComponentType, Fragment, type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, View } from 'react-native';

interface SheetProps {
  ref: Ref<unknown>;
  index?: number;
  snapPoints: number[];
  onAnimate?: () => void;
  onChange?: (position: number) => void;
  onDismiss?: () => void;
  backdropComponent?: (props: object) => ReactNode;
  containerComponent?: ComponentType<{ children?: ReactNode }>;
  children: ReactNode;
}

/** For tests: a bottom sheet without gestures that settles and closes at once, and reports as the real one does. */
export const BottomSheetModal = ({
  ref,
  index = 0,
  snapPoints,
  onAnimate,
  onChange,
  onDismiss,
  backdropComponent,
  containerComponent: Frame = Fragment,
  children,
}: SheetProps) => {
  const [open, setOpen] = useState(false);
  const dismiss = () => {
    setOpen(false);
    onDismiss?.();
  };
  useImperativeHandle(ref, () => ({
    present: () => {
      setOpen(true);
      onAnimate?.();
      onChange?.(index);
    },
    dismiss,
  }));

  if (!open) return null;
  return (
    <Frame>
      <View testID="sheet" accessibilityValue={{ text: snapPoints.join() }}>
        {backdropComponent?.({})}
        <Pressable testID="drag-down" onPress={dismiss} />
        {children}
      </View>
    </Frame>
  );
};

export const BottomSheetBackdrop = View;

export const BottomSheetScrollView = View;

export const useBottomSheetInternal = () => ({ animatedKeyboardState: { set: () => undefined } });

export const BottomSheetModalProvider = ({ children }: { children: ReactNode }) => children;
