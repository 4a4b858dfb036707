import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Intro, ResultScreen, TextLink } from '@/screens/shared/forms';
import { textOf } from '@/utils/textOf';
import { useConnectHospital } from './useConnectHospital';

const { DIMENSIONS_HEIGHT, DIMENSIONS_WIDTH, FAMILY, SIZE } = STYLES;

/** Tells that a hospital record is linked. */
const ConnectHospital = () => {
  const { language } = useText();
  const { hospital, connectAnother, goHome } = useConnectHospital();
  return (
    <ResultScreen
      footer={
        <View>
          <Buttons.DefaultButton
            title="common.button.connectMoreHospitalAnther"
            width="100%"
            onPress={connectAnother}
          />
          <TextLink title="common.backHome" onPress={goHome} />
        </View>
      }
    >
      <Intro title="login.connectionSuccessful" subtitle="login.hospitalIs">
        <Images.Default
          src={hospital?.image_uri}
          srcError={require('@/assets/images/icons/hospitalFamily.png')}
          resizeMode="contain"
          width={DIMENSIONS_WIDTH * 0.3}
          height={DIMENSIONS_HEIGHT * 0.2}
        />
        <Typography.Default
          title={textOf(hospital, 'name', language)}
          size={SIZE.S22}
          fontFamily={FAMILY.BOLD}
          textAlign="center"
        />
      </Intro>
    </ResultScreen>
  );
};

export default ConnectHospital;
