import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Header } from '@/components/Header';
import { ToggleSwitch } from '@/components/ToggleSwitch';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { handleDisplayName } from '@/screens/shared/display';
import { DozEdave } from '@/screens/shared/DozEdave';
import { SelectCurrentHospital } from '@/screens/shared/hospitals/SelectCurrentHospital';
import { useAppSelector } from '@/store';
import { userState } from '@/store/user';
import { formatNum } from '@/utils/format';
import { useAppNavigation } from '@/utils/navigation';
import { settings } from '@/utils/settings';
import { HotMenu } from './HotMenu';
import { NotificationBell } from './NotificationBell';

const { BLUE, FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  content: { paddingHorizontal: EDGE, paddingTop: 8, paddingBottom: EDGE, gap: 14 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  greeting: { flex: 1 },
  name: { marginTop: -8, lineHeight: Math.round(SIZE.S30 * 1.4) },
  choice: { flexDirection: 'row', alignItems: 'stretch', gap: 10 },
  hospital: { flex: 1 },
  menu: { marginHorizontal: -12, paddingTop: 4 },
});

const LARGE = { size: SIZE.S30, fontFamily: FAMILY.BOLD, color: BLUE.CERULEAN, accessibilityRole: 'header' } as const;

/** The name has a line of its own, as long as it may be. */
const Greeting = ({ children }: { children: ReactNode }) => {
  const { user } = useAppSelector(userState);
  const name = handleDisplayName(user);
  const greeting = user.patients?.length ? 'home.hi' : 'home.welcome';
  return (
    <View>
      <View style={styles.top}>
        <View style={styles.greeting}>
          <Typography.Default title={greeting} {...(name ? { size: SIZE.S21, color: GRAY.DARK_SHADE } : LARGE)} />
        </View>
        {children}
      </View>
      {!!name && (
        <Typography.Default {...LARGE} customStyle={styles.name}>
          {name}
        </Typography.Default>
      )}
    </View>
  );
};

/** Who is here, at which hospital, and the shortcuts. */
export const HomeHeader = () => {
  const { isGuest, dozEdave } = useAppSelector(userState);
  const { navigate } = useAppNavigation();
  const { t } = useText();
  const point = (dozEdave && dozEdave.dozedave_member?.point) || 0;
  return (
    <Header.Home>
      <View style={styles.content}>
        <Greeting>
          {settings.env === 'dev' && <ToggleSwitch.QAR width="auto" />}
          {!isGuest && <NotificationBell onPress={() => navigate(ROUTER_PATH.HOME_STACK.NOTIFICATION)} />}
        </Greeting>
        <View style={styles.choice}>
          <View style={styles.hospital}>
            <SelectCurrentHospital enableText={false} />
          </View>
          {!isGuest && (
            <Press
              onPress={() => navigate(ROUTER_PATH.BOTTOM_BAR.MYCOINS_STACK)}
              aria-label={`${t('common.tabBottom.coins')} ${formatNum(point)}`}
            >
              <DozEdave point={point} />
            </Press>
          )}
        </View>
        <View style={styles.menu}>
          <HotMenu />
        </View>
      </View>
    </Header.Home>
  );
};
