import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Mark, type MarkProps } from './Mark';

export interface CheckboxProps extends MarkProps {
  onPress?: () => unknown;
  text?: string | null;
  fontSize?: number;
  fontFamilyText?: string;
  colorText?: string;
  textContainerStyle?: StyleProp<ViewStyle>;
  disabled?: boolean;
  /** What a screen reader says when there is no `text`. */
  accessibilityLabel?: string;
  testID?: string;
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  text: { flexShrink: 1, marginLeft: 10 },
});

export const roleOf = (type?: string) => {
  if (type === 'radio') return 'radio';
  return type === 'addition' || type === 'subtraction' ? 'button' : 'checkbox';
};

/** Shows `value` and reports presses; whoever draws it decides what is chosen. */
export const Default = (props: CheckboxProps) => {
  const { value, type, onPress, text, disabled, customStyle } = props;
  return (
    <Press
      onPress={onPress}
      disabled={disabled}
      role={roleOf(type)}
      aria-checked={roleOf(type) === 'button' ? undefined : !!value}
      aria-label={props.accessibilityLabel}
      testID={props.testID}
      reach={12}
      style={[styles.control, customStyle]}
    >
      {(pressed) => (
        <>
          <Mark {...props} pressed={pressed} />
          {!!text && (
            <View style={[styles.text, props.textContainerStyle]}>
              <Typography.Default
                title={text}
                size={props.fontSize || STYLES.SIZE.S20}
                fontFamily={props.fontFamilyText || STYLES.FAMILY.MEDIUM}
                color={props.colorText}
              />
            </View>
          )}
        </>
      )}
    </Press>
  );
};
