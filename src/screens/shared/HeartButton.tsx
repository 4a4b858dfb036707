import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

const styles = StyleSheet.create({
  circle: {
    ...STYLES.SHADOW_ICON,
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.WHITE.WHITE,
  },
});

/** Marks something as liked, or takes the mark back. */
export const HeartButton = ({ isLiked, onPress }: { isLiked: boolean; onPress: () => unknown }) => {
  const { t } = useText();
  return (
    <Press
      onPress={onPress}
      role="switch"
      aria-checked={isLiked}
      aria-label={t('common.favorites.like')}
      style={styles.circle}
    >
      <Icons.Heart tintColor={isLiked && STYLES.RED.ORANGE} />
    </Press>
  );
};
