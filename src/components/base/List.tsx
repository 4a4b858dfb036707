import { memo, type ReactElement, type RefObject, useLayoutEffect, useRef } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';

type Row = ReactElement<Record<string, unknown>>;
type Props = Row['props'];

/** What a row does may change as long as it shows the same. */
const isSame = (one: unknown, other: unknown): boolean =>
  Object.is(one, other) || (typeof one === 'function' && typeof other === 'function');

const showsTheSame = (one: Row, other: Row): boolean => {
  const names = Object.keys(one.props);
  return (
    one.type === other.type &&
    names.length === Object.keys(other.props).length &&
    names.every((name) => name in other.props && isSame(one.props[name], other.props[name]))
  );
};

const actionsOf = (props: Props, latest: RefObject<Props>): Props =>
  Object.fromEntries(
    Object.entries(props)
      .filter(([, value]) => typeof value === 'function')
      .map(([name]) => [
        name,
        (...given: unknown[]) => (latest.current[name] as (...given: unknown[]) => unknown)(...given),
      ]),
  );

const Shown = memo(
  function Shown({ row, latest }: { row: Row; latest: RefObject<Props> }) {
    return <row.type {...row.props} {...actionsOf(row.props, latest)} />;
  },
  (before, now) => showsTheSame(before.row, now.row),
);

const SteadyRow = ({ row }: { row: Row }) => {
  const latest = useRef(row.props);
  useLayoutEffect(() => {
    latest.current = row.props;
  });
  return <Shown row={row} latest={latest} />;
};

/**
 * A list asks for all of its rows whenever it moves on. With this a row is drawn again only when one of its properties
 * has changed; what it does when it is pressed is the latest all the same. So a row is a component that takes its entry,
 * or texts and numbers: an array or an element made on the spot is another one each time.
 */
export const steady = <Info,>(renderItem: (info: Info) => ReactElement | null) => {
  const drawRow = (info: Info) => {
    const row = renderItem(info);
    return row && <SteadyRow row={row as Row} />;
  };
  return drawRow;
};

export type ListProps<Item> = Omit<FlatListProps<Item>, 'renderItem'> & {
  renderItem: (info: ListRenderItemInfo<Item>) => ReactElement | null;
};

/** A list of any length. */
export const List = <Item,>({ renderItem, ...props }: ListProps<Item>) => (
  <FlatList {...props} renderItem={steady(renderItem)} />
);
