import { Buttons } from '@/components/Buttons';

interface ConfirmButtonProps {
  isComplete: boolean;
  onPress: () => unknown;
  /** A press while something is missing is answered too. */
  onMissing: () => unknown;
}

/** Grey while something is missing, and yet no dead end: for nobody, whether or not he or she sees the screen. */
export const ConfirmButton = ({ isComplete, onPress, onMissing }: ConfirmButtonProps) => (
  <Buttons.DefaultButton
    title="common.button.confirm"
    width="100%"
    onPress={isComplete ? onPress : onMissing}
    isGrey={!isComplete}
  />
);
