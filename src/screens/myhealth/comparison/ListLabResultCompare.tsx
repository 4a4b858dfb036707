import { Image, StyleSheet } from 'react-native';
import { Icons } from '@/components/icons';
import { ROUTER_PATH } from '@/constants/routerPath';
import { Page } from '@/screens/shared/Page';
import { useOpenWith, WideButton } from '@/screens/shared/records';
import { useOwnCheckups } from '@/screens/shared/records/useOwnCheckups';
import { MyHealthService } from '@/services/MyHealthService';
import { useAppNavigation } from '@/utils/navigation';

const { MYHEALTH_RESULTS } = ROUTER_PATH.MYHEALTH_STACK;

const styles = StyleSheet.create({
  icon: { width: 26, height: 26 },
});

/** What of the user's check-ups can be laid side by side. */
const ListLabResultCompare = () => {
  const { navigate } = useAppNavigation();
  const ownOf = useOwnCheckups();
  const openVitals = useOpenWith(MyHealthService.PATIENTS_ME_CHECK_UPS, [{ with_vital: true }], (data) =>
    navigate(MYHEALTH_RESULTS.RESULTS_VITAL_SIGN, { dataList: ownOf(data) }),
  );
  const openLabs = useOpenWith(MyHealthService.PATIENTS_ME_CHECK_UPS, [{ with_labs: true }], (data) =>
    navigate(MYHEALTH_RESULTS.LAB_LIST_MENU, { dataList: ownOf(data) }),
  );
  return (
    <Page title="myhealth.compareLabResult">
      <WideButton
        icon={<Icons.HeartBeat width={26} height={26} />}
        title="myhealth.labCompare.menu.vitalSigns"
        onPress={openVitals}
      />
      <WideButton
        icon={<Image source={require('@/assets/images/icons/testTube-green.png')} style={styles.icon} />}
        title="myhealth.labCompare.menu.labResults"
        onPress={openLabs}
      />
    </Page>
  );
};

export default ListLabResultCompare;
