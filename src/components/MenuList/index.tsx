import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Onward } from '@/components/icons/Onward';
import { Ring } from '@/components/icons/Ring';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { GRAY, SIZE } = STYLES;
const FRAME = 40;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  divided: { borderTopWidth: 1, borderTopColor: GRAY.GRAY95 },
  title: { flex: 1 },
});

export interface MenuEntry {
  title: string;
  icon: ComponentType<{ width: number; height: number }>;
  onPress: () => void;
}

/** One card of entries that lead somewhere. */
export const MenuList = ({ list }: { list: MenuEntry[] }) => (
  <Cards.Default borderRadius={16}>
    {list.map(({ title, icon: Icon, onPress }, index) => (
      <Press key={title} onPress={onPress} style={[styles.row, index > 0 && styles.divided]}>
        <Ring size={FRAME} color={STYLES.GREEN.BERMUDA}>
          <Icon width={FRAME * 0.7} height={FRAME * 0.7} />
        </Ring>
        <Typography.Default title={title} size={SIZE.S22} color={GRAY.DARK_SHADE} customStyle={styles.title} />
        <Onward />
      </Press>
    ))}
  </Cards.Default>
);
