import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { Checkbox } from '@/components/Checkbox';
import { STYLES } from '@/constants/styles';
import type { ConsentCode } from '@/services/types/core';

const { BLACK, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  refuse: { flex: 2 },
  accept: { flex: 3 },
  option: { flex: 1, minHeight: 48, justifyContent: 'center' },
});

const OPTIONS = [
  { id: 0, title: 'login.accept', value: true },
  { id: 1, title: 'login.buttonNoAccept', value: false },
];

interface ConsentAnswerProps {
  code?: ConsentCode;
  /** Whether the document has been seen to its end. */
  isRead: boolean;
  onAnswer: (isApproved: boolean) => unknown;
}

/** Two buttons for the first answer; later a choice that starts from what holds now. */
export const ConsentAnswer = ({ code, isRead, onAnswer }: ConsentAnswerProps) => {
  const isApproved = code?.is_approved === true;
  // Who has refused before must choose: nobody shares health records by pressing on.
  const [accepts, setAccepts] = useState<boolean | undefined>(isApproved || undefined);

  if (!code?.created_at && !isApproved) {
    return (
      <BottomBar isRow>
        <View style={styles.refuse}>
          <Buttons.OutlineButton title="login.buttonNoAccept" disabled={!isRead} onPress={() => onAnswer(false)} />
        </View>
        <View style={styles.accept}>
          <Buttons.DefaultButton title="login.buttonConsent" disabled={!isRead} onPress={() => onAnswer(true)} />
        </View>
      </BottomBar>
    );
  }
  return (
    <BottomBar>
      <View style={styles.row} role="radiogroup">
        {OPTIONS.map(({ id, title, value }) => (
          <View key={id} style={styles.option}>
            <Checkbox.Default
              type="radio"
              text={title}
              value={accepts === value}
              onPress={() => setAccepts(value)}
              fontSize={SIZE.S22}
              fontFamilyText={accepts === value ? FAMILY.BOLD : FAMILY.MEDIUM}
              colorText={accepts === value ? BLACK : GRAY.DARK_SHADE}
            />
          </View>
        ))}
      </View>
      <Buttons.DefaultButton
        title="common.button.confirm"
        disabled={accepts === undefined || (!code?.created_at && !isRead)}
        onPress={() => accepts !== undefined && onAnswer(accepts)}
      />
    </BottomBar>
  );
};
