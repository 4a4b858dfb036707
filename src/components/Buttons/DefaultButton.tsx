/*
 * Composes the filled button from the shared box, the guarded press and a title between two
 * optional icons. Colours, guard and box live in the frame around them; only the defaults are set
 * here.
 */
import { STYLES } from '@/constants/styles';
import { SideIcon } from './SideIcon';
import { boxStyle, type ButtonProps, rowStyle } from './style';
import { Title } from './Title';
import { Titled } from './Titled';

/**
 * The 10 is the side padding when `ph` is missing or 0.
 */
export const styled = (props: ButtonProps) => ({
  ButtonStyled: boxStyle(props, 'auto', 10),
  ButtonItemBox: rowStyle(props),
});

const FILLS = { idle: STYLES.ORANGE.YELLOW, pressed: STYLES.ORANGE.CARROT };

/** The filled button of the next step. */
export const DefaultButton = (props: ButtonProps) => (
  <Titled button={props} delay={1000} dim={1} fills={FILLS} styles={styled(props)}>
    <SideIcon icon={props.leftIcon} rotate={props.rotateLeftIcon ?? 0} size={0.02} />
    <Title {...props} />
    <SideIcon icon={props.rightIcon} rotate={props.rotateRightIcon ?? 180} size={0.025} />
  </Titled>
);
