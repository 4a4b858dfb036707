import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  whole: { width: '100%', paddingHorizontal: 20, gap: 16 },
  choice: { alignItems: 'center', borderRadius: 12, padding: 12, backgroundColor: STYLES.GREEN.GLACIER_BAY },
});

interface SummaryProps {
  label: string;
  value?: string;
  disabled?: boolean;
  confirm: () => void;
}

/** What the person has chosen, in words, above the button that takes it over. */
export const Summary = ({ label, value, disabled, confirm }: SummaryProps) => (
  <View style={styles.whole}>
    <View style={styles.choice}>
      <Typography.Default title={label} size={STYLES.SIZE.S20} color={STYLES.GRAY.DARK_SHADE} />
      <Typography.Default
        title={value || '-'}
        size={STYLES.SIZE.S26}
        fontFamily={STYLES.FAMILY.BOLD}
        color={STYLES.BLUE.CERULEAN}
        textAlign="center"
      />
    </View>
    <Buttons.DefaultButton title="common.button.confirm" disabled={disabled} onPress={confirm} />
  </View>
);
