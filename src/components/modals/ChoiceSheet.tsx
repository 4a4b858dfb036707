import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Checkbox } from '@/components/Checkbox';
import { STYLES } from '@/constants/styles';
import { BottomSheet } from './BottomSheet';
import { SheetBody, SheetTitle } from './Notice';
import { usePlacedSheet } from './usePlacedSheet';

const styles = StyleSheet.create({
  row: { minHeight: 56, paddingVertical: 10 },
  divided: { borderBottomWidth: 1, borderBottomColor: STYLES.GRAY.GAINSBORO },
});

interface ChoiceSheetProps<Row> {
  isOpen: boolean;
  onClose: () => void;
  title: string;
  rows: Row[];
  labelOf: (row: Row) => string;
  onPick: (row: Row) => void;
  onSave: (row: Row) => void;
}

/** One of several, taken over with the button. However the sheet closes, the screen that placed it is told. */
export const ChoiceSheet = <Row extends { id: number; isCheck: boolean }>(props: ChoiceSheetProps<Row>) => {
  const { rows, onClose } = props;
  const { sheetRef, onChange } = usePlacedSheet(props.isOpen, onClose);
  const chosen = rows.find(({ isCheck }) => isCheck);

  const save = () => {
    if (!chosen) return;
    props.onSave(chosen);
    onClose();
    sheetRef.current?.close();
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['45%']} alignItems="flex-start" onChange={onChange}>
      <SheetBody>
        <SheetTitle title={props.title} />
        <View role="radiogroup">
          {rows.map((row, index) => (
            <Checkbox.Default
              key={row.id}
              type="radio"
              text={props.labelOf(row)}
              value={row.isCheck}
              onPress={() => props.onPick(row)}
              fontSize={STYLES.SIZE.S22}
              fontFamilyText={row.isCheck ? STYLES.FAMILY.BOLD : STYLES.FAMILY.MEDIUM}
              colorText={row.isCheck ? STYLES.BLACK : STYLES.GRAY.DARK_SHADE}
              customStyle={[styles.row, index < rows.length - 1 && styles.divided]}
            />
          ))}
        </View>
        <Buttons.DefaultButton title="common.button.save" disabled={!chosen} onPress={save} />
      </SheetBody>
    </BottomSheet>
  );
};

/** The same rows with one of them chosen, or none. */
export const choose = <Row extends { id: number; isCheck: boolean }>(rows: readonly Row[], id?: number): Row[] =>
  rows.map((row) => ({ ...row, isCheck: row.id === id }));
