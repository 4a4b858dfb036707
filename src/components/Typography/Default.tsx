import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Text } from '../base/Text';
import { cutLine } from '../Cards/cutLine';
import { plainText } from './plainText';
import { textColor } from './textColors';
import { wholeWords } from './wholeWords';

export interface TypographyProps {
  /** A translation key, or a text that shows unchanged. */
  title?: string | null;
  /** Shown when there is no title. */
  children?: ReactNode;
  numberOfLines?: number;
  onPress?: () => void;
  selectable?: boolean;
  /** Ends in a red star, whether or not the text has one of its own. */
  mandatory?: boolean;
  size?: number;
  fontFamily?: string;
  fontStyle?: TextStyle['fontStyle'];
  fontWeight?: TextStyle['fontWeight'];
  color?: string;
  textAlign?: TextStyle['textAlign'];
  customStyle?: StyleProp<TextStyle>;
  accessibilityRole?: 'header' | 'link' | 'text' | 'button' | 'alert';
  testID?: string;
}

const { FAMILY } = STYLES;

/** Android chooses the face by weight as well as by family; elsewhere the family alone decides. */
const weightOf = ({ fontFamily, fontWeight }: TypographyProps): TextStyle['fontWeight'] => {
  if (Platform.OS === 'ios') return fontWeight;
  if (Platform.OS === 'web') return undefined;
  if (fontFamily === FAMILY.LIGHT || fontFamily === FAMILY.REGULAR) return '100';
  if (fontFamily === FAMILY.MEDIUM || fontFamily === FAMILY.BOLD) return '600';
  return undefined;
};

export const style = (props: TypographyProps) => {
  const custom: TextStyle = StyleSheet.flatten(props.customStyle) ?? {};
  const fontSize = custom.fontSize || props.size || STYLES.SIZE.S18;
  const textStyle: TextStyle = {
    fontFamily: props.fontFamily || FAMILY.REGULAR,
    fontStyle: props.fontStyle || 'normal',
    fontWeight: weightOf(props),
    textAlign: props.textAlign,
    // Thai stacks vowels and tone marks above and below the line.
    lineHeight: (props.numberOfLines ?? 0) > 1 ? cutLine(fontSize) : Math.round(fontSize * 1.5),
    ...custom,
    color: textColor(custom.color || props.color || STYLES.BLACK),
    fontSize,
  };
  return { textStyle };
};

/** The one text view of the app. */
export const Default = (props: TypographyProps) => {
  const { t } = useText();
  const { children, numberOfLines = 0, onPress, selectable, mandatory, accessibilityRole, testID } = props;
  const title = plainText(`${props.title ?? ''}`);
  // No colon stands alone on a line.
  const looked = t(title).replace(/ :/g, '\u00A0:');
  const text = mandatory ? looked.replace(/ ?\*$/, '') : looked;
  // The app's own texts know no other words than the dictionary; names come from the servers.
  const given = text === title ? text || children : undefined;
  return (
    <Text
      style={style(props).textStyle}
      numberOfLines={numberOfLines}
      onPress={onPress}
      selectable={selectable}
      accessibilityRole={accessibilityRole ?? (onPress ? 'link' : undefined)}
      testID={testID}
    >
      {typeof given === 'string' && numberOfLines !== 1 ? wholeWords(given) : text || children}
      {mandatory && <Text style={{ color: 'red' }}>*</Text>}
    </Text>
  );
};
