import { useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { BackKey, InFront } from '@/hooks/useBackButton';
import { useText } from '@/lang';
import { useAppSelector } from '@/store';
import { loadingFor } from '@/store/modal';
import { front, useFront } from '@/utils/front';
import { useCover } from './covers';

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
    // It holds the focus only so that nothing beneath does: no frame need tell.
    outlineWidth: 0,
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

const Cover = () => {
  const { t } = useText();
  const view = useRef<View>(null);
  const isHidden = useCover(view, true, LEVEL);
  return (
    <View
      ref={view}
      style={styles.cover}
      accessible
      role="progressbar"
      aria-label={t('login.plsWaitMoment')}
      aria-busy
      aria-hidden={isHidden}
      tabIndex={-1}
      testID="loading"
    >
      <InFront value={!isHidden}>
        {/* Whoever left now would be pulled back by the answer. */}
        <BackKey press={() => {}} />
      </InFront>
      <View style={styles.box}>
        <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
      </View>
    </View>
  );
};

/** Covers a screen while a request of the person runs, and lets through what comes in front of that screen. */
export const Loading = () => {
  const needs = useAppSelector(loadingFor);
  return useFront(() => needs.some(front.shows)) && <Cover />;
};
