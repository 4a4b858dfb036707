import { useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { Text } from '../base/Text';
import { Icons } from '../icons';
import { type Direction, sortTable } from './sortTable';

const COLUMNS = ['Name', 'Gender', 'Breed', 'Weight', 'Age', 'Edit', 'TEST'];
const CELLS = ['Name', 'Gender', 'Breed', 'Weight', 'Age', 'Edit'] as const;

const pet = (Name: string, Gender: string, Breed: string, Weight: number, Age: number) => ({
  Name,
  Gender,
  Breed,
  Weight,
  Age,
  Edit: 'test',
});

const PETS = [
  pet('Mali', 'Female', 'Cat', 4, 3),
  pet('Tong', 'Male', 'Dog', 18, 6),
  pet('Nuan', 'Female', 'Dog', 9, 2),
  pet('Chang', 'Male', 'Turtle', 2, 31),
  pet('Fah', 'Female', 'Bird', 0.4, 1),
  pet('Somo', 'Male', 'Cat', 5, 8),
  pet('Khao', 'Male', 'Dog', 24, 4),
  pet('Ploy', 'Female', 'Bird', 1, 5),
  pet('Din', 'Male', 'Turtle', 3, 12),
  pet('Bua', 'Female', 'Cat', 3, 10),
  pet('Lom', 'Male', 'Bird', 1, 2),
  pet('Yim', 'Female', 'Dog', 12, 7),
];

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingTop: 80, backgroundColor: '#fff' },
  list: { width: '95%' },
  header: {
    flexDirection: 'row',
    height: 50,
    backgroundColor: '#37C2D0',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  head: { width: '20%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { color: 'white', fontFamily: STYLES.FAMILY.BOLD, fontSize: STYLES.SIZE.S18 },
  row: { height: 40, flexGrow: 1, alignItems: 'center' },
  cell: { width: 100, textAlign: 'center', fontFamily: STYLES.FAMILY.REGULAR, fontSize: STYLES.SIZE.S18 },
  name: { fontFamily: STYLES.FAMILY.BOLD },
});

interface Order {
  column?: string;
  direction?: Direction;
}

const Header = ({ order, onPress }: { order: Order; onPress: (column: string) => void }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.header}
    contentContainerStyle={{ width: '100%' }}
  >
    {COLUMNS.map((column) => (
      <Press key={column} style={styles.head} onPress={() => onPress(column)}>
        <Text style={styles.title}>{`${column} `}</Text>
        {order.column === column && <Icons.Arrow width={15} height={15} rotate={270} />}
      </Press>
    ))}
  </ScrollView>
);

/** Shows how a table can look: its heads stay in sight and sort the rows. */
const Default = () => {
  const [rows, setRows] = useState(PETS);
  const [order, setOrder] = useState<Order>({});

  const sortBy = (column: string) => {
    const direction = order.direction === 'desc' ? 'asc' : 'desc';
    setRows(sortTable(rows, column, direction));
    setOrder({ column, direction });
  };

  return (
    <View style={styles.area}>
      <FlatList
        data={rows}
        keyExtractor={({ Name }) => Name}
        style={styles.list}
        stickyHeaderIndices={[0]}
        ListHeaderComponent={<Header order={order} onPress={sortBy} />}
        renderItem={({ item, index }) => (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={{ backgroundColor: index % 2 ? STYLES.GRAY.BLACK_HAZE : 'white' }}
            contentContainerStyle={styles.row}
          >
            {CELLS.map((cell) => (
              <Text key={cell} style={[styles.cell, cell === 'Name' && styles.name]}>
                {item[cell]}
              </Text>
            ))}
          </ScrollView>
        )}
      />
    </View>
  );
};

export const Table = { Default } as const;
