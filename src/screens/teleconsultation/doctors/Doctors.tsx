import type { ReactElement } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { List } from '@/components/base/List';
import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import { StepScreen } from '@/screens/shared/StepScreen';
import type { PlatformDoctor } from '@/services/types/teleconsultation';
import { DoctorCard } from './DoctorCard';
import type { useDoctors } from './useDoctors';
import { useStartVisit } from './useStartVisit';

const Gap = () => <View style={{ height: 12 }} />;

interface DoctorsProps {
  list: ReturnType<typeof useDoctors>;
  /** Those of the list that the person wants to see. */
  shown?: PlatformDoctor[];
  /** Scrolls with the doctors, above them. */
  top?: ReactElement;
}

/** The doctors to choose from; more of them come near the end of the list. */
export const Doctors = ({ list, shown = list.doctors, top }: DoctorsProps) => {
  const startVisit = useStartVisit();
  return (
    <StepScreen title="เลือกแพทย์" isList>
      <List
        data={shown}
        renderItem={({ item }) => <DoctorCard doctor={item} onPress={() => startVisit(item)} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={top}
        ListFooterComponent={
          <View style={{ paddingVertical: 20 }}>
            {list.isLoading && <ActivityIndicator size="large" color={STYLES.GREEN.PERSIAN} />}
            {list.hasFailed && <LoadFailed onRetry={list.retry} />}
            {list.isComplete && !shown.length && <Cards.NotFound />}
          </View>
        }
        contentContainerStyle={{ padding: 15 }}
        keyboardShouldPersistTaps="handled"
        onEndReached={list.loadMore}
        onEndReachedThreshold={0.5}
      />
    </StepScreen>
  );
};
