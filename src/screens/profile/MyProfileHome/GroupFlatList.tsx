import { View } from 'react-native';
import { MenuList } from '@/components/MenuList/index';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { ProfileMenuItem } from './menu';

/** A titled group of the menu. */
export const GroupFlatList = ({ header, list }: { header: string; list: ProfileMenuItem[] }) => (
  <View style={{ gap: 10 }}>
    <Typography.Default
      accessibilityRole="header"
      title={header}
      size={STYLES.SIZE.S25}
      fontFamily={STYLES.FAMILY.BOLD}
      color={STYLES.BLUE.CERULEAN}
    />
    <MenuList list={list} />
  </View>
);
