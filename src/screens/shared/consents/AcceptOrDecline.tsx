import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Checkbox } from '@/components/Checkbox';
import { STYLES } from '@/constants/styles';

const { BLACK, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  answers: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  decline: { flex: 2 },
  accept: { flex: 3 },
  options: { flexDirection: 'row', gap: 12 },
  option: { flex: 1, minHeight: 48, justifyContent: 'center' },
});

interface AcceptOrDeclineProps {
  canAccept: boolean;
  canDecline: boolean;
  onAccept: () => unknown;
  onDecline: () => unknown;
}

/** The first answer to a document, given with one press. */
export const AcceptOrDecline = ({ canAccept, canDecline, onAccept, onDecline }: AcceptOrDeclineProps) => (
  <View style={styles.answers}>
    <View style={styles.decline}>
      <Buttons.OutlineButton title="login.buttonNoAccept" onPress={onDecline} disabled={!canDecline} />
    </View>
    <View style={styles.accept}>
      <Buttons.DefaultButton title="login.buttonConsent" onPress={onAccept} disabled={!canAccept} />
    </View>
  </View>
);

const OPTIONS = [
  { title: 'login.accept', value: true },
  { title: 'login.buttonNoAccept', value: false },
];

interface AcceptChoiceProps {
  accepts?: boolean;
  onChange: (accepts: boolean) => void;
  disabled?: boolean;
}

/** A later answer, which counts once it is confirmed. */
export const AcceptChoice = ({ accepts, onChange, disabled }: AcceptChoiceProps) => (
  <View style={styles.options} role="radiogroup">
    {OPTIONS.map(({ title, value }) => (
      <View key={title} style={styles.option}>
        <Checkbox.Default
          type="radio"
          text={title}
          value={accepts === value}
          disabled={disabled}
          onPress={() => onChange(value)}
          fontSize={SIZE.S22}
          fontFamilyText={accepts === value ? FAMILY.BOLD : FAMILY.MEDIUM}
          colorText={accepts === value ? BLACK : GRAY.DARK_SHADE}
        />
      </View>
    ))}
  </View>
);
