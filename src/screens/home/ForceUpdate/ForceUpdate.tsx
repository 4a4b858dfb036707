import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { LANGUAGE } from '@/constants/languages';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { showAlert } from '@/platform/alert';
import { links } from '@/platform/links';
import { LanguageSwitch, PictureGround } from '@/screens/shared/forms';
import { ownVersion } from '@/utils/appVersion';
import { useParams } from '@/utils/navigation';

const { DIMENSIONS_WIDTH: WIDTH, DIMENSIONS_HEIGHT: HEIGHT } = STYLES;

const PICTURES = {
  th: require('@/assets/images/mock/forceupdate_th.png'),
  en: require('@/assets/images/mock/forceupdate_en.png'),
};

const FADE = require('@/assets/images/mock/bg_fade.png');

const PICTURE_RATIO = 900 / 1949;

const styles = StyleSheet.create({
  ground: { overflow: 'hidden' },
  picture: { position: 'absolute', top: 0, width: WIDTH, height: WIDTH / PICTURE_RATIO },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: HEIGHT * 0.7 },
  switch: { position: 'absolute', right: EDGE, left: EDGE },
  scroll: { alignSelf: 'stretch' },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingBottom: HEIGHT * 0.14 },
  news: { alignItems: 'center', gap: 10, paddingHorizontal: EDGE, backgroundColor: STYLES.WHITE.WHITE },
  // On a short window the words would lie on the picture.
  fadeAbove: { position: 'absolute', left: 0, right: 0, bottom: '100%', height: HEIGHT * 0.14, marginBottom: -1 },
});

/** The end of the way for a version that may no longer run: nothing leads on but the store. */
const ForceUpdate = () => {
  const { top } = useSafeAreaInsets();
  const { language } = useText();
  const { config } = useParams<'ForceUpdate'>();

  const redirectToStore = async () => {
    const address = ownVersion(config)?.store_uri;
    const outcome = address ? await links.open(address) : 'unavailable';
    if (outcome !== 'done') showAlert('Error', 'Unable to open the store URL');
  };

  return (
    <PictureGround style={styles.ground}>
      <Image source={PICTURES[language === LANGUAGE.TH ? 'th' : 'en']} resizeMode="contain" style={styles.picture} />
      <Image source={FADE} resizeMode="stretch" style={styles.fade} />
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <View style={styles.news}>
          <Image source={FADE} resizeMode="stretch" style={styles.fadeAbove} />
          <Icons.Vitaro width={185} height={62} />
          <Typography.Heading rank="page" title="home.forceUpdateTitle" textAlign="center" />
          <Typography.Default title="home.forceUpdateDescription" color={STYLES.GRAY.MATTERHORN} textAlign="center" />
          <Buttons.DefaultButton title="home.forceUpdateButton" width="100%" mt={12} onPress={redirectToStore} />
        </View>
      </ScrollView>
      <View style={[styles.switch, { top: top + 12 }]}>
        <LanguageSwitch />
      </View>
    </PictureGround>
  );
};

export default ForceUpdate;
