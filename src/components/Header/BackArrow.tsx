import { useLabel } from '@/components/base/labels';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { useAppNavigation } from '@/utils/navigation';

interface BackArrowProps {
  onPress: () => unknown;
  width?: number;
  height?: number;
  reach: number;
}

export const BackArrow = ({ onPress, width, height, reach }: BackArrowProps) => {
  const label = useLabel();
  return (
    <Press onPress={onPress} reach={reach} aria-label={label('back')} style={{ marginTop: 5 }} testID="back">
      <Icons.Arrow width={width} height={height} />
    </Press>
  );
};

/** The second tap of a trembling finger falls on the arrow of the screen beneath. */
const SAME_PRESS_MS = 400;
let lastLeft = -Infinity;

/** Only a header that goes back by itself needs to stand inside the navigation. */
export const LeaveScreen = (props: Omit<BackArrowProps, 'onPress'>) => {
  const navigation = useAppNavigation();
  const leave = () => {
    const now = performance.now();
    if (now - lastLeft < SAME_PRESS_MS) return;
    lastLeft = now;
    navigation.goBack();
  };
  return <BackArrow {...props} onPress={leave} />;
};
