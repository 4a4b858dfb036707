import { Image } from 'expo-image';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Press } from '@/components/base/Press';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { SwiperImage } from '@/components/Images/SwiperImage';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE } from '@/constants/styles';
import { ContentList } from '@/screens/shared/Content';
import { Modal } from '@/screens/shared/modals';
import { Page } from '@/screens/shared/Page';
import { SectionTitle } from '@/screens/shared/Section';
import { useAppNavigation } from '@/utils/navigation';
import { ArticlePlace, ArticleRow } from './ArticleRow';
import { HomeHeader } from './HomeHeader';
import { OpenBusiness } from './OpenBusiness';
import { Packages } from './Packages';
import { QarEntrance } from './QarEntrance';
import { useHome } from './useHome';

const styles = StyleSheet.create({
  // The pictures at the top reach the edges.
  content: { paddingTop: 0, paddingHorizontal: 0 },
  sections: { gap: 16, paddingBottom: 4 },
  promotion: { width: '100%', height: 250 },
});

const Telemedicine = ({ onPress }: { onPress: () => void }) => (
  <Press onPress={onPress} aria-label="Ombrix">
    <Image source={require('@/assets/images/mock/qarPromotion.png')} contentFit="cover" style={styles.promotion} />
  </Press>
);

const Home = () => {
  const home = useHome();
  const { packages, articles, banners, isGuest, openTelemedicine } = home;
  const { navigate } = useAppNavigation();
  const hasArticles = articles.isLoading || !!articles.items?.length;

  const above = useMemo(
    () => (
      <View style={styles.sections}>
        <HomeHeader />
        <OpenBusiness />
        <Packages items={packages.items} isLoading={packages.isLoading} isGuest={isGuest} />
        {openTelemedicine && <Telemedicine onPress={openTelemedicine} />}
        <SwiperImage
          data={banners.items}
          lengthData={banners.items.length}
          isGuest={isGuest}
          marginHorizontal={EDGE}
          autoPlay
        />
        {(hasArticles || !isGuest) && (
          <SectionTitle
            title="home.healthArticles"
            isAlone={!hasArticles}
            onMore={isGuest ? undefined : () => navigate(ROUTER_PATH.HOME_STACK.HEALTH_ARTICLE.HOME)}
          />
        )}
      </View>
    ),
    [packages.items, packages.isLoading, banners.items, hasArticles, isGuest, openTelemedicine, navigate],
  );

  return (
    <Page isList header={null}>
      <AndroidBackControl exit />
      <ContentList
        data={articles.items}
        renderItem={({ item }) => <ArticleRow article={item} />}
        initialNumToRender={2}
        ListHeaderComponent={above}
        ListEmptyComponent={hasArticles ? <ArticlePlace /> : null}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh refreshing={home.refreshing} onRefresh={home.refresh} />}
      />
      <QarEntrance visible={home.entranceVisible} onClose={home.closeEntrance} />
      {!!home.survey && <Modal.Csat userSurvey={home.survey} isOpen={home.surveyOpen} onClose={home.closeSurvey} />}
    </Page>
  );
};

export default Home;
