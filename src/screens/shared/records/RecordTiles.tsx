import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { CARD_SHADOW } from '@/components/Cards/Default';
import { Typography } from '@/components/Typography';
import { STYLES, tileWidth } from '@/constants/styles';
import { useText } from '@/lang';

const { BLUE, DIMENSIONS_WIDTH: WIDTH, FAMILY, GRAY, SIZE } = STYLES;

export type RecordKind = 'labs' | 'imaging' | 'medicines' | 'vaccines' | 'allergies';

export interface Tile {
  titleEn: string;
  titleTh: string;
  icon: ImageSourcePropType;
}

export const RECORD_TILES: (Tile & { id: RecordKind })[] = [
  {
    id: 'labs',
    titleEn: 'Lab Results',
    titleTh: 'ผลทาง\nห้องปฎิบัติการ',
    icon: require('@/assets/images/icons/testTube.png'),
  },
  {
    id: 'imaging',
    titleEn: 'Imaging',
    titleTh: 'ผลตรวจทางรังสี',
    icon: require('@/assets/images/icons/docImading.png'),
  },
  { id: 'medicines', titleEn: 'Medicine', titleTh: 'ยา', icon: require('@/assets/images/icons/medicine.png') },
  { id: 'vaccines', titleEn: 'Vaccines', titleTh: 'วัคซีน', icon: require('@/assets/images/icons/syringeVaccine.png') },
  { id: 'allergies', titleEn: 'Allergy', titleTh: 'แพ้ยาและอื่นๆ', icon: require('@/assets/images/icons/allergy.png') },
];

const GAP = 12;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: {
    width: tileWidth(3, GAP),
    minHeight: WIDTH * 0.37,
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 4,
    gap: 6,
    borderRadius: 6,
    backgroundColor: STYLES.WHITE.WHITE,
    boxShadow: CARD_SHADOW,
  },
  icon: { width: WIDTH * 0.125, height: WIDTH * 0.125 },
  lock: { position: 'absolute', top: 8, right: 8, width: 18, height: 18 },
  faded: { opacity: 0.45 },
});

interface RecordTileProps {
  tile: Tile;
  isLocked?: boolean;
  onPress: () => void;
}

export const RecordTile = ({ tile, isLocked, onPress }: RecordTileProps) => {
  const { t } = useText();
  return (
    <Press onPress={onPress} style={styles.tile} accessibilityHint={isLocked ? t('app.consentMissing') : undefined}>
      <Image source={tile.icon} style={[styles.icon, isLocked && styles.faded]} resizeMode="contain" />
      <Typography.Default
        title={tile.titleEn}
        size={SIZE.S21}
        fontFamily={FAMILY.BOLD}
        color={BLUE.CERULEAN}
        textAlign="center"
      />
      <Typography.Default title={tile.titleTh} size={SIZE.S20} color={GRAY.DARK_SHADE} textAlign="center" />
      {isLocked && (
        <Image source={require('@/assets/images/icons/lock.png')} style={styles.lock} resizeMode="contain" />
      )}
    </Press>
  );
};

/** Keeps the place of a tile while nobody knows yet what it opens. */
export const TilePlace = () => <View style={styles.tile} />;

export const TileGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

interface RecordTilesProps {
  mayOpen: Record<RecordKind, boolean>;
  isWaiting: boolean;
  onPress: (kind: RecordKind) => void;
}

/** The kinds of record. A locked one leads to the consent. */
export const RecordTiles = ({ mayOpen, isWaiting, onPress }: RecordTilesProps) => (
  <TileGrid>
    {RECORD_TILES.map((tile) =>
      isWaiting ? (
        <TilePlace key={tile.id} />
      ) : (
        <RecordTile key={tile.id} tile={tile} isLocked={!mayOpen[tile.id]} onPress={() => onPress(tile.id)} />
      ),
    )}
  </TileGrid>
);
