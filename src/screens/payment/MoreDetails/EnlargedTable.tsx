import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ZoomButtons } from '@/components/Buttons/ZoomButtons';
import { Header } from '@/components/Header';
import { ScreenWindow } from '@/components/modals/Window';
import type { ReceiptRow } from './receiptRows';
import { ReceiptTable } from './ReceiptTable';

const [LEAST, FIRST, MOST, STEP] = [1, 1.6, 3, 0.4];
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24, paddingTop: 12 },
});

interface EnlargedTableProps {
  isOpen: boolean;
  close: () => void;
  rows: ReceiptRow[];
  /** Of the table as the screen shows it. */
  width: number;
  typeSize: number;
}

/** The table over the whole window, as large as the reader likes: with two fingers or with the buttons. */
export const EnlargedTable = ({ isOpen, close, rows, width, typeSize }: EnlargedTableProps) => {
  const [zoom, setZoom] = useState(FIRST);
  const { bottom } = useSafeAreaInsets();

  const change = (next: (zoom: number) => number) => setZoom((before) => Math.min(MOST, Math.max(LEAST, next(before))));
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({ scaleChange }) => change((before) => before * scaleChange));

  return (
    <ScreenWindow isOpen={isOpen} onBack={close}>
      <Header.Default isBack onPress={close} title="payment.moreDetail.title" />
      <GestureDetector gesture={pinch}>
        <ScrollView>
          <ScrollView horizontal>
            <ReceiptTable rows={rows} typeSize={typeSize * zoom} width={width * zoom} />
          </ScrollView>
        </ScrollView>
      </GestureDetector>
      <ZoomButtons
        canShrink={zoom > LEAST}
        canGrow={zoom < MOST}
        onZoom={(direction) => change((before) => before + direction * STEP)}
        style={[styles.buttons, { paddingBottom: bottom + 12 }]}
      />
    </ScreenWindow>
  );
};
