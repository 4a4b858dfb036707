import { Buttons } from '@/components/Buttons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { AFTER_CLOSE_MS } from '@/components/modals/followUp';
import { Notice, Pair, SheetBody } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { storage } from '@/platform/storage';
import { createKeychainStorage, ENTRY } from '@/services/createKeychainStorage';
import { useAppDispatch } from '@/store';
import { closeModalLogout, modalLogout } from '@/store/modal';
import { Event } from '@/utils/Event';
import { settings } from '@/utils/settings';

/** Whoever has no birth date on record has a session, but is not remembered by "user_uuid". */
const isSignedIn = async (): Promise<boolean> => {
  try {
    return (
      !!settings.api_token ||
      !!(await storage.getItem('user_uuid')) ||
      !!(await createKeychainStorage().getItem(ENTRY.SESSION))
    );
  } catch {
    return false;
  }
};

export const Logout = () => {
  const { sheetRef, onChange } = useFlagSheet(modalLogout, closeModalLogout);
  const dispatch = useAppDispatch();

  const confirm = async () => {
    if (!(await isSignedIn())) return;
    sheetRef.current?.close();
    setTimeout(() => Event.emit('FORCE_LOGOUT'), AFTER_CLOSE_MS);
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['25%']} onChange={onChange}>
      <SheetBody>
        <Notice title="login.userLogout" description="login.descriptUserLogout" />
        <Pair
          left={<Buttons.OutlineButton title="common.button.cancel" onPress={() => dispatch(closeModalLogout())} />}
          right={<Buttons.DefaultButton title="myProfile.logout" onPress={confirm} />}
        />
      </SheetBody>
    </BottomSheet>
  );
};
