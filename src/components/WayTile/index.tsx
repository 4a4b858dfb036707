import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Onward } from '@/components/icons/Onward';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 14, paddingHorizontal: 16 },
  texts: { flex: 1 },
});

interface WayTileProps {
  icon: ReactNode;
  title: string;
  detail: string;
  borderColor?: string;
  onPress: () => unknown;
}

/** Another way on, with a line that tells what waits there. */
export const WayTile = ({ icon, title, detail, borderColor, onPress }: WayTileProps) => (
  <Press onPress={onPress}>
    <Cards.Default borderWidth={borderColor ? 1 : 0} borderColor={borderColor} customStyle={styles.tile}>
      {icon}
      <View style={styles.texts}>
        <Typography.Default title={title} size={SIZE.S23} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
        <Typography.Default title={detail} size={SIZE.S20} color={GRAY.DIM_GRAY} />
      </View>
      <Onward />
    </Cards.Default>
  </Press>
);
