import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Question } from '@/components/modals/Question';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';
import { Event } from '@/utils/Event';
import { front, useFront } from '@/utils/front';
import { isAtCall, isAtVisit, isLocked } from '@/utils/sparingCall';

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', backgroundColor: STYLES.BLUE.CERULEAN },
  way: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 20 },
  text: { flex: 1 },
  end: { width: 48, marginLeft: -12, alignItems: 'center', justifyContent: 'center' },
});

/** The doctor ends a visit, but may forget it: who has left the call need not see for ever that it goes on. */
const EndVisit = () => {
  const [isAsking, setAsking] = useState(false);
  const { t } = useText();
  return (
    <>
      <Press onPress={() => setAsking(true)} aria-label={t('app.control.endVisit')} style={styles.end}>
        <Typography.Default title="X" fontFamily={STYLES.FAMILY.BOLD} color={STYLES.WHITE.WHITE} />
      </Press>
      <Question
        isOpen={isAsking}
        title="app.leaveCall"
        description="app.visit.isFinal"
        no="app.no"
        yes="app.yes"
        onNo={() => setAsking(false)}
        onYes={() => Event.emit('VISIT_NEWS', { what: 'givenUp' })}
      />
    </>
  );
};

/** Below every other screen while a visit is open: nobody loses a call that still runs, or a place in the queue. */
export const ReturnToVisit = () => {
  const { place, visits, call } = useAppSelector(visitState);
  const isCalled = visits.some((visit) => visit.isCalled);
  const isWaitingRoom = useFront(isAtVisit);
  // The waiting room's second screen has a larger way back.
  const isAtWay = () => isAtCall() || (!call && front.screen()?.name === 'QarTeleSeachClinic');
  const isThere = useFront(() => isLocked() || (isCalled ? isAtWay() : isAtVisit()));
  const { bottom } = useSafeAreaInsets();
  if (!place || isThere) return null;
  return (
    <View style={[styles.strip, { paddingBottom: bottom }]}>
      <Press onPress={() => Event.emit('VISIT_NEWS', { what: 'entering' })} style={styles.way}>
        <View style={styles.text}>
          <Typography.Default title={isCalled ? 'app.visit.goesOn' : 'app.visit.waiting'} color={STYLES.WHITE.WHITE} />
        </View>
        <Typography.Default
          title={isCalled ? 'app.visit.return' : 'app.visit.returnToRoom'}
          size={STYLES.SIZE.S20}
          fontFamily={STYLES.FAMILY.BOLD}
          color={STYLES.WHITE.WHITE}
        />
      </Press>
      {isCalled && !call && !isWaitingRoom && <EndVisit />}
    </View>
  );
};
