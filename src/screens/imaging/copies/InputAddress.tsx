import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Pair, SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { AddressPage } from '@/screens/shared/address/AddressPage';
import type { Address } from '@/services/types/profile';
import { userService } from '@/services/userService';
import { useAppDispatch } from '@/store';
import { closeModalCDRequest, modalCDRequest, openModalCDRequest } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { useCopyRequest } from './useCopyRequest';

const ConfirmRequest = ({ onConfirm }: { onConfirm: () => unknown }) => {
  const dispatch = useAppDispatch();
  const { sheetRef, onChange } = useFlagSheet(modalCDRequest, closeModalCDRequest);
  const close = () => void dispatch(closeModalCDRequest());

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['25%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="myhealth.myImage.doyouwanttosubmitaCDrequest" />
        <SheetText title="myhealth.myImage.pleaseconfirmthesubmissionofthisrequest" />
        <Pair
          left={<Buttons.OutlineButton title="common.button.cancel" onPress={close} />}
          right={<Buttons.DefaultButton title="common.button.confirm" onPress={onConfirm} />}
        />
      </SheetBody>
    </BottomSheet>
  );
};

/** Where the CD is sent. */
const InputAddress = () => {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const addresses = useLoad(userService.GET_MY_ADDRESS, []);
  useOnReturn(addresses.refresh);
  const [chosenId, setChosenId] = useState<Address['id']>();
  const requestCopy = useCopyRequest();
  // An address that has been deleted on the way is no choice any more.
  const chosen = addresses.data?.find(({ id }) => id === chosenId);

  const SubmitCDRequest = async () => {
    if (!chosen || !(await requestCopy({ type: 'cd', address_id: chosen.id }))) return;
    dispatch(closeModalCDRequest());
    navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.MY_ADDRESS);
  };

  return (
    <>
      <AddressPage
        stack="myImage"
        addresses={addresses}
        SelectAddress={chosen}
        handleSelected={({ id }) => setChosenId(id === chosen?.id ? undefined : id)}
        onSend={() => dispatch(openModalCDRequest())}
      />
      <ConfirmRequest onConfirm={SubmitCDRequest} />
    </>
  );
};

export default InputAddress;
