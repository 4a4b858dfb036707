import '@/platform/random';
import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { StatusBar } from 'expo-status-bar';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Dimensions, Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { analytics } from '@/platform/analytics';
import { backButton } from '@/platform/backButton';
import { orientation } from '@/platform/orientation';
import { store, storeOf } from '@/store';
import { AFTER_FIRST_SCREEN_MS } from '@/utils/firstLook';
import { flowOf } from '@/utils/flows';
import { front } from '@/utils/front';
import { navigationOf } from '@/utils/navigation';
import { GestureRoot } from '@/components/base/GestureRoot';
import { loadSheets, SheetHost } from '@/components/modals/BottomSheet';
import { Ground } from '@/components/modals/Ground';
import { ModalsInside, ModalsOutside } from '@/screens/shared/modals/GlobalModals';
import { NO_SWIPE, route, type RouteEntry } from '@/screens/shared/route';
import { loadAhead } from './ahead';
import { allRoutes } from './allRoutes';
import { AuthStack } from './AuthStack';
import {
  EventControl,
  HttpErrorControl,
  MQttManage,
  NotificationControl,
  PaymentControl,
  UpdateControl,
  VisitManager,
  VisitQuestion,
} from './controls';
import { PreStack } from './PreStack';
import { QarStack } from './QarStack';
import { RestoredFirst } from './RestoredFirst';
import { ReturnToVisit } from './ReturnToVisit';
import { TabStack } from './TabStack';

const Stack = createNativeStackNavigator();

/** The way in for what stands outside the container. */
const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
const appNavigation = navigationOf(navigation);

const rootRoutes: RouteEntry[] = [
  route(ROUTER_PATH.STARTER, AuthStack),
  route(ROUTER_PATH.PRE_STACK, PreStack),
  route(ROUTER_PATH.QAR_STACK, QarStack, NO_SWIPE),
  ...allRoutes,
];

const InFlow = ({ route, children }: { route: { key: string }; children: ReactElement }) => (
  <Provider store={storeOf(flowOf(route.key))}>{children}</Provider>
);

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: STYLES.WHITE.WHITE } };

/** Without them nothing is drawn until they are measured. A phone knows its own from the start, and a browser has none. */
const edges = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const currentRoute = () => navigation.getCurrentRoute()?.name;

/** In a wide browser window the app stands in the middle, as wide as a large phone. A phone's screen may turn. */
const frame = {
  flex: 1,
  width: '100%',
  maxWidth: Platform.OS === 'web' ? STYLES.DIMENSIONS_WIDTH : undefined,
  alignSelf: 'center',
} as const;

export const Routers = () => {
  const reported = useRef<string | undefined>(undefined);
  // Nothing opens a window before the first screen stands: they are made one drawing later.
  const [hasWindows, setHasWindows] = useState(false);

  useEffect(() => {
    void orientation.lockPortrait();
  }, []);

  // Asked last: a screen that nothing lies beneath leads home, and the app closes only there.
  useEffect(
    () =>
      backButton.listen(() => {
        const leads = appNavigation.canGoBack();
        if (leads) appNavigation.goBack();
        return leads;
      }),
    [],
  );

  const reportScreen = async () => {
    const name = currentRoute();
    if (!name || name === reported.current) return;
    loadAhead(name);
    await analytics.logScreenView({ screen_name: name, screen_class: name });
    reported.current = name;
  };

  return (
    <Provider store={store}>
      <RestoredFirst>
        <SafeAreaProvider initialMetrics={edges}>
          <GestureRoot style={frame}>
            <StatusBar style="dark" />
            {/* Links are no routes: whoever follows one must still unlock the app. */}
            <NavigationContainer
              ref={navigation}
              theme={theme}
              navigationInChildEnabled
              documentTitle={{ enabled: false }}
              onReady={() => {
                front.follow(() => navigation.getRootState());
                front.changed();
                reported.current = currentRoute();
                loadAhead(reported.current);
                requestAnimationFrame(() => setTimeout(setHasWindows, 0, true));
                setTimeout(() => loadSheets().catch(() => undefined), AFTER_FIRST_SCREEN_MS);
              }}
              onStateChange={() => {
                front.changed();
                void reportScreen();
              }}
            >
              <NotificationControl />
              <MQttManage />
              <VisitManager />
              <Ground>
                <Stack.Navigator
                  initialRouteName={ROUTER_PATH.STARTER}
                  screenOptions={{ headerShown: false }}
                  screenLayout={InFlow}
                >
                  {/* Named in a function: its code runs when it first opens. */}
                  <Stack.Screen name={ROUTER_PATH.TAB_STACK} getComponent={() => TabStack} />
                  {rootRoutes.map((entry) => (
                    <Stack.Screen key={entry.name} {...entry} />
                  ))}
                </Stack.Navigator>
                <ReturnToVisit />
              </Ground>
              {hasWindows && <VisitQuestion />}
              {hasWindows && <ModalsInside />}
            </NavigationContainer>
            <HttpErrorControl navigation={appNavigation} />
            <EventControl />
            <PaymentControl />
            <UpdateControl navigation={appNavigation} />
            {hasWindows && <SheetHost />}
            {hasWindows && <ModalsOutside />}
          </GestureRoot>
        </SafeAreaProvider>
      </RestoredFirst>
    </Provider>
  );
};
