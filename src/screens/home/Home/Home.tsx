import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { Image } from 'expo-image';
import { useContext, useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Press } from '@/components/base/Press';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { SwiperImage } from '@/components/Images/SwiperImage';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { Modal } from '@/screens/shared/modals';
import { SectionTitle } from '@/screens/shared/Section';
import { useAppNavigation } from '@/utils/navigation';
import { ArticlePlace, ArticleRow } from './ArticleRow';
import { HomeHeader } from './HomeHeader';
import { OpenBusiness } from './OpenBusiness';
import { Packages } from './Packages';
import { QarEntrance } from './QarEntrance';
import { useHome } from './useHome';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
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
  const tabBar = useContext(BottomTabBarHeightContext) ?? 0;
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
          marginHorizontal={20}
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
    <View style={styles.page}>
      <AndroidBackControl exit />
      <FlatList
        data={articles.items}
        renderItem={({ item }) => <ArticleRow article={item} />}
        initialNumToRender={2}
        ListHeaderComponent={above}
        ListEmptyComponent={hasArticles ? <ArticlePlace /> : null}
        contentContainerStyle={{ paddingBottom: tabBar + 24 }}
        refreshControl={<PullToRefresh refreshing={home.refreshing} onRefresh={home.refresh} />}
      />
      <QarEntrance visible={home.entranceVisible} onClose={home.closeEntrance} />
      {!!home.survey && <Modal.Csat userSurvey={home.survey} isOpen={home.surveyOpen} onClose={home.closeSurvey} />}
    </View>
  );
};

export default Home;
