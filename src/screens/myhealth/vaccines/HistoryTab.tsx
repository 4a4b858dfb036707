import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { type RecordOwner, RecordList } from '@/screens/shared/records';
import type { useVaccinesList } from './useVaccinesList';
import { VaccineHistory } from './VaccineHistory';

type HistoryTabProps = { owner: RecordOwner; onAdd: () => void } & ReturnType<typeof useVaccinesList>['history'];

export const HistoryTab = ({ owner, state, list, listQuiz, onAdd }: HistoryTabProps) => {
  const canAdd = !owner.isMember && !!owner.patientId;
  return (
    <RecordList
      owner={owner}
      records={state}
      emptyText="common.notFoundData"
      footer={
        canAdd && (
          <BottomBar>
            <Buttons.DefaultButton title="vaccines.addVaccine" onPress={onAdd} />
          </BottomBar>
        )
      }
    >
      {list.length > 0 && (
        <VaccineHistory records={list} listQuiz={listQuiz} canEdit={canAdd} memberName={owner.name} />
      )}
    </RecordList>
  );
};
