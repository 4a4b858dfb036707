import { Buttons } from '@/components/Buttons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { AFTER_CLOSE_MS } from '@/components/modals/followUp';
import { Pair, SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { useAppDispatch } from '@/store';
import { closeModalDeleteAccount, modalDeleteAccount, openModalPinDeleteAccount } from '@/store/modal';

/** Both answers are as high as the longer one needs. */
const HIGH = { flexGrow: 1 };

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
          left={<Buttons.OutlineButton title="common.button.no" onPress={close} customStyle={HIGH} />}
          right={<Buttons.DefaultButton title="myProfile.deleteAccount" onPress={goOn} customStyle={HIGH} />}
        />
      </SheetBody>
    </BottomSheet>
  );
};
