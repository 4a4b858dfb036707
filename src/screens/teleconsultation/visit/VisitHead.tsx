import { StyleSheet, View } from 'react-native';
import { LeaveScreen } from '@/components/Header/BackArrow';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppSelector } from '@/store';
import { visitState } from '@/store/visit';

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 16, paddingHorizontal: 20, paddingVertical: 8 },
  // The line may come and go; what is below stays.
  line: { flex: 1, minHeight: 26 },
});

/** The way back, and beside it whether the clinic can see the person who waits. */
export const VisitHead = () => {
  const { presence } = useAppSelector(visitState);
  return (
    <View style={styles.head}>
      <LeaveScreen width={15} height={15} reach={20} />
      <View style={styles.line} aria-live="polite">
        {['lost', 'away'].includes(presence) && (
          <Typography.Default title="app.visit.offline" color={STYLES.RED.ORANGE} fontFamily={STYLES.FAMILY.MEDIUM} />
        )}
      </View>
    </View>
  );
};
