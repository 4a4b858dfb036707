import { StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { tileWidth } from '@/constants/styles';
import type { HospitalAccount } from '@/services/types/core';

const GAP = 12;
const BRANDS: HospitalAccount['group'][] = ['sv', 'bm'];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  // As a row, so that neighbours are equally high.
  half: { flexDirection: 'row', width: tileWidth(2, GAP) },
});

interface BrandTilesProps {
  brand: HospitalAccount['group'];
  onPress: (brand: HospitalAccount['group']) => void;
}

/** Whose hospitals to show. */
export const BrandTiles = ({ brand, onPress }: BrandTilesProps) => (
  <View style={styles.row}>
    {BRANDS.map((group) => (
      <View key={group} style={styles.half}>
        <Cards.HospitalLogo
          isChoose
          group={group}
          active={group === brand}
          onPress={() => onPress(group)}
          width="100%"
        />
      </View>
    ))}
  </View>
);
