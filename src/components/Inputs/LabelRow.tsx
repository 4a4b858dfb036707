import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

export interface LabelRowProps {
  label?: string | null;
  mandatory?: boolean;
  customlabel?: ReactNode;
  /** Turns the length counter on. */
  maxLength?: number;
  disableLengthLabel?: boolean;
  customLabelStyle?: StyleProp<TextStyle>;
  customMexLengthStyle?: StyleProp<TextStyle>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-end', gap: 8 },
  label: { flexShrink: 1 },
});

/** What stands above a field: its label, and how much of the allowed length its text takes. */
export const LabelRow = (props: LabelRowProps & { length: number }) => {
  const { label, customlabel, maxLength, disableLengthLabel, length } = props;
  const { t } = useText();
  return (
    <View style={styles.row}>
      {customlabel}
      {!!label && (
        <Typography.Default
          title={label}
          mandatory={props.mandatory || t(label).endsWith('*')}
          size={STYLES.SIZE.S20}
          fontFamily={STYLES.FAMILY.REGULAR}
          color={STYLES.GRAY.DARK_SHADE}
          customStyle={[styles.label, props.customLabelStyle]}
        />
      )}
      {!!maxLength && !disableLengthLabel && (
        <Typography.Default
          title={`${length}/${maxLength}`}
          size={STYLES.SIZE.S18}
          fontFamily={STYLES.FAMILY.REGULAR}
          customStyle={[{ marginLeft: 'auto' }, props.customMexLengthStyle]}
        />
      )}
    </View>
  );
};
