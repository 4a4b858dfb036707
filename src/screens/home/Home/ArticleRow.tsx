import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Place } from '@/screens/shared/Section';
import type { Article } from '@/services/types/home';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;
const PICTURE = { width: 130, height: 100 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: EDGE, paddingVertical: 8 },
  picture: { borderRadius: 10, backgroundColor: GRAY.GRAY95 },
  texts: { flex: 1, gap: 6 },
  link: { textDecorationLine: 'underline' },
});

export const ArticlePlace = () => (
  <View style={styles.row}>
    <Place {...PICTURE} />
    <View style={styles.texts}>
      <Place width="100%" height={SIZE.S22} />
      <Place width="60%" height={SIZE.S22} />
    </View>
  </View>
);

export const ArticleRow = memo(function ArticleRow({ article }: { article: Article }) {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  return (
    <Press
      style={styles.row}
      onPress={() => navigate(ROUTER_PATH.HOME_STACK.HEALTH_ARTICLE.DETAILS, { id: article.id })}
    >
      <Images.Default src={article.cover_image_thumbnail_uri} {...PICTURE} customStyle={styles.picture} />
      <View style={styles.texts}>
        <Typography.Default
          title={textOf(article, 'title', language) || '-'}
          numberOfLines={2}
          size={SIZE.S21}
          fontFamily={FAMILY.BOLD}
          color={GRAY.DARK_SHADE}
        />
        <Typography.Default title="home.readMore" size={SIZE.S20} color={BLUE.CERULEAN} customStyle={styles.link} />
      </View>
    </Press>
  );
});
