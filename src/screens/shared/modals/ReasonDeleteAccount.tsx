import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SheetBody, SheetTitle } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { closeModalReasonDeleteAccount, modalReasonDeleteAccount } from '@/store/modal';
import { ReasonChoice } from '../ReasonChoice';
import { useDeleteAccount } from './useDeleteAccount';

export const deleteAccountReasons = [
  { id: 1, title: 'myProfile.notUsedAnymore' },
  { id: 2, title: 'myProfile.difficultUse' },
  { id: 3, title: 'myProfile.concernedInformation' },
  { id: 4, title: 'myProfile.others' },
] as const;

type Reason = (typeof deleteAccountReasons)[number];

/** The one reason that the person words. */
const OTHER = 4;

export const ReasonDeleteAccount = () => {
  const { sheetRef, onChange } = useFlagSheet(modalReasonDeleteAccount, closeModalReasonDeleteAccount);
  const deleteAccount = useDeleteAccount();
  const [chosen, setChosen] = useState<Reason>();
  const [text, setText] = useState('');
  const isOther = chosen?.id === OTHER;

  const confirm = () => {
    if (!chosen) return;
    sheetRef.current?.close();
    void deleteAccount(isOther ? text : chosen.title);
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['60%', '80%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="myProfile.reasonDeleteUser" />
        <ReasonChoice
          reasons={deleteAccountReasons}
          titleOf={({ title }) => title}
          isOther={({ id }) => id === OTHER}
          chosen={chosen}
          onChoose={setChosen}
          text={text}
          onText={setText}
        />
        <Buttons.DefaultButton
          title="myProfile.deleteAccount"
          disabled={!chosen || (isOther && !text)}
          onPress={confirm}
        />
      </SheetBody>
    </BottomSheet>
  );
};
