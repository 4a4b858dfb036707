import { Pressable } from 'react-native';
import { Typography } from '@/components/Typography';

interface SwitchProps {
  isToggle?: boolean;
  setIsToggle?: (value: boolean) => void;
  width?: `${number}%`;
  jc?: string;
}

const Default = ({ isToggle = false, setIsToggle, width = '100%' }: SwitchProps) => (
  <Pressable
    role="switch"
    aria-checked={isToggle}
    onPress={() => setIsToggle?.(!isToggle)}
    style={{ width, alignItems: 'flex-end', minHeight: 44 }}
  >
    <Typography.Default title={isToggle ? 'EN' : 'ไทย'} />
  </Pressable>
);

const QAR = ({ width }: SwitchProps) => <Default width={width} />;

export const ToggleSwitch = { Default, QAR };
