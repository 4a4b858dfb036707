import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

const { BLUE, FAMILY, SIZE } = STYLES;

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  total: { flex: 1 },
  button: { width: '40%' },
});

interface TotalBarProps {
  /** As it is to be read, without a sign. */
  total: string;
  disabled?: boolean;
  onPress: () => unknown;
}

/** What it costs, and the way on. */
export const TotalBar = ({ total, disabled, onPress }: TotalBarProps) => {
  const { t } = useText();
  return (
    <View style={styles.bar}>
      <Typography.Default
        // The sign stays with its number.
        title={t('myPackage.totalCart', { bath: total }).replace('฿ ', '฿\u00a0')}
        size={SIZE.S24}
        fontFamily={FAMILY.BOLD}
        color={BLUE.CERULEAN}
        customStyle={styles.total}
      />
      <View style={styles.button}>
        <Buttons.DefaultButton title="healthPackage.buyNow" disabled={disabled} onPress={onPress} />
      </View>
    </View>
  );
};
