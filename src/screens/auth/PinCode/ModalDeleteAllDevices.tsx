import { Buttons } from '@/components/Buttons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Pair, SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { useRequest } from '@/hooks/useRequest';
import { LoginService } from '@/services/LoginService';
import { useAppDispatch } from '@/store';
import { closeModalLogoutAllDevices, modelLogoutAllDevices } from '@/store/modal';

/** Offers to end the person's sessions on other devices. */
export const ModalDeleteAllDevices = ({ onDone }: { onDone: () => void }) => {
  const { sheetRef, onChange } = useFlagSheet(modelLogoutAllDevices, closeModalLogoutAllDevices);
  const dispatch = useAppDispatch();
  const request = useRequest();

  const leave = () => {
    dispatch(closeModalLogoutAllDevices());
    onDone();
  };

  const handleLogout = async () => {
    // After a failure the sheet stays: the person tries again, or goes on without.
    const reply = await request(() => LoginService.POST_LOGOUT_OTHER_TOKEN(), {
      title: 'app.signIn.othersStay',
      unsure: 'app.unsure.othersOut',
    });
    if (reply?.success) leave();
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['50%']} onChange={onChange} alignItems="flex-start">
      <SheetBody>
        <SheetTitle title="login.wantLogout" />
        <SheetText title="login.wantLogoutDescription" />
        <Pair
          left={<Buttons.OutlineButton title="common.button.want" onPress={leave} />}
          right={<Buttons.DefaultButton title="common.button.dontWant" onPress={handleLogout} />}
        />
      </SheetBody>
    </BottomSheet>
  );
};
