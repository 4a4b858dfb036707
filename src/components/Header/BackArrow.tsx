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

/** Only a header that goes back by itself needs to stand inside the navigation. */
export const LeaveScreen = (props: Omit<BackArrowProps, 'onPress'>) => {
  const navigation = useAppNavigation();
  return <BackArrow {...props} onPress={navigation.goBack} />;
};
