import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { useText } from '@/lang';
import { useAppNavigation } from '@/utils/navigation';

interface BackArrowProps {
  onPress: () => unknown;
  width?: number;
  height?: number;
  reach: number;
}

/** The second tap of a trembling finger falls on the arrow of the screen beneath. */
const SAME_PRESS_MS = 400;
let lastPressed = -Infinity;

export const isSecondTap = (): boolean => performance.now() - lastPressed < SAME_PRESS_MS;

export const BackArrow = ({ onPress, width, height, reach }: BackArrowProps) => {
  const { t } = useText();
  const press = () => {
    onPress();
    lastPressed = performance.now();
  };
  return (
    <Press onPress={press} reach={reach} aria-label={t('common.button.back')} style={{ marginTop: 5 }} testID="back">
      <Icons.Arrow width={width} height={height} />
    </Press>
  );
};

/** Only a header that goes back by itself needs to stand inside the navigation. */
export const LeaveScreen = (props: Omit<BackArrowProps, 'onPress'>) => {
  const navigation = useAppNavigation();
  const leave = () => {
    if (!isSecondTap()) navigation.goBack();
  };
  return <BackArrow {...props} onPress={leave} />;
};
