import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { useReadOut } from '@/components/base/useReadOut';
import { LeaveScreen } from '@/components/Header/BackArrow';
import { Question } from '@/components/modals/Question';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';
import { Event } from '@/utils/Event';

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingHorizontal: EDGE, paddingBottom: 8 },
  // The line may come and go; what is below stays.
  line: { flex: 1, minHeight: 26 },
  stop: { textDecorationLine: 'underline' },
});

/** A clinic may close without a word: nobody waits for it for ever. */
const StopWaiting = () => {
  const [isAsking, setAsking] = useState(false);
  const stop = () => {
    setAsking(false);
    Event.emit('VISIT_NEWS', { what: 'givenUp' });
  };
  return (
    <>
      <Press onPress={() => setAsking(true)} reach={12}>
        <Typography.Default title="app.visit.stop" color={STYLES.BLUE.CERULEAN} customStyle={styles.stop} />
      </Press>
      <Question
        isOpen={isAsking}
        title="app.visit.asksToStop"
        description="app.visit.isFinal"
        no="app.no"
        yes="app.yes"
        onNo={() => setAsking(false)}
        onYes={stop}
      />
    </>
  );
};

/** The way back, beside it whether the clinic can see the person who waits, and the way out of the queue. */
export const VisitHead = () => {
  const { place, presence } = useAppSelector(visitState);
  const { top } = useSafeAreaInsets();
  const isAway = ['lost', 'away'].includes(presence);
  useReadOut(isAway && 'app.visit.offline');
  return (
    <View style={[styles.head, { paddingTop: top + 8 }]}>
      <LeaveScreen width={15} height={15} reach={20} />
      <View style={styles.line} role="status">
        {isAway && (
          <Typography.Default title="app.visit.offline" color={STYLES.RED.ORANGE} fontFamily={STYLES.FAMILY.MEDIUM} />
        )}
      </View>
      {place && <StopWaiting />}
    </View>
  );
};
