import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { NotificationItem } from '@/services/types/home';
import { sinceText } from '@/utils/date';
import { textOf } from '@/utils/textOf';

const { BLUE, FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', gap: 14, paddingHorizontal: EDGE, paddingVertical: 16 },
  texts: { flex: 1, gap: 2, marginRight: 22 },
  dot: {
    position: 'absolute',
    top: 26,
    right: EDGE,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: '#FE715D',
  },
});

interface NotificationCardProps {
  item: NotificationItem;
  onPress: (item: NotificationItem) => void;
}

export const NotificationCard = ({ item, onPress }: NotificationCardProps) => {
  const { t, language } = useText();
  const isRead = !!item.acknowledged_at;
  const since = sinceText(item.notified_at || item.created_at, language);
  return (
    <Press onPress={() => onPress(item)} style={[styles.card, { backgroundColor: isRead ? WHITE.WHITE : WHITE.AZURE }]}>
      <Icons.Notification type={item.notification_type} />
      {/* A screen reader begins with it. */}
      {!isRead && <View style={styles.dot} role="img" aria-label={t('notification.unread')} />}
      <View style={styles.texts}>
        <Typography.Default
          title={textOf(item, 'alert_title', language)}
          size={SIZE.S22}
          fontFamily={isRead ? FAMILY.REGULAR : FAMILY.BOLD}
          color={BLUE.CERULEAN}
        />
        <Typography.Default title={textOf(item, 'alert_body', language)} size={SIZE.S21} color={GRAY.DARK_SHADE} />
        {!!since && <Typography.Default title={since} size={SIZE.S18} color={GRAY.DIM_GRAY} />}
      </View>
    </Press>
  );
};
