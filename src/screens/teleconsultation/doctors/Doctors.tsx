import { type ReactElement, useEffect } from 'react';
import { View } from 'react-native';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import { StepScreen } from '@/screens/shared/StepScreen';
import { Waiting } from '@/screens/shared/Waiting';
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
export const Doctors = ({ list, shown = list.items, top }: DoctorsProps) => {
  const startVisit = useStartVisit();
  // Whom the person looks for may stand on a page that has not come yet.
  const looksFurther = shown?.length === 0 && list.hasMore && !list.hasFailed;
  const { loadMore } = list;
  useEffect(() => {
    if (looksFurther) loadMore();
  }, [looksFurther, loadMore]);

  return (
    <StepScreen title="เลือกแพทย์" isList>
      <PagedFlatList
        list={{ ...list, items: shown, isLoading: list.isLoading || looksFurther }}
        waiting={list.isLoading ? <Waiting /> : null}
        renderItem={({ item }) => <DoctorCard doctor={item} onPress={() => startVisit(item)} />}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={top}
      />
    </StepScreen>
  );
};
