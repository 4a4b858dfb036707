import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { closeModalDisConnectAccount, modalDisConnectAccount } from '@/store/modal';
import { BottomSheet } from './BottomSheet';
import { Notice, SheetBody } from './Notice';
import { useFlagSheet } from './useFlagSheet';

const ICON = STYLES.DIMENSIONS_WIDTH * 0.15;

/** The only way left to sign in can't be taken away. */
export const DisconnectAccount = () => {
  const { sheetRef, onChange } = useFlagSheet(modalDisConnectAccount, closeModalDisConnectAccount);
  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['32%']} onChange={onChange}>
      <SheetBody>
        <Notice
          icon={<Icons.Error width={ICON} height={ICON} />}
          title="myProfile.modal.cantDisConnect"
          titleStyle={{ color: STYLES.RED.ORANGE }}
          description="myProfile.modal.cantDisConnectDes"
        />
        <Buttons.DefaultButton title="common.button.disconnectConfirm" onPress={() => sheetRef.current?.close()} />
      </SheetBody>
    </BottomSheet>
  );
};
