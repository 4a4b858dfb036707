import { View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { AskUs, FormScreen, Intro, TextLink } from '@/screens/shared/forms';
import { HospitalTabs } from '@/screens/shared/hospitals/HospitalTabs';
import { useChooseHospital } from './useChooseHospital';

/** Offers the hospitals that know the person. */
const ChooseHospital = () => {
  const screen = useChooseHospital();
  const { accounts, selected } = screen;
  return (
    <FormScreen
      isBack={screen.canGoBack}
      title="login.selectHospitalToConnect"
      detail="login.selectHospitalToConnectSub"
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
      {screen.isAtEnd && (
        <View style={{ paddingTop: 12 }}>
          <Typography.Default title="app.record.bookFirst" textAlign="center" />
          <AskUs onPress={screen.contactUs} />
        </View>
      )}
    </FormScreen>
  );
};

export default ChooseHospital;
