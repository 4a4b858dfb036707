import type { BottomSheetModalProps } from '@gorhom/bottom-sheet';
import {
  type ReactNode,
  type Ref,
  useCallback,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch } from '@/store';
import { setModalErrorText } from '@/store/modal';
import { createLayers } from './layers';
import { useNavigationBridge } from './useNavigationBridge';

/** Both do nothing when the sheet is already in that state. */
export interface SheetHandle {
  present(): void;
  close(): void;
}

export interface BottomSheetProps {
  sheetRef: Ref<SheetHandle>;
  /** Told each time the sheet settles: its place in `snapPoints`, or -1 when it has closed. */
  onChange?: (position: number) => void;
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
  children?: ReactNode;
}

type SheetCode = typeof import('./Sheet');

const layers = createLayers();
let code: SheetCode | undefined;

/** Sheets need the largest libraries of the app. They come once the first screen stands, or with the first sheet. */
export const loadSheets = async (): Promise<SheetCode> => (code ??= await import('./Sheet'));

/** Where the sheets appear. Mounted once, above the screens. */
export const SheetHost = () => {
  const sheets = layers.useDrawn();
  return code && sheets.length ? <code.SheetLayer>{sheets}</code.SheetLayer> : null;
};

export const BottomSheet = (props: BottomSheetProps) => {
  const { sheetRef, onChange } = props;
  const id = useId();
  const dispatch = useAppDispatch();
  const bridge = useNavigationBridge();
  const sheet = useRef<SheetHandle | null>(null);
  const wanted = useRef(false);
  const [used, setUsed] = useState(false);
  const [ready, setReady] = useState(!!code);

  useImperativeHandle(
    sheetRef,
    () => ({
      present: () => {
        wanted.current = true;
        setUsed(true);
        sheet.current?.present();
      },
      close: () => {
        wanted.current = false;
        sheet.current?.close();
      },
    }),
    [],
  );

  const drawn = useCallback((handle: SheetHandle | null) => {
    sheet.current = handle;
    if (wanted.current) handle?.present();
  }, []);

  useEffect(() => {
    if (!used || ready) return;
    loadSheets().then(
      () => setReady(true),
      () => {
        setUsed(false);
        onChange?.(-1);
        dispatch(
          setModalErrorText({ isOpen: true, title: 'common.error.exception', description: 'common.error.tryAgain' }),
        );
      },
    );
  }, [used, ready, onChange, dispatch]);

  useLayoutEffect(() => {
    if (used && ready && code) layers.put(id, bridge(<code.Sheet {...props} sheetRef={drawn} />));
  });
  useLayoutEffect(() => () => layers.remove(id), [id]);

  return null;
};
