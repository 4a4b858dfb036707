import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { MouseDrag } from '@/components/base/MouseDrag';
import { Cards } from '@/components/Cards';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Place, SectionTitle } from '@/screens/shared/Section';
import type { Package } from '@/services/types/package';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';

const WIDTH = 150;
const PICTURE = 100;
/** Picture, two lines of title and the price: tiles don't move what lies below when they come. */
const HEIGHT = 196;

const styles = StyleSheet.create({
  list: { gap: 14, paddingHorizontal: EDGE, minHeight: HEIGHT },
  tile: { gap: 8 },
});

const Waiting = () => (
  <View style={[styles.list, { flexDirection: 'row', overflow: 'hidden' }]}>
    {[0, 1, 2].map((at) => (
      <View key={at} style={styles.tile}>
        <Place width={WIDTH} height={PICTURE} />
        <Place width={WIDTH} height={STYLES.SIZE.S22} />
        <Place width={WIDTH / 2} height={STYLES.SIZE.S22} />
      </View>
    ))}
  </View>
);

interface PackagesProps {
  items?: Package[];
  isLoading: boolean;
  isGuest: boolean;
}

/** The check-up packages that most people choose. */
export const Packages = memo(function Packages({ items, isLoading, isGuest }: PackagesProps) {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  const isEmpty = !items?.length;
  const isWaiting = isEmpty && isLoading;
  const isAlone = isEmpty && !isLoading;
  if (isAlone && isGuest) return null;
  return (
    <View>
      <SectionTitle
        title="home.popularPackages"
        isAlone={isAlone}
        onMore={isGuest ? undefined : () => navigate(ROUTER_PATH.HOME_STACK.PACKAGE.MAIN)}
      />
      {isWaiting && <Waiting />}
      {!isEmpty && (
        <MouseDrag>
          <FlatList
            horizontal
            data={items}
            initialNumToRender={3}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <Cards.PackageCard
                width={WIDTH}
                height={PICTURE}
                title={textOf(item, 'title', language)}
                price={item.real_price == null ? undefined : `${item.real_price}`}
                image={item.cover_image_uri}
                onPress={() => navigate(ROUTER_PATH.HOME_STACK.PACKAGE.DETAILS, { itemSelected: item })}
              />
            )}
          />
        </MouseDrag>
      )}
    </View>
  );
});
