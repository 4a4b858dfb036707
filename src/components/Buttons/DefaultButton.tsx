import { View } from 'react-native';
import { Press, reachFor } from '@/components/base/Press';
import { STYLES } from '@/constants/styles';
import { SideIcon } from './SideIcon';
import { boxStyle, type ButtonProps, colors, rowStyle } from './style';
import { Title } from './Title';
import { usePressGuard } from './usePressGuard';

export const styled = (props: ButtonProps) => ({
  ButtonStyled: boxStyle(props, 'auto', 10),
  ButtonItemBox: rowStyle(props),
});

const COLORS = { idle: STYLES.ORANGE.YELLOW, pressed: STYLES.ORANGE.CARROT };

/** The filled button of the next step. */
export const DefaultButton = (props: ButtonProps) => {
  const { disabled, delay = 1000, leftIcon, rightIcon, rotateLeftIcon = 0, rotateRightIcon = 180 } = props;
  const { ButtonStyled, ButtonItemBox } = styled(props);
  const press = usePressGuard(props.onPress, delay);
  return (
    <Press
      onPress={press}
      disabled={disabled}
      dim={1}
      reach={reachFor(props.height)}
      aria-label={props.accessibilityLabel}
      testID={props.testID}
      style={(pressed) => [colors(props, pressed, COLORS), props.customStyle, ButtonStyled]}
    >
      <View style={ButtonItemBox}>
        <SideIcon icon={leftIcon} rotate={rotateLeftIcon} size={0.02} />
        <Title {...props} />
        <SideIcon icon={rightIcon} rotate={rotateRightIcon} size={0.025} />
      </View>
    </Press>
  );
};
