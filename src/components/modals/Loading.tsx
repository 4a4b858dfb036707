import { useEffect } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { backButton } from '@/platform/backButton';
import { useAppSelector } from '@/store';
import { loadingFor } from '@/store/modal';
import { front, useFront } from '@/utils/front';
import { useWindowAbove } from './covers';

/** Above a screen in a window, beneath a card. */
const LEVEL = 9999;
const SIZE = STYLES.DIMENSIONS_WIDTH * 0.2;

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: LEVEL,
    backgroundColor: '#00000080',
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    width: SIZE,
    height: SIZE,
    borderRadius: 16,
    backgroundColor: STYLES.WHITE.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

/** Covers a screen while a request of the person runs, and lets through what comes in front of that screen. */
export const Loading = () => {
  const { t } = useText();
  const needs = useAppSelector(loadingFor);
  const isOpen = useFront(() => needs.some(front.shows));

  const isInFront = !useWindowAbove(LEVEL) && isOpen;

  // Whoever left now would be pulled back by the answer.
  useEffect(() => (isInFront ? backButton.listen(() => true) : undefined), [isInFront]);

  if (!isOpen) return null;
  return (
    <View style={styles.cover} role="progressbar" aria-label={t('login.plsWaitMoment')} aria-busy testID="loading">
      <View style={styles.box}>
        <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
      </View>
    </View>
  );
};
