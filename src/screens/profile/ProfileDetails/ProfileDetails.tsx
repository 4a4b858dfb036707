import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Images } from '@/components/Images';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { hasProvenRecord } from '@/screens/shared/hospitals/hasProvenRecord';
import { Modal } from '@/screens/shared/modals';
import { Page } from '@/screens/shared/Page';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSyncHospital } from '@/store/hospitalLink';
import { modalDeleteAccount, openModalDeleteAccount } from '@/store/modal';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { DetailsPatientsHN } from './DetailsPatientsHN';
import { DetailsProfile } from './DetailsProfile';

const PICTURE = 116;

const styles = StyleSheet.create({
  picture: { alignSelf: 'center' },
});

const ProfileDetails = () => {
  const { profile, patients } = useAppSelector(userState).user;
  const isDeleting = useAppSelector(modalDeleteAccount);
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  const connectHospital = () => {
    dispatch(setSyncHospital(true));
    navigate(ROUTER_PATH.AUTH_STACK.CHOOSE_HOSPITAL, {
      valueCidPass: profile?.cid,
      valueEmailPhone: profile?.mobile_no,
      valueDob: profile?.birth_date,
      refresh: true,
    });
  };

  return (
    <>
      <Page isImage title="myProfile.myInfomation" ground={STYLES.WHITE.GHOST} gap={28}>
        <View style={styles.picture}>
          <Images.UploadProfile isUpload width={PICTURE} height={PICTURE} />
        </View>
        <DetailsProfile profile={profile ?? {}} isProven={hasProvenRecord(patients)} />
        {!!patients && <DetailsPatientsHN patients={patients} onConnect={connectHospital} />}
        <Buttons.DefaultButton
          title="myProfile.deleteAccount"
          backgroundColor={STYLES.WHITE.WHITE}
          borderColor={STYLES.RED.DELETE}
          onPressColor={STYLES.RED.ROSE_WHITE}
          disabled={isDeleting}
          onPress={() => dispatch(openModalDeleteAccount())}
        />
      </Page>
      <Modal.PinDeleteAccount />
      <Modal.ReasonDeleteAccount />
    </>
  );
};

export default ProfileDetails;
