import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Intro, ResultScreen, TextLink } from '@/screens/shared/forms';
import { useHospitalSync } from './useHospitalSync';

/** Invites the person to link what a hospital of the group holds. */
const HospitalSync = () => {
  const { isToBuy, handleConnect, handleSkip } = useHospitalSync();
  return (
    <ResultScreen
      footer={
        <View>
          <Buttons.DefaultButton title="common.button.connectNow" width="100%" onPress={handleConnect} />
          <TextLink title="common.button.later" onPress={handleSkip} />
        </View>
      }
    >
      <Intro title="home.connectHealthInfo" subtitle={isToBuy ? 'app.record.toBuy' : 'app.record.toSee'} />
    </ResultScreen>
  );
};

export default HospitalSync;
