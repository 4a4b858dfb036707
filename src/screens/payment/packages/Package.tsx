import { useState } from 'react';
import { ActivityIndicator, SectionList, StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Carousel } from '@/components/Carousel';
import { Images, Pagination } from '@/components/Images';
import { LoadFailed, MoreFailed } from '@/components/LoadFailed';
import { TabBar } from '@/components/Tabs/TabBar';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useContentStyle } from '@/screens/shared/Content';
import { HospitalHeader } from '@/screens/shared/hospitals/HospitalHeader';
import { useHospitalSearch } from '@/screens/shared/hospitals/useHospitalSearch';
import { Page } from '@/screens/shared/Page';
import { SearchField } from '@/screens/shared/SearchField';
import { Place } from '@/screens/shared/Section';
import type { Package as Offer } from '@/services/types/package';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { usePackages } from './usePackages';

const { BLUE, DIMENSIONS_WIDTH: WIDTH } = STYLES;
const CARD = (WIDTH - 3 * EDGE) / 2;
/** The shape of the pictures: no white beside them. */
const HIGHLIGHT = (WIDTH - 2 * EDGE) / 1.5;

const styles = StyleSheet.create({
  search: { paddingHorizontal: EDGE, paddingVertical: 16 },
  highlights: { gap: 10, paddingBottom: 12 },
  highlight: { marginHorizontal: EDGE, borderRadius: 8 },
  row: { flexDirection: 'row', gap: EDGE, paddingHorizontal: EDGE, paddingTop: 20 },
  place: { gap: 8 },
  below: { paddingVertical: 32 },
});

const Highlights = ({ offers }: { offers: Offer[] }) => {
  const [position, setPosition] = useState(0);
  return (
    <View style={styles.highlights}>
      <Carousel
        data={offers}
        slideWidth={WIDTH}
        height={HIGHLIGHT}
        onMove={setPosition}
        renderItem={({ cover_image_uri }) => (
          <Images.Default
            src={cover_image_uri}
            resizeMode="contain"
            width={WIDTH - 2 * EDGE}
            height={HIGHLIGHT}
            customStyle={styles.highlight}
          />
        )}
      />
      <Pagination index={offers.length} currentIndex={position} />
    </View>
  );
};

const HighlightsPlace = () => (
  <View style={styles.highlights}>
    <View style={styles.highlight}>
      <Place width={WIDTH - 2 * EDGE} height={HIGHLIGHT} />
    </View>
    <Pagination index={1} currentIndex={0} />
  </View>
);

const Waiting = () =>
  [0, 1].map((row) => (
    <View key={row} style={styles.row}>
      {[0, 1].map((place) => (
        <View key={place} style={styles.place}>
          <Place width={CARD} height={CARD} />
          <Place width={CARD} height={STYLES.SIZE.S22} />
          <Place width={CARD / 2} height={STYLES.SIZE.S22} />
        </View>
      ))}
    </View>
  ));

const Card = ({ offer }: { offer: Offer }) => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  return (
    <Cards.PackageCard
      width={CARD}
      height={CARD}
      title={textOf(offer, 'title', language)}
      price={offer.real_price == null ? undefined : `${offer.real_price}`}
      image={offer.cover_image_thumbnail_uri}
      onPress={() => navigate(ROUTER_PATH.HOME_STACK.PACKAGE.DETAILS, { itemSelected: offer })}
    />
  );
};

const TABS = [
  { key: 'forMe', title: 'healthPackage.packagesforYou' },
  { key: 'all', title: 'healthPackage.allPackages' },
] as const;

const inPairs = (offers: Offer[]): Offer[][] =>
  offers.flatMap((offer, index) => (index % 2 ? [] : [offers.slice(index, index + 2)]));

interface OffersProps {
  accountKey?: string;
  keyword: string;
  isTyping: boolean;
}

const Offers = ({ accountKey, keyword, isTyping }: OffersProps) => {
  const { paddingBottom } = useContentStyle();
  const { highlights, lists, retry } = usePackages(accountKey, keyword);
  const [open, setOpen] = useState(0);
  const { items, isLoading, isLoadingMore, hasFailed, loadMore } = lists[TABS[open].key];
  const isSearching = isTyping || (isLoading && !!items);
  const shown = isSearching ? [] : (items ?? []);

  const above = () => {
    // During a search they would push what was found out of sight.
    if (isTyping || keyword) return undefined;
    // Nobody who is about to press something below presses a picture instead.
    if (!highlights) return <HighlightsPlace />;
    return highlights.length ? <Highlights offers={highlights} /> : undefined;
  };

  const below = () => {
    if (isSearching || isLoadingMore) return <ActivityIndicator size="large" color={BLUE.CERULEAN} />;
    if (hasFailed && shown.length) return <MoreFailed onRetry={retry} />;
    if (hasFailed) return <LoadFailed onRetry={retry} />;
    if (!items) return <Waiting />;
    return shown.length ? null : <Cards.NotFound textLine1="myhealth.myMedicine.noData" />;
  };

  return (
    <SectionList
      sections={[{ data: inPairs(shown) }]}
      keyExtractor={([{ id }], row) => `${id ?? row}`}
      ListHeaderComponent={above()}
      stickySectionHeadersEnabled
      renderSectionHeader={() => (
        <TabBar tabs={[...TABS]} open={open} onOpen={(key) => setOpen(TABS.findIndex((tab) => tab.key === key))} />
      )}
      renderItem={({ item: pair }) => (
        <View style={styles.row}>
          {pair.map((offer) => (
            <Card key={offer.id} offer={offer} />
          ))}
        </View>
      )}
      renderSectionFooter={() => <View style={styles.below}>{below()}</View>}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={{ paddingBottom }}
    />
  );
};

const Package = () => {
  const { accountKey, search, setSearch, keyword, isTyping } = useHospitalSearch();
  return (
    <Page
      isList
      header={<HospitalHeader />}
      top={
        <View style={styles.search}>
          <SearchField value={search} onChangeText={setSearch} placeholder="healthPackage.labelSeach" />
        </View>
      }
    >
      <Offers key={accountKey ?? ''} accountKey={accountKey} keyword={keyword} isTyping={isTyping} />
    </Page>
  );
};

export default Package;
