import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Default, type TypographyProps } from './Default';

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
  return {
    container: [
      { flexDirection: 'row', alignItems: props.alignItems || 'center', gap: props.gap || 5 },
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
  const { container, borderStyle } = style(props);
  const { title, subtitle, numberOfLines, onPress, fontStyle, textAlign, children } = props;
  const shared: TypographyProps = { numberOfLines, onPress, fontStyle, textAlign };
  return (
    <View style={container}>
      <View style={borderStyle} />
      <View style={{ flexShrink: 1 }}>
        {!!title && (
          <Default
            {...shared}
            accessibilityRole="header"
            title={title}
            size={props.size}
            fontFamily={props.fontFamily || STYLES.FAMILY.MEDIUM}
            color={props.color || STYLES.BLUE.CERULEAN}
            customStyle={props.customTextStyle}
          />
        )}
        {!!subtitle && (
          <Default
            {...shared}
            title={subtitle}
            size={props.subSize}
            fontFamily={props.subFontFamily || STYLES.FAMILY.MEDIUM}
            color={props.subColor || STYLES.BLUE.CERULEAN}
            customStyle={props.customSubTextStyle}
          />
        )}
        {children}
      </View>
    </View>
  );
};
