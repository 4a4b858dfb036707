import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Both do nothing when the sheet is already in that state. */
export interface SheetHandle {
  present(): void;
  close(): void;
}

export interface BottomSheetProps {
  sheetRef: Ref<SheetHandle>;
  /** Told each time the sheet settles: its place in `snapPoints`, or -1 when it has closed. */
  onChange?: (position: number) => void;
  /** Told first when it closes because the screen that opened it has been left for good. */
  onLost?: () => void;
  /** Heights in percent of the window. A sheet whose content needs more grows. */
  snapPoints?: string[];
  index?: number;
  onPressBackdrop?: () => void;
  disabledTapOutside?: 'close' | 'none';
  keyboardBehavior?: BottomSheetModalProps['keyboardBehavior'];
  style?: StyleProp<ViewStyle>;
  bgColor?: string;
  width?: ViewStyle['width'];
  height?: ViewStyle['height'];
  alignItems?: ViewStyle['alignItems'];
  isTele?: boolean;
  customStyle?: StyleProp<ViewStyle>;
  /** Stays in sight below the content, however long that is. */
  footer?: ReactNode;
  children?: ReactNode;
}
