import Svg, { Circle, Path } from 'react-native-svg';
import { Press, reachFor } from '@/components/base/Press';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

export const ClearButton = ({ onPress }: { onPress?: () => unknown }) => {
  const { t } = useText();
  return (
    <Press
      onPress={onPress}
      reach={reachFor(24, 24)}
      aria-label={t('app.control.clearText')}
      style={{ marginRight: 10 }}
    >
      <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
        <Circle cx={12} cy={12} r={9} stroke={STYLES.ORANGE.YELLOW} strokeWidth={1.5} />
        <Path
          d="M9.17 9.17l5.66 5.66M14.83 9.17l-5.66 5.66"
          stroke={STYLES.ORANGE.YELLOW}
          strokeWidth={1.5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Press>
  );
};
