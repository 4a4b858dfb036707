import {
  type DimensionValue,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { STYLES } from '@/constants/styles';

export interface FieldStyleProps {
  error?: string | null | false;
  editable?: boolean;
  backgroundColor?: string;
  /** The least height: the field grows with its text. */
  height?: DimensionValue;
  color?: string;
  /** The field shows a hint and no text of its own. */
  empty?: boolean;
  multiline?: boolean;
  removeShadow?: boolean;
  customArea?: StyleProp<ViewStyle>;
}

const WIDTH = STYLES.DIMENSIONS_WIDTH;

/** Light enough to tell a hint from a text, dark enough to read it. */
export const HINT = STYLES.GRAY.DIM_GRAY;

export const styles = (props: FieldStyleProps) => ({
  area: StyleSheet.flatten([
    {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      minHeight: props.height || WIDTH * 0.12,
      marginTop: WIDTH * 0.015,
      paddingLeft: WIDTH * 0.02,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: props.error ? STYLES.ORANGE.BITTERSWEET : STYLES.GRAY.GAINSBORO_PASTEL,
      backgroundColor: props.editable === false ? STYLES.GRAY.VERY_LIGHT : props.backgroundColor || STYLES.WHITE.WHITE,
    },
    !props.removeShadow && STYLES.SHADOW_ICON,
    props.customArea,
  ]) as ViewStyle,
  input: {
    flexGrow: 1,
    padding: 5,
    fontFamily: props.empty ? STYLES.FAMILY.REGULAR : STYLES.FAMILY.MEDIUM,
    fontSize: STYLES.SIZE.S22,
    // A browser cuts off what stands outside the line, and Thai stacks marks above and below it.
    lineHeight: Platform.OS === 'web' ? STYLES.SIZE.S22 * 1.6 : undefined,
    color: props.color || STYLES.BLACK,
    textAlignVertical: props.multiline ? 'top' : 'center',
  } as TextStyle,
  Dropdown: { width: '12%', alignItems: 'center', justifyContent: 'center' } as ViewStyle,
});
