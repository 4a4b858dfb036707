import { Buttons } from '@/components/Buttons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { AFTER_CLOSE_MS } from '@/components/modals/followUp';
import { Pair, SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { useAppDispatch } from '@/store';
import { closeModalDeleteAccount, modalDeleteAccount, openModalPinDeleteAccount } from '@/store/modal';

/** Says what goes with the account, before the PIN is asked for. */
export const DeleteAccount = () => {
  const { sheetRef, onChange } = useFlagSheet(modalDeleteAccount, closeModalDeleteAccount);
  const dispatch = useAppDispatch();

  const close = () => dispatch(closeModalDeleteAccount());
  const goOn = () => {
    close();
    setTimeout(() => dispatch(openModalPinDeleteAccount()), AFTER_CLOSE_MS);
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['40%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="myProfile.headerDelete" />
        <SheetText title="myProfile.SubDelete" />
        <Pair
          left={<Buttons.OutlineButton title="common.button.no" onPress={close} />}
          right={<Buttons.DefaultButton title="myProfile.deleteAccount" onPress={goOn} />}
        />
      </SheetBody>
    </BottomSheet>
  );
};
