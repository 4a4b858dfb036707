import { StyleSheet, View } from 'react-native';
import { HeartButton } from '@/components/Buttons/HeartButton';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { RoundLogo } from '@/components/Images/RoundLogo';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Html } from '@/platform/html';
import { Page } from '@/screens/shared/Page';
import type { Article } from '@/services/types/home';
import { dateInDigits } from '@/utils/date';
import { htmlParagraph } from '@/utils/htmlModels';
import { textOf } from '@/utils/textOf';
import { useHealthArticleDetails } from './useHealthArticleDetails';

const { DIMENSIONS_WIDTH: WIDTH, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  article: { padding: 0, gap: 0 },
  picture: { backgroundColor: GRAY.GRAY95 },
  heart: { position: 'absolute', right: 20, top: 200 - 22 },
  text: { paddingHorizontal: EDGE, paddingTop: 32, gap: 16 },
  publisher: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  // Paragraphs bring their own room.
  body: { marginTop: -24 },
});

const Publisher = ({ account }: Pick<Article, 'account'>) => {
  const { language } = useText();
  const logo = textOf(account, 'image_uri', language);
  return (
    <View style={styles.publisher}>
      {!!logo && <RoundLogo src={logo} />}
      <View style={styles.name}>
        <Typography.Default title="healthArticles.publishedBy" color={GRAY.DIM_GRAY} />
        <Typography.Default
          title={textOf(account, 'name', language) || '-'}
          size={SIZE.S20}
          fontFamily={FAMILY.BOLD}
          color={GRAY.DARK_SHADE}
        />
      </View>
    </View>
  );
};

const Text = ({ article }: { article: Article }) => {
  const { t, language } = useText();
  const published = dateInDigits(article.website_created_at, language);
  return (
    <View style={styles.text}>
      <Typography.Heading rank="page" title={textOf(article, 'title', language) || '-'} />
      <Typography.Default title={`${t('healthArticles.publishedOn')} ${published}`} color={GRAY.DIM_GRAY} />
      <Publisher account={article.account} />
      <View style={styles.body}>
        <Html html={htmlParagraph(textOf(article, 'content', language))} contentWidth={WIDTH - 2 * EDGE} />
      </View>
    </View>
  );
};

const HealthArticleDetails = () => {
  const { article, hasFailed, reload, handlePressFavorite } = useHealthArticleDetails();
  return (
    <Page
      title="healthArticles.healthArticleDetails"
      of={{ hasFailed, reload, isWaiting: article === undefined }}
      instead={article === null && <Cards.NotFound textLine1="app.gone.article" />}
      scroll={{ contentContainerStyle: !!article && styles.article }}
    >
      {!!article && (
        <>
          <Images.Default src={article.cover_image_medium_uri} height={200} customStyle={styles.picture} />
          <Text article={article} />
          <View style={styles.heart}>
            <HeartButton isLiked={!!article.me?.like_at} onPress={handlePressFavorite} />
          </View>
        </>
      )}
    </Page>
  );
};

export default HealthArticleDetails;
