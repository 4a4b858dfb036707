/*
 * Holds the two halves of attaching pictures: a row of thumbnails, and a sheet that asks for the
 * camera or the gallery. Neither keeps any photos. The row gets the list and reports what was
 * pressed, the sheet reports the source, and the owner changes the list and opens the sheet
 * through its ref.
 */
import type { Ref } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Press, reachFor } from '@/components/base/Press';
import { usePressGuard } from '@/components/Buttons/usePressGuard';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { type SheetHandle } from '@/components/modals/sheetTypes';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { MOST_PHOTOS, type Photo } from './useReport';

const { BLUE, FAMILY, GRAY, QAR, SIZE, WHITE } = STYLES;
const TILE = 100;
/**
 * Side of the round button on each picture. Its border radius is the same number, more than the
 * half that a circle needs.
 */
const CROSS = 25;
/** The crosses stick out of their pictures. */
const ROOM = 10;

/**
 * A cross reaches 10 beyond the top and right of its picture. The row's padding at those sides is
 * the same `ROOM`, since the scroll view would otherwise cut the crosses off. The gap of 12 leaves
 * 2 between a cross and the next picture, so a smaller gap than `ROOM` would make them overlap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingTop: ROOM, paddingRight: ROOM },
  tile: { width: TILE, height: TILE, borderWidth: 1, borderRadius: 10 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: GRAY.GAINSBORO_PASTEL,
    backgroundColor: WHITE.WHITE,
  },
  cross: {
    position: 'absolute',
    top: -ROOM,
    right: -ROOM,
    width: CROSS,
    height: CROSS,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: QAR.YELLOW,
    borderRadius: CROSS,
    backgroundColor: WHITE.WHITE,
  },
  sheet: { width: '100%', paddingHorizontal: 20, paddingBottom: 20 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 72,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: GRAY.GAINSBORO_PASTEL,
  },
});

/**
 * Drawn with strokes alone, so one colour sets the whole glyph. The view box stays 24 by 24, so
 * `size` scales the drawing and its line width together: at 40 a line of 1.5 becomes 2.5.
 */
const PictureGlyph = ({ color, size }: { color: string; size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
    <Path
      d="M12.5 21H6a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3h12a3 3 0 0 1 3 3v6.5 M3 16l5-5c.9-.9 2.1-.9 3 0l4 4 M14 14l1-1c.7-.7 1.5-.9 2.3-.5 M15 8h.01 M16 19h6 M19 16v6"
      stroke={color}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

interface PhotosProps {
  photos: Photo[];
  /**
   * Only asks for a picture; nothing is added by the row itself.
   */
  onAdd: () => void;
  /**
   * Takes the photo's id and not its place, because places shift once an earlier photo is gone.
   */
  onRemove: (id: number) => void;
}

export const Photos = ({ photos, onAdd, onRemove }: PhotosProps) => {
  const { t } = useText();
  // The add tile comes first, so it stays at the start however many pictures follow. It disappears
  // when the list reaches `MOST_PHOTOS` and returns after a removal. Spoken labels count from 1:
  // the photo at index 0 is read out as number 1.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {photos.length < MOST_PHOTOS && (
        <Press onPress={onAdd} aria-label={t('app.control.attachPicture')} style={[styles.tile, styles.add]}>
          <PictureGlyph color="#8F9A9C" size={40} />
        </Press>
      )}
      {photos.map(({ id, uri }, index) => (
        <View key={id}>
          <Image source={{ uri }} style={[styles.tile, { borderColor: '#44C6C7' }]} />
          <Press
            onPress={() => onRemove(id)}
            reach={reachFor(CROSS, CROSS)}
            aria-label={`${t('app.control.removePicture')} ${index + 1}`}
            style={styles.cross}
          >
            <Typography.Default size={SIZE.S16} fontFamily={FAMILY.BOLD} color={GRAY.DIM_GRAY}>
              X
            </Typography.Default>
          </Press>
        </View>
      ))}
    </ScrollView>
  );
};

interface PhotoSheetProps {
  /**
   * The owner opens the sheet through this ref; there is no prop for being open.
   */
  sheetRef: Ref<SheetHandle>;
  onCamera: () => unknown;
  onGallery: () => unknown;
}

/** Where a picture comes from. */
export const PhotoSheet = ({ sheetRef, onCamera, onGallery }: PhotoSheetProps) => {
  // A double tap would open the camera or the gallery twice.
  const openCamera = usePressGuard(onCamera, 1000);
  // Both guards are made up here because hooks must not be called inside the `map` below.
  const openGallery = usePressGuard(onGallery, 1000);
  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['25%']}>
      <View style={styles.sheet}>
        {[
          { title: 'ถ่ายภาพ', onPress: openCamera },
          { title: 'เลือกจากภาพถ่ายของคุณ', onPress: openGallery },
        ].map(({ title, onPress }) => (
          <Press key={title} onPress={onPress} style={styles.choice}>
            <PictureGlyph color={BLUE.CERULEAN} size={32} />
            <Typography.Default title={title} size={SIZE.S24} fontFamily={FAMILY.MEDIUM} color={GRAY.DARK_SHADE} />
          </Press>
        ))}
      </View>
    </BottomSheet>
  );
};
