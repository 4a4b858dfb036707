import { Image, StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { HospitalLogos, LanguageSwitch, Logo, PictureGround } from '@/screens/shared/forms';
import { Page } from '@/screens/shared/Page';
import { useLogin } from './useLogin';

const ICON = { width: 24, height: 24 };
const LINE = STYLES.GRAY.VERY_LIGHT;

const styles = StyleSheet.create({
  content: { justifyContent: 'space-between' },
  switches: { flexDirection: 'row' },
  brand: { alignItems: 'center' },
  telemedicine: { width: 150, height: 44 },
  ways: { gap: 14 },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: LINE },
  skip: { textDecorationLine: 'underline', paddingVertical: 10, paddingHorizontal: 16, alignSelf: 'center' },
});

const Or = () => (
  <View style={styles.or}>
    <View style={styles.line} />
    <Typography.Default title="common.or" color={STYLES.GRAY.MATTERHORN} />
    <View style={styles.line} />
  </View>
);

const Login = () => {
  const screen = useLogin();
  const social = { width: '100%', borderColor: STYLES.BLACK } as const;
  return (
    <Page
      header={null}
      picture={<PictureGround style={StyleSheet.absoluteFill} />}
      top={<AndroidBackControl exit />}
      scroll={{ contentContainerStyle: styles.content }}
    >
      <View style={styles.switches}>
        {screen.isDevelopment && <ToggleSwitch.QAR width="50%" jc="flex-start" />}
        <LanguageSwitch width={screen.isDevelopment ? '50%' : '100%'} />
      </View>

      <View style={styles.brand}>
        <Logo />
        {screen.isTelemedicine && (
          <>
            <Typography.Default title="Powered by" color={STYLES.GRAY.MATTERHORN} />
            <Image
              source={require('@/assets/images/mock/qarLogo.png')}
              resizeMode="contain"
              style={styles.telemedicine}
            />
          </>
        )}
      </View>

      <View style={styles.ways}>
        <Buttons.DefaultButton
          title="login.loginPhone"
          width="100%"
          leftIcon={<Icons.PhoneOutLine {...ICON} />}
          onPress={screen.openPhone}
        />
        <Buttons.DefaultButton
          title="login.loginEmail"
          width="100%"
          leftIcon={<Icons.EmailOutLine {...ICON} />}
          onPress={screen.openEmail}
        />
        <Or />
        {screen.hasApple && (
          <Buttons.OutlineButton
            {...social}
            title="login.loginApple"
            leftIcon={<Icons.Apple {...ICON} />}
            onPress={() => screen.signInWith('apple')}
          />
        )}
        {screen.hasGoogle && (
          <Buttons.OutlineButton
            {...social}
            title="login.loginGoogle"
            leftIcon={<Icons.Google {...ICON} />}
            onPress={() => screen.signInWith('google')}
          />
        )}
        <Typography.Default title="login.skipLogin" onPress={screen.enterAsGuest} customStyle={styles.skip} />
      </View>

      <HospitalLogos />
    </Page>
  );
};

export default Login;
