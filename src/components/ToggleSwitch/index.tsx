import { useEffect, useState } from 'react';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { Event } from '@/utils/Event';
import { ChoiceSwitch, type RowProps } from './ChoiceSwitch';
import { Switch } from './Switch';

export interface ToggleProps {
  isToggle: boolean;
  setIsToggle: (isToggle: boolean) => void;
}

/** The language of the app: on means English. */
const Default = ({ isToggle, setIsToggle, ...row }: ToggleProps & RowProps) => (
  <ChoiceSwitch
    {...row}
    isOn={!!isToggle}
    onFlip={setIsToggle}
    label={useText().t('app.control.english')}
    on="EN"
    off="ไทย"
  />
);

/** Moves a development build between the app's own mode and the telemedicine brand's. */
const QAR = (row: RowProps) => {
  const { is_vitaroConfig } = useAppSelector(userState);
  const [isOn, setOn] = useState(!is_vitaroConfig);
  useEffect(() => Event.emit('MODE_QAR', isOn), [isOn]);
  return (
    <ChoiceSwitch
      {...row}
      isOn={isOn}
      onFlip={setOn}
      label={useText().t('app.control.teleconsultation')}
      on="QAR"
      off="VT"
    />
  );
};

const CIRCLE = 21;

/** Switches one thing on or off. */
const Circle = ({ isToggle, setIsToggle, accessibilityLabel }: ToggleProps & { accessibilityLabel?: string }) => (
  <Switch
    isOn={!!isToggle}
    onFlip={setIsToggle}
    label={accessibilityLabel}
    bar={{ width: CIRCLE * 2.6, height: 27, color: isToggle ? STYLES.ORANGE.YELLOW : STYLES.GRAY.GAINSBORO }}
    circle={{ size: CIRCLE, color: STYLES.WHITE.WHITE }}
    offset={3}
  />
);

export const ToggleSwitch = { QAR, Default, Circle } as const;
