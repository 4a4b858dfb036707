import { useCallback, useEffect, useId, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/store/modal';
import { useOpener } from '@/hooks/useOpener';
import { front } from '@/utils/front';
import { createLayers } from './layers';
import type { BottomSheetProps, SheetHandle } from './sheetTypes';
import { useNavigationBridge } from './useNavigationBridge';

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
  const { sheetRef, onChange, onLost } = props;
  const id = useId();
  const dispatch = useAppDispatch();
  const bridge = useNavigationBridge();
  const sheet = useRef<SheetHandle | null>(null);
  const wanted = useRef(false);
  const [used, setUsed] = useState(false);
  const [opening, setOpening] = useState<{ by?: string }>();
  const [ready, setReady] = useState(!!code);

  useImperativeHandle(
    sheetRef,
    () => ({
      present: () => {
        wanted.current = true;
        setUsed(true);
        setOpening({ by: front.screen()?.key });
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
        dispatch(tellFailure());
      },
    );
  }, [used, ready, onChange, dispatch]);

  const settled = (position: number) => {
    // However it was closed.
    if (position < 0) setOpening(undefined);
    onChange?.(position);
  };

  const isInFront = useOpener(opening, () => {
    onLost?.();
    sheet.current?.close();
    settled(-1);
  });

  useLayoutEffect(() => {
    if (!used || !ready || !code) return;
    layers.put(id, bridge(<code.Sheet {...props} onChange={settled} isAside={!isInFront} sheetRef={drawn} />));
  });
  useLayoutEffect(() => () => layers.remove(id), [id]);

  return null;
};
