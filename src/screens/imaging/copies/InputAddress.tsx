import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Pair, SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { useFlagSheet } from '@/components/modals/useFlagSheet';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { AddressSelectWidget } from '@/screens/shared/address/AddressSelectWidget';
import type { Address } from '@/services/types/profile';
import { userService } from '@/services/userService';
import { useAppDispatch } from '@/store';
import { closeModalCDRequest, modalCDRequest, openModalCDRequest } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { useCopyRequest } from './useCopyRequest';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.GHOST },
  middle: { flex: 1, justifyContent: 'center' },
});

const ConfirmRequest = ({ onConfirm }: { onConfirm: () => unknown }) => {
  const dispatch = useAppDispatch();
  const { sheetRef, onChange } = useFlagSheet(modalCDRequest, closeModalCDRequest);
  const close = () => void dispatch(closeModalCDRequest());

  // Who leaves while the question stands must not meet it again at the next request.
  useEffect(() => () => void dispatch(closeModalCDRequest()), [dispatch]);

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
  const { data: addresses, hasFailed, reload, refresh } = useLoad(userService.GET_MY_ADDRESS, []);
  useOnReturn(refresh);
  const [chosenId, setChosenId] = useState<Address['id']>();
  const requestCopy = useCopyRequest();
  // An address that has been deleted on the way is no choice any more.
  const chosen = addresses?.find(({ id }) => id === chosenId);

  const SubmitCDRequest = async () => {
    if (!chosen || !(await requestCopy({ type: 'cd', address_id: chosen.id }))) return;
    dispatch(closeModalCDRequest());
    navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.MY_ADDRESS);
  };

  return (
    <View style={styles.ground}>
      <Header.Default isBack title="myProfile.addressForm.myAddress" />
      {addresses ? (
        <AddressSelectWidget
          stack="myImage"
          data={addresses}
          SelectAddress={chosen}
          handleSelected={({ id }) => setChosenId(id === chosen?.id ? undefined : id)}
        />
      ) : (
        <View style={styles.middle}>
          {hasFailed ? (
            <LoadFailed onRetry={reload} />
          ) : (
            <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
          )}
        </View>
      )}
      {!!addresses?.length && (
        <BottomBar>
          <Buttons.DefaultButton
            title="myhealth.myImage.sentRequest"
            disabled={!chosen}
            onPress={() => dispatch(openModalCDRequest())}
          />
        </BottomBar>
      )}
      <ConfirmRequest onConfirm={SubmitCDRequest} />
    </View>
  );
};

export default InputAddress;
