import { View, type ViewStyle } from 'react-native';
import { Press, reachFor } from '@/components/base/Press';
import { STYLES } from '@/constants/styles';
import { SideIcon } from './SideIcon';
import { boxStyle, type ButtonProps, colors, rowStyle, stretches } from './style';
import { Title } from './Title';
import { usePressGuard } from './usePressGuard';

export const styled = (props: ButtonProps) => ({
  ButtonStyled: boxStyle(props, 'auto'),
  ButtonItemBox: rowStyle(props),
});

const COLORS = { idle: STYLES.WHITE.WHITE, pressed: STYLES.WHITE.WHITE };
const GROUP: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 10, flexShrink: 1 };

/** The white button with a coloured frame, for what is not the next step. */
export const OutlineButton = (props: ButtonProps) => {
  const { disabled, delay = 500, leftIcon, rightIcon, rotateLeftIcon = 0, rotateRightIcon = 180 } = props;
  const { ButtonStyled, ButtonItemBox } = styled(props);
  const press = usePressGuard(props.onPress, delay);
  return (
    <Press
      onPress={press}
      disabled={disabled}
      dim={0.5}
      reach={reachFor(props.height)}
      aria-label={props.accessibilityLabel}
      testID={props.testID}
      style={(pressed) => [colors(props, pressed, COLORS), props.customStyle, ButtonStyled]}
    >
      <View style={ButtonItemBox}>
        <View style={[GROUP, stretches(props) && { flexGrow: 1 }]}>
          <SideIcon icon={leftIcon} rotate={rotateLeftIcon} size={0.03} />
          <Title {...props} />
        </View>
        <SideIcon icon={rightIcon} rotate={rotateRightIcon} size={0.03} />
      </View>
    </Press>
  );
};
