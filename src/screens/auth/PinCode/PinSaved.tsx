import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { ModalDeleteAllDevices } from './ModalDeleteAllDevices';
import { usePathToMain } from './usePathToMain';

/** Tells that the new PIN counts, and leads into the app. */
export const PinSaved = () => {
  const { handlePathToMain, openMain } = usePathToMain();
  return (
    <ResultScreen footer={<Buttons.DefaultButton title="common.button.confirm" onPress={handlePathToMain} />}>
      <AndroidBackControl exit />
      <Intro Icon={Icons.Success} size={1 / 3} title="login.titleSuccess" subtitle="login.subtitleSuccess" />
      <ModalDeleteAllDevices onDone={openMain} />
    </ResultScreen>
  );
};
