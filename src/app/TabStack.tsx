import { type BottomTabBarButtonProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import type { RouteParams } from '@/constants/routeParams';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { AppointmentStep1 } from '@/screens/appointment';
import { Home } from '@/screens/home';
import { MyHealthHome } from '@/screens/myhealth';
import { MyCoinsHome, MyProfileHome } from '@/screens/profile';
import { useAppDispatch, useAppSelector } from '@/store';
import { openModalGuest } from '@/store/modal';
import { userState } from '@/store/user';
import { useParams } from '@/utils/navigation';

export const stylesBottomTab = StyleSheet.create({
  bottomNav: {
    display: 'flex',
    position: 'absolute',
    height: 80,
    borderTopWidth: 0,
    shadowColor: STYLES.BLACK,
    shadowOffset: { width: 0, height: 15 },
    shadowOpacity: 0.5,
    shadowRadius: 10,
    elevation: 5,
  },
  icon: { width: 25, height: 25, resizeMode: 'contain', marginBottom: 3 },
});

const styles = StyleSheet.create({
  /**
   * As wide as its title, and what is left is shared: on a narrow phone the long ones need it. On a phone the bar's own
   * `flex` would win over `flexBasis`.
   */
  item: { flex: 0, flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  column: { flex: 1, justifyContent: 'space-between', alignItems: 'center', marginTop: 15 },
  button: { alignItems: 'center', minHeight: 44, width: '100%' },
});

/** The five English titles fill a narrow phone. */
const TITLE = STYLES.IS_NARROW ? STYLES.SIZE.S12 : STYLES.SIZE.S16;

interface TabButtonProps {
  toolkit: BottomTabBarButtonProps;
  title: string;
  iconActive: ImageSourcePropType;
  iconInActive: ImageSourcePropType;
  /** A guest is asked to sign in instead. Absent for the tab that is open to all. */
  isGuest?: boolean;
}

const TabButton = ({ toolkit, title, iconActive, iconInActive, isGuest }: TabButtonProps) => {
  const dispatch = useAppDispatch();
  const { t } = useText();
  const selected = !!toolkit['aria-selected'];
  return (
    <View style={styles.column}>
      <Press
        dim={1}
        style={styles.button}
        disabled={!!toolkit.disabled}
        onPress={(event) => (isGuest ? dispatch(openModalGuest()) : toolkit.onPress?.(event))}
        role="tab"
        aria-selected={selected}
        aria-label={t(title)}
      >
        <Image source={selected ? iconActive : iconInActive} style={stylesBottomTab.icon} />
        <Typography.Default
          title={title}
          size={TITLE}
          fontFamily={STYLES.FAMILY.BOLD}
          color={selected ? STYLES.BLUE.CERULEAN : STYLES.GRAY.GRAY_LAMBO}
          numberOfLines={1}
        />
      </Press>
    </View>
  );
};

const { BOTTOM_BAR } = ROUTER_PATH;

const TABS = [
  {
    name: BOTTOM_BAR.HOME_STACK,
    component: Home,
    title: 'common.tabBottom.home',
    iconActive: require('@/assets/images/icons/homeActive.png'),
    iconInActive: require('@/assets/images/icons/homeInActive.png'),
    open: true,
  },
  {
    name: BOTTOM_BAR.MYHEALTH_STACK,
    component: MyHealthHome,
    title: 'common.tabBottom.myHealth',
    iconActive: require('@/assets/images/icons/folderActive.png'),
    iconInActive: require('@/assets/images/icons/folderInActive.png'),
  },
  {
    name: BOTTOM_BAR.APPOINTMENT_STACK,
    component: AppointmentStep1,
    title: 'common.tabBottom.appointment',
    iconActive: require('@/assets/images/icons/calendarActive.png'),
    iconInActive: require('@/assets/images/icons/calendarInActive.png'),
    fullScreen: true,
  },
  {
    name: BOTTOM_BAR.MYCOINS_STACK,
    component: MyCoinsHome,
    title: 'common.tabBottom.coins',
    iconActive: require('@/assets/images/icons/coinActive.png'),
    iconInActive: require('@/assets/images/icons/coinInActive.png'),
  },
  {
    name: BOTTOM_BAR.MYPROFILE_STACK,
    component: MyProfileHome,
    title: 'common.tabBottom.profile',
    iconActive: require('@/assets/images/icons/userActive.png'),
    iconInActive: require('@/assets/images/icons/userInActive.png'),
  },
];

const Tab = createBottomTabNavigator();

/** The mark at the lower edge of a phone that is worked by gestures lies below the titles and hides nothing. */
const GESTURE_MARK = 34;
const ICON_AND_TITLE = 66;

export const TabStack = () => {
  const { onAnnoucement }: Partial<NonNullable<RouteParams['TabStack']>> = useParams<'TabStack'>();
  const { isGuest } = useAppSelector(userState);
  const { bottom } = useSafeAreaInsets();
  // Where Android shows its three buttons, they would lie upon the titles.
  const overButtons = bottom > GESTURE_MARK && { height: ICON_AND_TITLE + bottom };

  useEffect(() => {
    onAnnoucement?.();
    // Once for each tab stack, not whenever the parameters change.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <Tab.Navigator
      initialRouteName={BOTTOM_BAR.HOME_STACK}
      screenOptions={{
        headerShown: false,
        tabBarStyle: [stylesBottomTab.bottomNav, overButtons],
        tabBarItemStyle: styles.item,
      }}
    >
      {TABS.map(({ name, component, title, iconActive, iconInActive, open, fullScreen }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={component}
          options={{
            ...(fullScreen && { tabBarStyle: { display: 'none' } }),
            tabBarButton: (toolkit) => (
              <TabButton
                toolkit={toolkit}
                title={title}
                iconActive={iconActive}
                iconInActive={iconInActive}
                isGuest={open ? undefined : isGuest}
              />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
};
