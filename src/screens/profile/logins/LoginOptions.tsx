/*
 * Offers two actions for one contact in a bottom sheet: add or change it, and disconnect it. A
 * choice is first only marked; confirming closes the sheet and hands the row to the parent's
 * callback after a delay. The parent controls whether the sheet is open and what the actions do.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Checkbox } from '@/components/Checkbox';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { AFTER_CLOSE_MS } from '@/components/modals/followUp';
import { SheetBody, SheetTitle } from '@/components/modals/Notice';
import { usePlacedSheet } from '@/components/modals/usePlacedSheet';
import { STYLES } from '@/constants/styles';
import type { ContactProvider } from '../params';
import type { ContactRow } from './loginRows';

const styles = StyleSheet.create({
  row: { minHeight: 56, justifyContent: 'center' },
  divided: { borderTopWidth: 1, borderTopColor: STYLES.GRAY.GAINSBORO },
});

/**
 * The titles of the options also serve as their React keys, so they have to differ within one
 * sheet.
 */
const TITLES: Record<ContactProvider, { add: string; change: string }> = {
  mobile_no: { add: 'myProfile.modal.AddPhone', change: 'myProfile.modal.changePhone' },
  email: { add: 'myProfile.modal.AddEmail', change: 'myProfile.modal.changeEmail' },
};

/**
 * `row` is required even while the sheet is closed, because the options are built on every render.
 */
interface LoginOptionsProps {
  row: ContactRow;
  isOpen: boolean;
  onClose: () => void;
  onEdit: (row: ContactRow) => void;
  onRemove: (row: ContactRow) => void;
}

/** What can be done with a phone number or an e-mail address that signs in. */
export const LoginOptions = ({ row, isOpen, onClose, onEdit, onRemove }: LoginOptionsProps) => {
  // The position in `options`, not an action: 0 edits and 1 removes. Undefined means that nothing
  // is marked, which keeps the confirm button disabled.
  const [chosen, setChosen] = useState<number>();
  const { sheetRef, onChange } = usePlacedSheet(isOpen, () => {
    // The mark is cleared along with the closing, so a choice made for one contact does not carry
    // over to the next.
    setChosen(undefined);
    onClose();
  });
  // An empty value gives 'add' and a disabled disconnect option; a value such as '0812345678'
  // gives 'change' and enables both.
  const options = [
    { title: TITLES[row.key][row.value ? 'change' : 'add'], act: onEdit },
    { title: 'myProfile.modal.disConnect', act: onRemove, disabled: !row.value },
  ];

  const confirm = () => {
    if (chosen === undefined) return;
    sheetRef.current?.close();
    // The timer holds the `options`, `chosen` and `row` of this render. Clearing the mark while
    // the sheet closes therefore does not lose the action.
    setTimeout(() => options[chosen].act(row), AFTER_CLOSE_MS);
  };

  return (
    <BottomSheet
      sheetRef={sheetRef}
      snapPoints={[STYLES.DIMENSIONS_HEIGHT <= 667 ? '45%' : '35%']}
      alignItems="flex-start"
      onChange={onChange}
    >
      <SheetBody>
        <SheetTitle title="setting.plsSelectSetting" />
        <View role="radiogroup">
          {options.map(({ title, disabled }, index) => (
            <View key={title} style={[styles.row, index > 0 && styles.divided]}>
              <Checkbox.Default
                type="radio"
                text={title}
                fontSize={STYLES.SIZE.S22}
                colorText={disabled ? STYLES.GRAY.GRAY_LAMBO : STYLES.GRAY.DARK_SHADE}
                value={index === chosen}
                disabled={disabled}
                onPress={() => setChosen(index)}
              />
            </View>
          ))}
        </View>
        <Buttons.DefaultButton title="common.button.confirm" disabled={chosen === undefined} onPress={confirm} />
      </SheetBody>
    </BottomSheet>
  );
};
