import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Press } from '../base/Press';
import { Text } from '../base/Text';
import { Icons } from '../icons';
import { type Direction, sortTable } from './sortTable';

const CELLS = ['Name', 'Gender', 'Breed', 'Weight', 'Age', 'Edit'] as const;
const COLUMNS = [...CELLS, 'TEST'];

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

const CELL = 100;

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', paddingTop: 80, backgroundColor: '#fff' },
  table: { width: '95%', flexGrow: 0 },
  header: {
    flexDirection: 'row',
    height: 50,
    backgroundColor: '#37C2D0',
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
  },
  head: { width: CELL, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  title: { color: 'white', fontFamily: STYLES.FAMILY.BOLD, fontSize: STYLES.SIZE.S18 },
  row: { flexDirection: 'row', height: 40, alignItems: 'center' },
  cell: { width: CELL, textAlign: 'center', fontFamily: STYLES.FAMILY.REGULAR, fontSize: STYLES.SIZE.S18 },
  name: { fontFamily: STYLES.FAMILY.BOLD },
});

interface Order {
  column?: string;
  direction?: Direction;
}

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
      {/* Heads and rows move sideways together, so that each column stays under its head. */}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.table}>
        <ScrollView stickyHeaderIndices={[0]} nestedScrollEnabled>
          <View style={styles.header}>
            {COLUMNS.map((column) => (
              <Press key={column} style={styles.head} onPress={() => sortBy(column)}>
                <Text style={styles.title}>{`${column} `}</Text>
                {order.column === column && <Icons.Arrow width={15} height={15} rotate={270} />}
              </Press>
            ))}
          </View>
          {rows.map((row, at) => (
            <View key={row.Name} style={[styles.row, { backgroundColor: at % 2 ? STYLES.GRAY.BLACK_HAZE : 'white' }]}>
              {CELLS.map((cell) => (
                <Text key={cell} style={[styles.cell, cell === 'Name' && styles.name]}>
                  {row[cell]}
                </Text>
              ))}
            </View>
          ))}
        </ScrollView>
      </ScrollView>
    </View>
  );
};

export const Table = { Default } as const;
