import type { ReactElement } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';
import { Steady } from './Steady';

export type ListProps<Item> = Omit<FlatListProps<Item>, 'renderItem'> & {
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement;
};

/** So many at a time that a slow phone still draws every frame while the list runs under the finger. */
const ROWS_AT_ONCE = 4;

/** A list of any length. It asks for all of its rows whenever it moves on, and draws those that have changed. */
export const List = <Item,>({ renderItem, ...props }: ListProps<Item>) => (
  <FlatList maxToRenderPerBatch={ROWS_AT_ONCE} {...props} renderItem={(info) => <Steady>{renderItem(info)}</Steady>} />
);
