import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { cutLine } from '@/components/Cards/cutLine';
import { Carousel } from '@/components/Carousel';
import { Images, Pagination } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Place } from '@/screens/shared/Section';
import type { Article } from '@/services/types/home';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';

const { DIMENSIONS_WIDTH: WIDTH, FAMILY, GRAY, SIZE } = STYLES;
const PICTURE = 200;
const TITLE = cutLine(SIZE.S22) * 2;
const HEIGHT = PICTURE + 8 + TITLE;
const GAP = 8;

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 10 },
  slide: { flex: 1, gap: 8, marginHorizontal: GAP / 2 },
  picture: { borderRadius: 8, backgroundColor: GRAY.GRAY95 },
});

export const HighlightsPlace = () => (
  <View style={styles.box}>
    <Place width={WIDTH - 2 * EDGE} height={HEIGHT} />
    <Pagination index={1} currentIndex={0} />
  </View>
);

/** The articles that the hospital puts first, one at a time. */
export const Highlights = ({ articles }: { articles: Article[] }) => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  const [position, setPosition] = useState(0);
  return (
    <View style={styles.box}>
      <Carousel
        data={articles}
        slideWidth={WIDTH - 2 * EDGE + GAP}
        height={HEIGHT}
        onMove={setPosition}
        renderItem={(article) => (
          <Press
            onPress={() => navigate(ROUTER_PATH.HOME_STACK.HEALTH_ARTICLE.DETAILS, { id: article.id })}
            style={styles.slide}
          >
            <Images.Default src={article.cover_image_thumbnail_uri} height={PICTURE} customStyle={styles.picture} />
            <Typography.Default
              title={textOf(article, 'title', language) || '-'}
              numberOfLines={2}
              size={SIZE.S22}
              fontFamily={FAMILY.BOLD}
              color={GRAY.DARK_SHADE}
            />
          </Press>
        )}
      />
      <Pagination index={articles.length} currentIndex={position} />
    </View>
  );
};
