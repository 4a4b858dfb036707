import { type FlexStyle, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Typography } from '../Typography';
import { Switch, type SwitchProps } from './Switch';

export interface RowProps {
  /** Of the row that holds the switch. */
  width?: FlexStyle['width'];
  /** Where in its row the switch stands. */
  jc?: FlexStyle['justifyContent'];
  circleActiveColor?: string;
}

interface ChoiceSwitchProps extends RowProps, Pick<SwitchProps, 'isOn' | 'onFlip' | 'label'> {
  /** What the switch chooses when it is on, and when it is off. */
  on: string;
  off: string;
}

const CIRCLE = 30;
const BAR = { width: CIRCLE * 2.9, height: 40, color: STYLES.GRAY.GAINSBORO };
/** Small enough for the longest word to stay in the circle. */
const TEXT = { size: STYLES.SIZE.S16, fontFamily: STYLES.FAMILY.MEDIUM, numberOfLines: 1 };

/** Chooses one of two things: the circle names the current one, the bar the other. */
export const ChoiceSwitch = ({ on, off, width, jc, circleActiveColor, ...position }: ChoiceSwitchProps) => {
  const [current, other] = position.isOn ? [on, off] : [off, on];
  return (
    <View style={{ width: width || '100%', flexDirection: 'row', justifyContent: jc || 'flex-end' }}>
      <Switch
        {...position}
        bar={BAR}
        circle={{ size: CIRCLE, color: circleActiveColor || STYLES.ORANGE.YELLOW }}
        offset={4}
        beside={
          <Typography.Default
            {...TEXT}
            title={other}
            color={position.isOn ? STYLES.GRAY.DARK_SHADE : STYLES.GRAY.DIM_GRAY}
          />
        }
        inside={
          <Typography.Default
            {...TEXT}
            title={current}
            color={STYLES.GRAY.DARK_SHADE}
            textAlign="center"
            customStyle={{ width: 40 }}
          />
        }
      />
    </View>
  );
};
