import { View } from 'react-native';
import { MenuList } from '@/components/MenuList/index';
import { Typography } from '@/components/Typography';
import type { ProfileMenuItem } from './menu';

/** A titled group of the menu. */
export const GroupFlatList = ({ header, list }: { header: string; list: ProfileMenuItem[] }) => (
  <View style={{ gap: 10 }}>
    <Typography.Heading title={header} />
    <MenuList list={list} />
  </View>
);
