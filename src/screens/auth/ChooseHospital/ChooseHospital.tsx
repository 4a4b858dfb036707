import { View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { FormScreen, Intro, TextLink } from '@/screens/shared/forms';
import { HospitalTabs } from '@/screens/shared/hospitals/HospitalTabs';
import { useChooseHospital } from './useChooseHospital';

/** Offers the hospitals that know the person. */
const ChooseHospital = () => {
  const screen = useChooseHospital();
  const { accounts, selected } = screen;
  return (
    <FormScreen
      isBack={screen.canGoBack}
      titleContainerStyle={{ flex: 14 }}
      title={
        <Typography.Default
          title="login.selectHospitalToConnect"
          size={STYLES.SIZE.S24}
          fontFamily={STYLES.FAMILY.BOLD}
          color={STYLES.BLUE.CERULEAN}
          textAlign="center"
        />
      }
      detail={
        <Typography.Default
          title="login.selectHospitalToConnectSub"
          color={STYLES.GRAY.MATTERHORN}
          textAlign="center"
        />
      }
      footer={
        <View>
          <Buttons.DefaultButton
            title="common.button.confirm"
            width="100%"
            onPress={screen.handleNavigation}
            disabled={!selected}
          />
          <TextLink title="login.skipConnection" onPress={screen.handlePathSkip} />
        </View>
      }
    >
      {screen.fromSearchData && <AndroidBackControl exit />}
      {screen.hasFailed && (
        <View style={{ paddingTop: 32 }}>
          <Intro title="common.error.exception" />
          <Buttons.OutlineButton title="login.searchAgain" width="100%" onPress={screen.retry} />
        </View>
      )}
      {!!accounts && <HospitalTabs accounts={accounts} selected={selected} onSelect={screen.select} />}
    </FormScreen>
  );
};

export default ChooseHospital;
