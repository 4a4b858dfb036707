import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { ROUTER_PATH } from '@/constants/routerPath';
import { Intro, ResultScreen, TextLink } from '@/screens/shared/forms';
import { useAppDispatch } from '@/store';
import { openModalContact } from '@/store/modal';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { skipLink } from './skipLink';

/** Tells that a hospital has no phone number by which the person could prove the record. */
const ConnectError = () => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { fromBooking, ...identity } = useParams<'ConnectError'>();

  const chooseForBooking = () => navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.STEP_2);

  const handleSkip = () => {
    if (fromBooking) chooseForBooking();
    else dispatch(skipLink(navigation, identity));
  };

  return (
    <ResultScreen
      footer={
        <View>
          <Buttons.DefaultButton
            title="common.button.connectMoreHospitalAnther"
            width="100%"
            onPress={fromBooking ? chooseForBooking : navigation.goBack}
          />
          <TextLink title="login.skipConnection" onPress={handleSkip} />
        </View>
      }
    >
      <Intro Icon={Icons.Cancel} size={0.33} title="home.plsContactHospital" subtitle="app.record.noMobile" />
      <TextLink title="myProfile.serviceSavedFail" onPress={() => dispatch(openModalContact())} />
    </ResultScreen>
  );
};

export default ConnectError;
