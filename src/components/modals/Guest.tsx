import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useAppDispatch } from '@/store';
import { resetAllStates } from '@/store/loaders/resetAllStates';
import { closeModalGuest, closeModalSearch, modalGuest, modalSearch } from '@/store/modal';
import { useAppNavigation } from '@/utils/navigation';
import { BottomSheet } from './BottomSheet';
import { Notice, SheetBody } from './Notice';
import { useFlagSheet } from './useFlagSheet';

const LOGO = 45;

const Invitation = ({ onPress }: { onPress: () => void }) => (
  <SheetBody>
    <Notice
      icon={<Icons.Vitaro width={LOGO * 3} height={LOGO} />}
      title="login.noAccountVitaro"
      description="login.youCanLoginStart"
    >
      <Typography.Default
        title="login.useServicesHospital"
        size={STYLES.SIZE.S21}
        color={STYLES.GRAY.DARK_SHADE}
        textAlign="center"
      />
    </Notice>
    <Buttons.DefaultButton title="login.signInOrRegis" onPress={onPress} />
  </SheetBody>
);

/** Asks a guest to sign in where an account is needed. */
export const Guest = () => {
  const { sheetRef, onChange } = useFlagSheet(modalGuest, closeModalGuest);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  const signIn = () => {
    dispatch(resetAllStates());
    dispatch(closeModalGuest());
    navigation.reset(ROUTER_PATH.STARTER);
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['32%']} onChange={onChange}>
      <Invitation onPress={signIn} />
    </BottomSheet>
  );
};

/** The same words without the way to the sign-in. */
export const Search = () => {
  const { sheetRef, onChange } = useFlagSheet(modalSearch, closeModalSearch);
  const dispatch = useAppDispatch();
  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['35%']} onChange={onChange}>
      <Invitation onPress={() => dispatch(closeModalSearch())} />
    </BottomSheet>
  );
};
