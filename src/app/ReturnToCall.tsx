import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';
import { Event } from '@/utils/Event';
import { front, useFront } from '@/utils/front';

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

/** Below every screen while a doctor waits elsewhere for the person: nobody loses a call that still runs. */
export const ReturnToCall = () => {
  const isCalled = useAppSelector((state) => visitState(state).visits.some((visit) => visit.isCalled));
  const isThere = useFront(() => front.screen()?.name === 'ConfereceCall');
  const { bottom } = useSafeAreaInsets();
  if (!isCalled || isThere) return null;
  return (
    <Press
      onPress={() => Event.emit('VISIT_NEWS', { what: 'entering' })}
      style={[styles.strip, { paddingBottom: bottom + 12 }]}
    >
      <View style={styles.text}>
        <Typography.Default title="app.visit.doctorWaits" color={STYLES.WHITE.WHITE} />
      </View>
      <Typography.Default
        title="app.visit.return"
        size={STYLES.SIZE.S20}
        fontFamily={STYLES.FAMILY.BOLD}
        color={STYLES.WHITE.WHITE}
      />
    </Press>
  );
};
