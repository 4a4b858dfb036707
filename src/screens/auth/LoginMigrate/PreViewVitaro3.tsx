import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ImageBackground } from '@/components/base/ImageBackground';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { LANGUAGE } from '@/constants/languages';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';

const { DIMENSIONS_HEIGHT: HEIGHT } = STYLES;
const TILE = 64;

const PICTURES = {
  th: require('@/assets/images/mock/forceupdate_th.png'),
  en: require('@/assets/images/mock/forceupdate_en.png'),
};

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: EDGE,
    paddingBottom: 20,
    borderBottomLeftRadius: 25,
    borderBottomRightRadius: 25,
    overflow: 'hidden',
  },
  fade: { position: 'absolute', bottom: 0, left: 0, right: 0, width: '100%', height: HEIGHT * 0.2 },
  switch: { alignSelf: 'flex-end', width: '80%' },
  welcome: { flexDirection: 'row', alignItems: 'center', gap: 16, marginTop: 8 },
  tile: { ...STYLES.SHADOW_ICON },
  logo: { width: TILE - 12, height: TILE - 12, borderRadius: 12 },
  texts: { flex: 1 },
  // The picture keeps its shape, so that its round corners are its own.
  news: { flex: 1, alignItems: 'center', paddingTop: EDGE },
  frame: { height: '100%', aspectRatio: 900 / 1949, borderRadius: 20, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});

const FADE = <Image source={require('@/assets/images/mock/bg_fade.png')} resizeMode="stretch" style={styles.fade} />;

interface PreViewProps {
  isMigrated: boolean;
  chooseLanguage: (isEnglish: boolean) => void;
  handlePathVt2: () => void;
  goToLogin: () => void;
}

/** Welcomes whoever comes from the previous app, and shows the new one. */
export const PreViewVitaro3 = ({ isMigrated, chooseLanguage, handlePathVt2, goToLogin }: PreViewProps) => {
  const { top } = useSafeAreaInsets();
  const { language } = useText();
  return (
    <Page
      isList
      picture={FADE}
      header={
        <ImageBackground
          source={require('@/assets/images/mock/BgDefault.png')}
          resizeMode="cover"
          style={[styles.header, { paddingTop: top + 12 }]}
        >
          <View style={styles.switch}>
            <ToggleSwitch.Default isToggle={language === LANGUAGE.EN} setIsToggle={chooseLanguage} />
          </View>
          <View style={styles.welcome}>
            <Icons.Round
              roundWidth={TILE}
              roundHeight={TILE}
              roundRadius={16}
              bgRoundColor={STYLES.WHITE.WHITE}
              borderRoundColor={STYLES.WHITE.WHITE}
              customRoundStyle={styles.tile}
            >
              <Image source={require('@/assets/images/app/icon.png')} style={styles.logo} />
            </Icons.Round>
            <View style={styles.texts}>
              <Typography.Heading title="common.welcomeVt2" />
              <Typography.Default title="common.descriptionVt2" color={STYLES.GRAY.MATTERHORN} />
            </View>
          </View>
        </ImageBackground>
      }
      footer={
        <Buttons.DefaultButton
          title={isMigrated ? 'common.welcomeVt3' : 'common.loginVt3'}
          width="100%"
          onPress={isMigrated ? handlePathVt2 : goToLogin}
        />
      }
    >
      <View style={styles.news}>
        <View style={styles.frame}>
          <Image
            source={PICTURES[language === LANGUAGE.TH ? 'th' : 'en']}
            resizeMode="contain"
            style={styles.picture}
          />
        </View>
      </View>
    </Page>
  );
};
