import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { columnWidths, receiptColumns, type ReceiptRow } from './receiptRows';

const { BLACK, BLUE, FAMILY, GRAY, WHITE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingVertical: 6 },
  line: { borderBottomWidth: 1, borderBottomColor: GRAY.GRAY95 },
  header: { backgroundColor: WHITE.GHOST },
  subtotal: { backgroundColor: '#F2F7FB' },
});

interface Sized {
  typeSize: number;
  widths: number[];
}

interface CellsProps extends Sized {
  texts: Record<string, string>;
  fontFamily?: string;
  color?: string;
}

const Cells = ({ texts, typeSize, widths, fontFamily, color = BLACK }: CellsProps) =>
  receiptColumns.map(({ field }, index) => (
    <View key={field} style={{ width: widths[index], paddingLeft: index ? 0 : 8 }}>
      <Typography.Default
        title={texts[field]}
        size={typeSize}
        fontFamily={fontFamily}
        color={color}
        textAlign={index ? 'center' : 'left'}
        numberOfLines={index ? 1 : 3}
      />
    </View>
  ));

const TITLES = Object.fromEntries(receiptColumns.map(({ field, title }) => [field, title]));

const HeaderTableReceipt = (sized: Sized) => (
  <View style={[styles.row, styles.header]}>
    <Cells {...sized} texts={TITLES} fontFamily={FAMILY.BOLD} />
  </View>
);

const TableReceipt = ({ row, ...sized }: Sized & { row: ReceiptRow }) => (
  <View style={[styles.row, row.kind === 'subtotal' ? styles.subtotal : styles.line]}>
    <Cells
      {...sized}
      texts={row as unknown as Record<string, string>}
      fontFamily={row.kind === 'item' ? FAMILY.REGULAR : FAMILY.MEDIUM}
    />
  </View>
);

const TotalReceipt = ({ row, ...sized }: Sized & { row: ReceiptRow }) => (
  <View style={styles.row}>
    <Cells {...sized} texts={row as unknown as Record<string, string>} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
  </View>
);

interface ReceiptTableProps {
  rows: ReceiptRow[];
  /** Long amounts may make it wider. */
  width: number;
  typeSize: number;
}

export const ReceiptTable = ({ rows, width, typeSize }: ReceiptTableProps) => {
  const sized = { typeSize, widths: columnWidths(rows, width, typeSize) };
  return (
    <View>
      <HeaderTableReceipt {...sized} />
      {rows.map((row, index) => {
        const Row = row.kind === 'total' ? TotalReceipt : TableReceipt;
        return <Row key={index} {...sized} row={row} />;
      })}
    </View>
  );
};
