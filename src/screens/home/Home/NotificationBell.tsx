import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';

const BADGE = 18;

const styles = StyleSheet.create({
  area: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: 4,
    // A wide count grows to the right, away from the bell.
    left: 23,
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: 4,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: STYLES.RED.ORANGE,
  },
  count: { lineHeight: BADGE },
});

/** The bell with the number of unread notifications. */
export const NotificationBell = ({ onPress }: { onPress: () => void }) => {
  const { notificationCount } = useAppSelector(userState);
  const { t } = useText();
  const count = notificationCount > 99 ? '99+' : `${notificationCount}`;
  const hasNews = notificationCount > 0;
  const label = t('notification.notification');
  return (
    <Press onPress={onPress} style={styles.area} aria-label={hasNews ? `${label} ${count}` : label}>
      <Icons.Bell width={30} height={30} />
      {hasNews && (
        <View style={styles.badge}>
          <Typography.Default
            title={count}
            size={STYLES.SIZE.S10}
            fontFamily={STYLES.FAMILY.BOLD}
            color={STYLES.WHITE.WHITE}
            customStyle={styles.count}
          />
        </View>
      )}
    </Press>
  );
};
