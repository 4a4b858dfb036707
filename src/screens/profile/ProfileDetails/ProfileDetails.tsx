import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { Images } from '@/components/Images';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { hasProvenRecord } from '@/screens/shared/hospitals/hasProvenRecord';
import { Modal } from '@/screens/shared/modals';
import { useAppDispatch, useAppSelector } from '@/store';
import { setSyncHospital } from '@/store/hospitalLink';
import { modalDeleteAccount, openModalDeleteAccount } from '@/store/modal';
import { userState } from '@/store/user';
import { useAppNavigation } from '@/utils/navigation';
import { DetailsPatientsHN } from './DetailsPatientsHN';
import { DetailsProfile } from './DetailsProfile';

const PICTURE = 116;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.GHOST },
  content: { paddingHorizontal: 20, paddingTop: 20, gap: 28 },
  picture: { alignSelf: 'center' },
});

const ProfileDetails = () => {
  const { profile, patients } = useAppSelector(userState).user;
  const isDeleting = useAppSelector(modalDeleteAccount);
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();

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
    <View style={styles.page}>
      <Header.Default isBack isImage title="myProfile.myInfomation" />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 32 }]}>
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
      </ScrollView>
      <Modal.PinDeleteAccount />
      <Modal.ReasonDeleteAccount />
    </View>
  );
};

export default ProfileDetails;
