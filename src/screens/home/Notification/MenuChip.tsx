import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import type { NotificationCategory } from './categories';

const { FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minWidth: 72,
    minHeight: 44,
    paddingHorizontal: 16,
    borderRadius: 20,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#FE715D' },
});

interface MenuChipProps {
  category: NotificationCategory;
  onPress: (category: NotificationCategory) => void;
}

export const MenuChip = ({ category, onPress }: MenuChipProps) => {
  const { t, language } = useText();
  const { check, hasSeen } = category;
  return (
    <Press
      role="tab"
      aria-selected={check}
      onPress={() => onPress(category)}
      style={[styles.chip, { backgroundColor: check ? GREEN.PERSIAN : GRAY.GAINSBORO }]}
    >
      <Typography.Default
        title={textOf(category, 'title', language)}
        size={SIZE.S21}
        fontFamily={check ? FAMILY.BOLD : undefined}
        color={check ? WHITE.WHITE : GRAY.DARK_SHADE}
      />
      {hasSeen && (
        <View style={styles.dot} role="img" aria-label={t('notification.unread')} testID={`unread-${category.type}`} />
      )}
    </Press>
  );
};
