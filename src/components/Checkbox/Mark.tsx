import { useEffect, useRef, useState } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/base/Text';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';

export type MarkType = 'checkbox' | 'radio' | 'addition' | 'subtraction';

export interface MarkProps {
  value?: boolean | null;
  type?: MarkType | (string & {});
  size?: number;
  /** While checked. */
  fillColor?: string;
  /** While unchecked. */
  unfillColor?: string;
  borderInnerColor?: string;
  borderColor?: string;
  borderRadius?: number;
  tintColor?: string;
  customStyle?: StyleProp<ViewStyle>;
}

const SIGNS: Record<string, string> = { addition: '+', subtraction: '-' };

const Sign = ({ value, type = '', size = 20, tintColor }: MarkProps) => {
  if (type in SIGNS) {
    return (
      <Text style={{ fontSize: size / 2, lineHeight: size / 2 + 2, fontWeight: '900', color: STYLES.GRAY.ECLIPSE }}>
        {SIGNS[type]}
      </Text>
    );
  }
  if (!value) return null;
  if (type === 'radio') return <Icons.RadioCheckMark width={10} height={10} tintColor={tintColor} />;
  const side = type === 'checkbox' ? 10 : size * 0.6;
  return <Icons.CheckMark width={side} height={side} tintColor={tintColor} />;
};

/** The box of a check control. It gives way while whatever it belongs to is pressed. */
export const Mark = ({ pressed, ...props }: MarkProps & { pressed?: boolean }) => {
  const [scale] = useState(() => new Animated.Value(1));
  const wasPressed = useRef(false);

  useEffect(() => {
    if (!!pressed === wasPressed.current) return;
    wasPressed.current = !!pressed;
    const useNativeDriver = Platform.OS !== 'web';
    const bounce = Animated.spring(scale, { toValue: pressed ? 0.8 : 1, friction: 4, tension: 200, useNativeDriver });
    bounce.start();
    return () => bounce.stop();
  }, [pressed, scale]);

  const size = props.size || 20;
  const box: ViewStyle = {
    width: size,
    height: size,
    borderWidth: 1,
    borderRadius: props.borderRadius || size / 2,
    borderColor: props.borderInnerColor || props.borderColor || STYLES.YELLOW.SIMILAR,
    backgroundColor: props.value ? props.fillColor || STYLES.YELLOW.SIMILAR : props.unfillColor || STYLES.WHITE.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
  };
  return (
    <Animated.View style={[box, { transform: [{ scale }] }]}>
      <Sign {...props} size={size} />
    </Animated.View>
  );
};
