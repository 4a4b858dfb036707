import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { HospitalLogos } from '@/screens/shared/forms';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';

const { QAR, GRAY, WHITE, FAMILY } = STYLES;
const INVITATION = ['เข้าถึงทุกบริการสุขภาพในทุกแอป', 'เพียงการเชื่อมต่อครั้งเดียวด้วย QAR ID'];

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'space-between' },
  invitation: { alignItems: 'center', gap: 4 },
  logo: { width: 206, height: 60, marginBottom: 12 },
  picture: { width: 300, height: 300 },
  actions: { alignSelf: 'stretch', gap: 8 },
  band: { minHeight: 64, justifyContent: 'center', borderRadius: 12, backgroundColor: '#FF89891A' },
  link: { textDecorationLine: 'underline', padding: 10 },
});

/** Invites to the telemedicine service's own sign-in. It speaks Thai alone, as the service does. */
const Login_QAR = () => {
  const navigation = useAppNavigation();
  return (
    <Page header={null} gap={24} scroll={{ contentContainerStyle: styles.content }}>
      <View style={styles.invitation}>
        <Image source={require('@/assets/images/mock/qarLogo.png')} resizeMode="contain" style={styles.logo} />
        {INVITATION.map((line) => (
          <Typography.Default
            key={line}
            title={line}
            fontFamily={FAMILY.BOLD}
            color={GRAY.DIM_GRAY}
            textAlign="center"
          />
        ))}
      </View>
      <View>
        <View style={styles.picture}>
          <Image source={require('@/assets/images/mock/package1.png')} style={styles.picture} />
          <LinearGradient colors={['#FFFFFF00', '#FFFFFF']} locations={[0.5, 1]} style={StyleSheet.absoluteFill} />
        </View>
        <HospitalLogos />
      </View>
      <View style={styles.actions}>
        <View style={styles.band}>
          <Buttons.DefaultButton
            title="เชื่อมต่อ"
            width="100%"
            height={48}
            backgroundColor={QAR.YELLOW}
            borderColor={QAR.YELLOW}
            customStyle={{ opacity: 0.8 }}
            customStyleText={{ color: WHITE.WHITE, fontFamily: FAMILY.MEDIUM }}
            onPress={() => navigation.navigate(ROUTER_PATH.AUTH_STACK.LOGIN, { qar: true })}
          />
        </View>
        <Typography.Default
          title="กลับสู่  Vitaro"
          color={QAR.YELLOW}
          textAlign="center"
          customStyle={styles.link}
          onPress={navigation.goBack}
        />
      </View>
    </Page>
  );
};

export default Login_QAR;
