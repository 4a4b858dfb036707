import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import type { Address } from '@/services/types/profile';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { Middle } from '../Content';
import { CardAddress } from './CardAddress';

const { BLUE, GRAY, SIZE, WHITE } = STYLES;
const PICTURE = STYLES.DIMENSIONS_WIDTH * 0.34;

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 16 },
  picture: { width: PICTURE, height: PICTURE },
  dotted: { borderStyle: 'dashed' },
});

type Stack = 'myProfile' | 'myImage' | 'payment';

const useForm = (stack: Stack) => {
  const { navigate } = useAppNavigation();
  const { profile } = useAppSelector(userState).user;
  const [route, common] =
    stack === 'myImage'
      ? [ROUTER_PATH.MYHEALTH_STACK.IMAGING.FORM_ADDRESS, {}]
      : [ROUTER_PATH.MYPROFILE_STACK.FORM_ADDRESS, stack === 'payment' ? { stack } : {}];
  return {
    edit: (addressData: Address) => navigate(route, { ...common, addressData }),
    add: () =>
      navigate(
        route,
        stack === 'payment' ? { ...common, is_add_address: true, addressData: profile ?? undefined } : {},
      ),
  };
};

const DottedButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Buttons.CustomButton
    onPress={onPress}
    backgroundColor={WHITE.WHITE}
    onPressColor={WHITE.ALICE_BLUE}
    borderColor={BLUE.CERULEAN}
    customStyle={styles.dotted}
  >
    <Typography.Default title={title} size={SIZE.S21} color={BLUE.CERULEAN} />
  </Buttons.CustomButton>
);

export interface AddressSelectWidgetProps {
  data?: Address[];
  /** Whose list it is. Only the profile's own offers no choice. */
  stack: Stack;
  handleSelected?: (address: Address) => void;
  SelectAddress?: Address | null;
}

/** The person's addresses, with the ways to change one and to add another. */
export const AddressSelectWidget = ({ data = [], stack, handleSelected, SelectAddress }: AddressSelectWidgetProps) => {
  const { edit, add } = useForm(stack);
  const [showsAll, setShowsAll] = useState(stack !== 'myImage');

  if (!data.length) {
    return (
      <>
        <Middle style={styles.message}>
          <Image source={require('@/assets/images/icons/FolderAddress.png')} style={styles.picture} />
          <Typography.Default
            title="myProfile.addressForm.noAddressData"
            size={SIZE.S22}
            color={GRAY.DIM_GRAY}
            textAlign="center"
          />
        </Middle>
        <Buttons.DefaultButton title="myProfile.addressForm.addAddress" onPress={add} />
      </>
    );
  }

  const forDelivery = data.filter(({ is_delivery_address }) => is_delivery_address);
  const shown = showsAll || !forDelivery.length ? data : forDelivery;
  return (
    <>
      {shown.map((address) => (
        <CardAddress
          key={address.id}
          address={address}
          onEdit={() => edit(address)}
          onChoose={stack === 'myProfile' ? undefined : () => handleSelected?.(address)}
          isChosen={address.id === SelectAddress?.id}
        />
      ))}
      {showsAll ? (
        <DottedButton title="myProfile.addressForm.addAddress" onPress={add} />
      ) : (
        <DottedButton title="myProfile.addressForm.moreAddress" onPress={() => setShowsAll(true)} />
      )}
    </>
  );
};
