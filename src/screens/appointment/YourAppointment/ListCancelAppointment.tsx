/*
 * Shows a bottom sheet in which one cancel reason is chosen and handed to the parent as a request
 * body. The inner form holds the choice and the typed text, while the outer sheet holds whether
 * the person is typing, since that sets its height. A new list of reasons changes the form's key,
 * which mounts it afresh and so empties it. Sending the request and closing the sheet are left to
 * the caller.
 */
import { type Ref, useState } from 'react';
import { Keyboard, Pressable, StyleSheet } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { SheetBody, SheetText, SheetTitle } from '@/components/modals/Notice';
import { type SheetHandle } from '@/components/modals/sheetTypes';
import { useText } from '@/lang';
import { ReasonChoice } from '@/screens/shared/ReasonChoice';
import type { CancelledAppointmentBody, CancelReason } from '@/services/types/appointment';
import { textOf } from '@/utils/textOf';

/** The one reason that the person words. */
const OTHER = 'USER_OTHER';
/**
 * Heights while the text field has no focus; the taller pair below makes room for the keyboard.
 */
const RESTING = ['60%', '80%'];
const TYPING = ['80%', '100%'];

const styles = StyleSheet.create({ whole: { width: '100%' } });

interface ReasonsProps {
  reasons: CancelReason[];
  /** Whose it is, when it is not the user's own. */
  patient?: string;
  /**
   * Gets the key of the reason and a remark, which is the typed text or the reason's own name.
   */
  cancel: (reason: CancelledAppointmentBody) => void;
}

const Reasons = ({
  reasons,
  patient,
  cancel,
  setIsTyping,
}: ReasonsProps & { setIsTyping: (isTyping: boolean) => void }) => {
  const { language } = useText();
  const [chosen, setChosen] = useState<CancelReason>();
  // Outlives a switch to another reason, so the words are still there when the person returns to
  // the free one.
  const [text, setText] = useState('');
  const isOther = chosen?.key === OTHER;
  // Trimmed, so that a text of blanks becomes '' and keeps the button disabled. For the other
  // reasons the name in the current language is sent.
  const remark = isOther ? text.trim() : textOf(chosen, 'name', language);

  return (
    <SheetBody>
      <SheetTitle title="appointment.cancelThisAppointment.title" />
      {!!patient && <SheetText title={patient} />}
      <ReasonChoice
        reasons={reasons}
        titleOf={(reason) => textOf(reason, 'name', language)}
        isOther={({ key }) => key === OTHER}
        chosen={chosen}
        onChoose={setChosen}
        text={text}
        onText={setText}
        onFocus={() => setIsTyping(true)}
        onBlur={() => setIsTyping(false)}
      />
      <Buttons.DefaultButton
        title="appointment.status.CANCELLED"
        disabled={!chosen || (isOther && !remark)}
        onPress={() => cancel({ cancel_reason_key: chosen?.key, cancel_reason_remark: remark ?? '' })}
      />
    </SheetBody>
  );
};

interface ListCancelAppointmentProps extends ReasonsProps {
  sheetRef: Ref<SheetHandle>;
}

/** Asks why the person does not come. New reasons start a new choice. */
export const ListCancelAppointment = ({ sheetRef, reasons, ...props }: ListCancelAppointmentProps) => {
  const [isTyping, setIsTyping] = useState(false);
  // `round` counts the lists seen and serves as the form's key: the first list has 0, the next one
  // 1.
  const [shown, setShown] = useState({ reasons, round: 0 });
  // Set during render, so React starts over before the old choice is shown with new reasons. Lists
  // are compared by identity: a parent that builds an equal array on each render would clear the
  // form each time.
  if (shown.reasons !== reasons) setShown({ reasons, round: shown.round + 1 });
  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={isTyping ? TYPING : RESTING}>
      <Pressable onPress={Keyboard.dismiss} accessible={false} style={styles.whole}>
        <Reasons key={shown.round} reasons={reasons} {...props} setIsTyping={setIsTyping} />
      </Pressable>
    </BottomSheet>
  );
};
