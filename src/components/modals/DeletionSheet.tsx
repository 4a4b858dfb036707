import { Buttons } from '@/components/Buttons';
import { BottomSheet } from './BottomSheet';
import { type BottomSheetProps } from './sheetTypes';
import { Pair, SheetBody, SheetText, SheetTitle } from './Notice';

interface DeletionSheetProps extends Pick<BottomSheetProps, 'sheetRef' | 'onChange' | 'snapPoints'> {
  title: string;
  description: string;
  button: string;
  onKeep: () => void;
  onDelete: () => unknown;
}

/** Asks whether something shall go for good. */
export const DeletionSheet = ({ title, description, button, onKeep, onDelete, ...sheet }: DeletionSheetProps) => (
  <BottomSheet {...sheet} alignItems="flex-start">
    <SheetBody>
      <SheetTitle title={title} />
      <SheetText title={description} />
      <Pair
        left={<Buttons.OutlineButton title="common.button.no" onPress={onKeep} />}
        right={<Buttons.DefaultButton title={button} onPress={onDelete} />}
      />
    </SheetBody>
  </BottomSheet>
);
