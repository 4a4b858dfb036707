import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';
import { Event } from '@/utils/Event';
import { useFront } from '@/utils/front';
import { isAtCall, isAtVisit, isLocked } from '@/utils/sparingCall';

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 20,
    backgroundColor: STYLES.BLUE.CERULEAN,
  },
  text: { flex: 1 },
});

/** Below every other screen while a visit is open: nobody loses a call that still runs, or a place in the queue. */
export const ReturnToVisit = () => {
  const { place, visits } = useAppSelector(visitState);
  const isCalled = visits.some((visit) => visit.isCalled);
  const isThere = useFront(() => isLocked() || (isCalled ? isAtCall() : isAtVisit()));
  const { bottom } = useSafeAreaInsets();
  if (!place || isThere) return null;
  return (
    <Press
      onPress={() => Event.emit('VISIT_NEWS', { what: 'entering' })}
      style={[styles.strip, { paddingBottom: bottom + 12 }]}
    >
      <View style={styles.text}>
        <Typography.Default
          title={isCalled ? 'app.visit.doctorWaits' : 'app.visit.waiting'}
          color={STYLES.WHITE.WHITE}
        />
      </View>
      <Typography.Default
        title={isCalled ? 'app.visit.return' : 'app.visit.returnToRoom'}
        size={STYLES.SIZE.S20}
        fontFamily={STYLES.FAMILY.BOLD}
        color={STYLES.WHITE.WHITE}
      />
    </Press>
  );
};
