import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import { ScreenWindow } from '@/components/modals/Window';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { ReceiptRow } from './receiptRows';
import { ReceiptTable } from './ReceiptTable';

const [LEAST, FIRST, MOST, STEP] = [1, 1.6, 3, 0.4];
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 24, paddingTop: 12 },
  round: {
    width: 52,
    height: 52,
    borderRadius: 26,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  off: { opacity: 0.4 },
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
  const { t } = useText();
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
      <View style={[styles.buttons, { paddingBottom: bottom + 12 }]}>
        {([-STEP, STEP] as const).map((step) => {
          const isOff = step > 0 ? zoom >= MOST : zoom <= LEAST;
          const Sign = step > 0 ? Icons.Plus : Icons.Minus;
          return (
            <Press
              key={step}
              aria-label={t(step > 0 ? 'app.control.zoomIn' : 'app.control.zoomOut')}
              disabled={isOff}
              onPress={() => change((before) => before + step)}
              style={[styles.round, isOff && styles.off]}
            >
              <Sign width={20} height={20} tintColor={STYLES.BLUE.CERULEAN} />
            </Press>
          );
        })}
      </View>
    </ScreenWindow>
  );
};
