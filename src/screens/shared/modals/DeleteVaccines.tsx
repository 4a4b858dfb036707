import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeletionSheet } from '@/components/modals/DeletionSheet';
import { usePlacedSheet } from '@/components/modals/usePlacedSheet';
import { useRequest } from '@/hooks/useRequest';
import type { Id } from '@/services/types/core';
import { VaccinesService } from '@/services/VaccinesService';
import { useAppNavigation } from '@/utils/navigation';

export interface DeleteVaccinesProps {
  isOpen: boolean;
  onCloseModal: () => void;
  data: { patientId: Id; historyId: Id };
}

/** Asks before a vaccination goes that the person has entered. */
export const DeleteVaccines = ({ isOpen, onCloseModal, data }: DeleteVaccinesProps) => {
  const { sheetRef, onChange } = usePlacedSheet(isOpen, onCloseModal);
  const { bottom } = useSafeAreaInsets();
  const navigation = useAppNavigation();
  const request = useRequest();

  const remove = async () => {
    const reply = await request(() => VaccinesService.DELETE_VACCINE(data.patientId, data.historyId), {
      unsure: 'app.unsure.deleted',
      done: { title: 'app.done.vaccineDeleted' },
    });
    if (!reply) return;
    onCloseModal();
    if (reply.success) navigation.goBack();
  };

  return (
    <DeletionSheet
      sheetRef={sheetRef}
      onChange={onChange}
      snapPoints={[bottom ? '25%' : '30%']}
      title="vaccines.doYouWantDelete"
      description="vaccines.afterConfirmationImmediately"
      button="common.button.delete"
      onKeep={onCloseModal}
      onDelete={remove}
    />
  );
};
