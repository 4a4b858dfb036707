/*
 * Composes the outlined button from the same parts as the filled one, but ties the left icon and
 * the title into a group of their own, apart from the right icon.
 */
import { View, type ViewStyle } from 'react-native';
import { STYLES } from '@/constants/styles';
import { SideIcon } from './SideIcon';
import { boxStyle, type ButtonProps, rowStyle, stretches } from './style';
import { Title } from './Title';
import { Titled } from './Titled';

export const styled = (props: ButtonProps) => ({
  ButtonStyled: boxStyle(props, 'auto'),
  ButtonItemBox: rowStyle(props),
});

/**
 * The fill stays white under a press, so the dimming and the frame's colour show it.
 */
const FILLS = { idle: STYLES.WHITE.WHITE, pressed: STYLES.WHITE.WHITE };
/**
 * Shrinking lets a long title wrap instead of pushing the right icon out.
 */
const GROUP: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 10, flexShrink: 1 };

/** The white button with a coloured frame, for what is not the next step. */
export const OutlineButton = (props: ButtonProps) => (
  <Titled button={props} delay={500} dim={0.5} fills={FILLS} styles={styled(props)}>
    <View style={[GROUP, stretches(props) && { flexGrow: 1 }]}>
      <SideIcon icon={props.leftIcon} rotate={props.rotateLeftIcon ?? 0} size={0.03} />
      <Title {...props} />
    </View>
    <SideIcon icon={props.rightIcon} rotate={props.rotateRightIcon ?? 180} size={0.03} />
  </Titled>
);
