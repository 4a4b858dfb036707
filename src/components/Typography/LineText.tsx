import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Default } from './Default';

export interface LineTextProps {
  title?: string | null;
  subtitle?: string | null;
  children?: ReactNode;
  numberOfLines?: number;
  onPress?: () => void;
  borderColor?: string;
  width?: number;
  height?: number;
  gap?: number;
  alignItems?: ViewStyle['alignItems'];
  size?: number;
  fontFamily?: string;
  color?: string;
  subSize?: number;
  subFontFamily?: string;
  subColor?: string;
  fontStyle?: TextStyle['fontStyle'];
  textAlign?: TextStyle['textAlign'];
  customTextStyle?: StyleProp<TextStyle>;
  customSubTextStyle?: StyleProp<TextStyle>;
  customStyle?: StyleProp<ViewStyle>;
}

export const style = (props: LineTextProps) => {
  const borderColor = props.borderColor || STYLES.ORANGE.YELLOW;
  const text = (size?: number, fontFamily?: string, color?: string): TextStyle => ({
    fontSize: size || STYLES.SIZE.S18,
    fontFamily: fontFamily || STYLES.FAMILY.MEDIUM,
    // The family's own weight.
    fontWeight: undefined,
    fontStyle: props.fontStyle || 'normal',
    color: color || STYLES.BLUE.CERULEAN,
    textAlign: props.textAlign,
  });
  return {
    textStyle: StyleSheet.flatten([text(props.size, props.fontFamily, props.color), props.customTextStyle]),
    subTextStyle: StyleSheet.flatten([
      text(props.subSize, props.subFontFamily, props.subColor),
      props.customSubTextStyle,
    ]),
    container: [
      {
        flexDirection: 'row',
        alignItems: props.alignItems || (props.subtitle ? 'flex-start' : 'center'),
        gap: props.gap || 5,
      },
      props.customStyle,
    ] as StyleProp<ViewStyle>,
    borderStyle: {
      width: props.width || 4,
      height: props.height || 26,
      borderRadius: 3,
      borderWidth: 1,
      borderColor,
      backgroundColor: borderColor,
    } as ViewStyle,
  };
};

/** The title of a section, with a coloured bar at its side. */
export const LineText = (props: LineTextProps) => {
  const { container, borderStyle, textStyle, subTextStyle } = style(props);
  const { title, subtitle, numberOfLines, onPress, children } = props;
  const shared = { numberOfLines, onPress };
  return (
    <View style={container}>
      <View style={borderStyle} />
      <View style={{ flexShrink: 1 }}>
        {!!title && <Default {...shared} accessibilityRole="header" title={title} customStyle={textStyle} />}
        {!!subtitle && <Default {...shared} title={subtitle} customStyle={subTextStyle} />}
        {children}
      </View>
    </View>
  );
};
