import { View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

const SHIFT = 2;

/** A thin bar across the screen that shows how far the person has come, from 0 to 1. */
const Bar = ({ progress = 0.1 }: { progress?: number }) => {
  const { t } = useText();
  const share = Math.round(Math.min(1, Math.max(0, progress)) * 100);
  return (
    <View
      role="progressbar"
      aria-label={t('app.control.progress')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={share}
      style={{
        width: STYLES.DIMENSIONS_WIDTH + 10,
        height: 7,
        marginLeft: -SHIFT,
        marginRight: SHIFT,
        backgroundColor: STYLES.GRAY.VERY_LIGHT,
      }}
    >
      <View style={{ width: `${share}%`, height: '100%', backgroundColor: STYLES.GREEN.BERMUDA }} />
    </View>
  );
};

export const Progress = { Bar } as const;
