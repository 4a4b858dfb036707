import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Steady } from '@/components/base/Steady';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import type { PagedList } from '@/hooks/usePagedList';
import { useText } from '@/lang';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import type { Id, Localised } from '@/services/types/core';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;
const COLUMNS = 3;
const GAP = 10;
const WIDTH = Math.floor((STYLES.DIMENSIONS_WIDTH - 2 * EDGE - (COLUMNS - 1) * GAP) / COLUMNS);
const PICTURE = Math.round(STYLES.DIMENSIONS_WIDTH * 0.15);
const NO_PICTURE = require('@/assets/images/icons/stethoscope.png');

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  row: { gap: GAP, marginBottom: GAP },
  tile: {
    width: WIDTH,
    minHeight: STYLES.DIMENSIONS_WIDTH * 0.36,
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: 8,
  },
  picture: { borderRadius: PICTURE, borderWidth: 1, borderColor: GREEN.BERMUDA },
  // A long Latin word is wider than a third of the screen.
  name: { width: '100%' },
});

/** A clinic or a group of symptoms. */
export interface PictureItem extends Localised<'name'> {
  id: Id;
  image_uri?: string | null;
}

interface TileProps<Item> {
  item: Item;
  isSelected?: boolean;
  onPress: (item: Item) => void;
}

export const PictureTile = <Item extends PictureItem>({ item, isSelected = false, onPress }: TileProps<Item>) => {
  const { language } = useText();
  const name = textOf(item, 'name', language) || '-';
  return (
    <Press
      onPress={() => onPress(item)}
      aria-selected={isSelected}
      style={[
        styles.tile,
        isSelected
          ? { borderColor: GREEN.PERSIAN, backgroundColor: WHITE.ALICE_BLUE }
          : { borderColor: GRAY.GAINSBORO_PASTEL, backgroundColor: WHITE.WHITE },
      ]}
    >
      <Images.Default
        src={item.image_uri}
        srcError={NO_PICTURE}
        width={PICTURE}
        height={PICTURE}
        customStyle={styles.picture}
      />
      <Typography.Default
        title={name}
        size={/[A-Za-z]{12}/.test(name) ? SIZE.S17 : SIZE.S20}
        fontFamily={isSelected ? FAMILY.BOLD : FAMILY.REGULAR}
        color={isSelected ? BLUE.CERULEAN : GRAY.DARK_SHADE}
        textAlign="center"
        numberOfLines={4}
        customStyle={styles.name}
      />
    </Press>
  );
};

interface TilesProps<Item> {
  items: Item[];
  selectedId?: Item extends PictureItem ? Item['id'] : never;
  onPress: (item: Item) => void;
}

/** Three to a row, inside a page that scrolls. */
export const PictureTiles = <Item extends PictureItem>({ items, selectedId, onPress }: TilesProps<Item>) => (
  <View style={styles.grid}>
    {items.map((item) => (
      <Steady key={item.id}>
        <PictureTile item={item} isSelected={item.id === selectedId} onPress={onPress} />
      </Steady>
    ))}
  </View>
);

interface TileListProps<Item extends PictureItem> extends Omit<TilesProps<Item>, 'items'> {
  list: PagedList<Item>;
}

/** The same as a list that scrolls by itself and loads on at its end. */
export const PictureTileList = <Item extends PictureItem>({ list, selectedId, onPress }: TileListProps<Item>) => (
  <PagedFlatList
    list={list}
    numColumns={COLUMNS}
    columnWrapperStyle={styles.row}
    renderItem={({ item }) => <PictureTile item={item} isSelected={item.id === selectedId} onPress={onPress} />}
    keyboardShouldPersistTaps="handled"
  />
);
