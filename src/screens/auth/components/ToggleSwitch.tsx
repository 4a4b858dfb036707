import { useEffect, useState } from 'react';
import { Animated, type FlexStyle, StyleSheet, View } from 'react-native';
import { useLabel } from '@/components/base/labels';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { Event } from '@/utils/Event';

const CIRCLE = 30;
const BAR = CIRCLE * 2.9;
const OFFSET = 4;
const TRAVEL = BAR - CIRCLE - 2 * OFFSET;

const styles = StyleSheet.create({
  bar: { width: BAR, height: 40, borderRadius: 30, backgroundColor: STYLES.GRAY.GAINSBORO, justifyContent: 'center' },
  circle: { position: 'absolute', left: OFFSET, width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2 },
  centred: { alignItems: 'center', justifyContent: 'center' },
  other: { position: 'absolute', width: BAR - CIRCLE - 2 * OFFSET },
});

interface RowProps {
  width?: FlexStyle['width'];
  /** Where in its row the switch stands. */
  jc?: FlexStyle['justifyContent'];
  circleActiveColor?: string;
}

interface SwitchProps extends RowProps {
  isOn: boolean;
  onFlip: (isOn: boolean) => void;
  label: string;
  on: string;
  off: string;
}

/** The circle names the current choice, the bar the other one. */
const Switch = ({ isOn, onFlip, label, on, off, width = '100%', jc = 'flex-end', circleActiveColor }: SwitchProps) => {
  const [place] = useState(() => new Animated.Value(isOn ? TRAVEL : 0));
  useEffect(() => {
    const slide = Animated.timing(place, { toValue: isOn ? TRAVEL : 0, duration: 150, useNativeDriver: false });
    slide.start();
    return () => slide.stop();
  }, [isOn, place]);

  const text = { size: STYLES.SIZE.S20, fontFamily: STYLES.FAMILY.MEDIUM, numberOfLines: 1 };
  const fill = { backgroundColor: circleActiveColor || STYLES.ORANGE.YELLOW, transform: [{ translateX: place }] };
  return (
    <View style={{ width, flexDirection: 'row', justifyContent: jc }}>
      <Press role="switch" aria-checked={isOn} aria-label={label} reach={4} onPress={() => onFlip(!isOn)}>
        <View style={styles.bar}>
          <View style={[styles.other, styles.centred, isOn ? { left: OFFSET } : { right: OFFSET }]}>
            <Typography.Default
              {...text}
              title={isOn ? off : on}
              color={isOn ? STYLES.GRAY.DARK_SHADE : STYLES.GRAY.DIM_GRAY}
            />
          </View>
          <Animated.View style={[styles.circle, styles.centred, fill]}>
            <Typography.Default {...text} title={isOn ? on : off} color={STYLES.GRAY.DARK_SHADE} />
          </Animated.View>
        </View>
      </Press>
    </View>
  );
};

interface ToggleProps extends RowProps {
  /** On means English. */
  isToggle: boolean;
  setIsToggle: (isToggle: boolean) => void;
}

const Default = ({ isToggle, setIsToggle, ...row }: ToggleProps) => (
  <Switch {...row} isOn={isToggle} onFlip={setIsToggle} label={useLabel()('language')} on="EN" off="ไทย" />
);

/** Moves a development build between its own mode and the telemedicine brand's. */
const QAR = (row: RowProps) => {
  const { is_vitaroConfig } = useAppSelector(userState);
  const [isOn, setOn] = useState(!is_vitaroConfig);
  useEffect(() => Event.emit('MODE_QAR', isOn), [isOn]);
  return <Switch {...row} isOn={isOn} onFlip={setOn} label={useLabel()('teleconsultation')} on="QAR" off="VT" />;
};

export const ToggleSwitch = { Default, QAR };
