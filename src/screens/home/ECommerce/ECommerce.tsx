import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { RoundLogo } from '@/components/Images/RoundLogo';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES, tileWidth } from '@/constants/styles';
import { useLoad } from '@/hooks/useLoad';
import { useText } from '@/lang';
import { links } from '@/platform/links';
import { ContentList } from '@/screens/shared/Content';
import { Modal } from '@/screens/shared/modals';
import { Page } from '@/screens/shared/Page';
import { ECommerceService } from '@/services/ECommerceService';
import type { Shop, ShopChannel } from '@/services/types/home';
import { textOf } from '@/utils/textOf';

const { BLUE, DIMENSIONS_WIDTH: WIDTH, FAMILY, GRAY, SIZE } = STYLES;
const LOGO = WIDTH * 0.12;
const GAP = 12;

const styles = StyleSheet.create({
  list: { gap: GAP },
  title: { paddingBottom: 8 },
  pair: { gap: GAP },
  shop: {
    width: tileWidth(2, GAP),
    gap: 10,
    padding: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: GRAY.GAINSBORO_PASTEL,
    backgroundColor: STYLES.WHITE.WHITE,
  },
  texts: { gap: 2 },
  empty: { paddingTop: 40 },
});

const ShopTile = ({ shop, onPress }: { shop: Shop; onPress: () => void }) => {
  const { language } = useText();
  return (
    <Press onPress={onPress} style={styles.shop}>
      <RoundLogo src={shop.image_uri} srcError={require('@/assets/images/icons/ShopHotMenu.png')} size={LOGO} />
      <View style={styles.texts}>
        <Typography.Default
          title={textOf(shop, 'name', language) || '-'}
          size={SIZE.S20}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
        />
        <Typography.Default title={textOf(shop, 'detail', language)} numberOfLines={4} color={GRAY.MATTERHORN} />
      </View>
    </Press>
  );
};

/** The shops of the hospitals. They open outside the app. */
const ECommerce = () => {
  const { data: shops, hasFailed, reload } = useLoad(ECommerceService.GET_E_COMMERCES, [], { covers: true });
  const [sheet, setSheet] = useState<{ open: boolean; channels: ShopChannel[] }>({ open: false, channels: [] });

  const openShop = ({ channels, link_uri }: Shop) => {
    if (channels?.length) setSheet({ open: true, channels });
    else if (link_uri) void links.open(link_uri);
  };

  return (
    <Page
      isList
      title="ecommerce.shoppingOnline"
      bgColor={STYLES.WHITE.WHITE}
      picture={
        <Image
          source={require('@/assets/images/mock/BgECommerce.png')}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
      }
    >
      <ContentList
        data={shops}
        numColumns={2}
        keyExtractor={({ id }, position) => `${id} ${position}`}
        renderItem={({ item }) => <ShopTile shop={item} onPress={() => openShop(item)} />}
        ListHeaderComponent={
          <View style={styles.title}>
            <Typography.LineText title="ecommerce.chooseOnlinePurchasing" size={SIZE.S24} fontFamily={FAMILY.BOLD} />
          </View>
        }
        ListEmptyComponent={
          <View style={styles.empty}>
            {hasFailed ? <LoadFailed onRetry={reload} /> : !!shops && <Cards.NotFound />}
          </View>
        }
        columnWrapperStyle={styles.pair}
        contentContainerStyle={styles.list}
      />
      <Modal.ECommerceShopee
        stateModal={sheet.open}
        listChannels={sheet.channels}
        onPressBackdrop={() => setSheet((before) => ({ ...before, open: false }))}
      />
    </Page>
  );
};

export default ECommerce;
