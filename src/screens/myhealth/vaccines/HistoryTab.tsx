import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Buttons } from '@/components/Buttons';
import { STYLES } from '@/constants/styles';
import { type RecordOwner, RecordList } from '@/screens/shared/records';
import type { useVaccinesList } from './useVaccinesList';
import { VaccineHistory } from './VaccineHistory';

const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: 20,
    paddingTop: 14,
    backgroundColor: STYLES.WHITE.WHITE,
    boxShadow: '0px -2px 8px 0px rgba(0, 0, 0, 0.1)',
  },
});

type HistoryTabProps = { owner: RecordOwner; onAdd: () => void } & ReturnType<typeof useVaccinesList>['history'];

export const HistoryTab = ({ owner, state, list, listQuiz, onAdd }: HistoryTabProps) => {
  const { bottom } = useSafeAreaInsets();
  const canAdd = !owner.isMember && !!owner.patientId;
  return (
    <RecordList
      owner={owner}
      records={state}
      emptyText="common.notFoundData"
      footer={
        canAdd && (
          <View style={[styles.bar, { paddingBottom: Math.max(bottom, 14) }]}>
            <Buttons.DefaultButton title="vaccines.addVaccine" onPress={onAdd} />
          </View>
        )
      }
    >
      {list.length > 0 && <VaccineHistory records={list} listQuiz={listQuiz} canEdit={canAdd} />}
    </RecordList>
  );
};
