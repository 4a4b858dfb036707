import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { flowInFront } from './flows';
import { front } from './front';
import { type AppNavigation, navigationOf, useAppNavigation } from './navigation';

const Root = createNativeStackNavigator();
const SignIn = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

/** The navigation of the screen that was drawn last. */
const here: { navigation?: AppNavigation } = {};
const Screen = () => {
  const navigation = useAppNavigation();
  useEffect(() => {
    Object.assign(here, { navigation });
  });
  return null;
};

const Starter = () => (
  <SignIn.Navigator>
    <SignIn.Screen name="Login" component={Screen} />
    <SignIn.Screen name="InputLogin" component={Screen} />
  </SignIn.Navigator>
);

const TabStack = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="HomeStack" component={Screen} />
    <Tabs.Screen name="MyHealthStack" component={Screen} />
  </Tabs.Navigator>
);

const container = createNavigationContainerRef<Record<string, object | undefined>>();
const outside = navigationOf(container);

/** The open routes of the root, and the one in front. */
const standing = () => ({
  root: container.getRootState()?.routes.map(({ name }) => name),
  front: container.getCurrentRoute()?.name,
});

const start = (initialRouteName: string) =>
  render(
    <NavigationContainer
      ref={container}
      navigationInChildEnabled
      onReady={() => front.follow(() => (container.isReady() ? container.getRootState() : undefined))}
      onStateChange={front.changed}
    >
      <Root.Navigator initialRouteName={initialRouteName}>
        <Root.Screen name="StarterStack" component={Starter} />
        <Root.Screen name="TabStack" component={TabStack} />
        <Root.Screen name="PreHome" component={Screen} />
        <Root.Screen name="AccountSetting" component={Screen} />
        <Root.Screen name="ChangePinCode" component={Screen} />
        <Root.Screen name="InputLogin" component={Screen} />
      </Root.Navigator>
    </NavigationContainer>,
  );

it('reaches a tab from a screen above the tabs, and leaves nothing above them', () => {
  start('TabStack');
  act(() => outside.navigate('AccountSetting'));
  act(() => here.navigation?.navigate('ChangePinCode'));
  act(() => here.navigation?.navigate('MyHealthStack'));
  expect(standing()).toEqual({ root: ['TabStack'], front: 'MyHealthStack' });
});

it('returns to a screen that is already open', () => {
  start('TabStack');
  act(() => outside.navigate('AccountSetting'));
  act(() => here.navigation?.navigate('ChangePinCode'));
  act(() => here.navigation?.navigate('AccountSetting'));
  expect(standing()).toEqual({ root: ['TabStack', 'AccountSetting'], front: 'AccountSetting' });
});

it('stays within the sign-in for its own names, and resets the whole app from there', () => {
  start('StarterStack');
  act(() => here.navigation?.navigate('InputLogin'));
  expect(standing()).toEqual({ root: ['StarterStack'], front: 'InputLogin' });
  act(() => here.navigation?.reset('PreHome'));
  expect(standing()).toEqual({ root: ['PreHome'], front: 'PreHome' });
});

it('leads home from a screen that nothing lies beneath, and no further', () => {
  start('AccountSetting');
  expect(here.navigation?.canGoBack()).toBe(true);
  act(() => here.navigation?.goBack());
  expect(standing()).toEqual({ root: ['TabStack'], front: 'HomeStack' });
  expect(outside.canGoBack()).toBe(false);
});

it.each(['StarterStack', 'PreHome'])('leads nobody past %s', (name) => {
  start(name);
  act(() => outside.goBack());
  expect(standing().root).toEqual([name]);
});

it('reaches a tab also where no tabs lie beneath', () => {
  start('AccountSetting');
  act(() => here.navigation?.navigate('MyHealthStack'));
  expect(standing()).toEqual({ root: ['TabStack'], front: 'MyHealthStack' });
});

it('opens a message above what the person is doing, and nothing that follows it closes that', () => {
  start('TabStack');
  act(() => outside.navigate('AccountSetting'));
  act(() => outside.navigate('ChangePinCode'));
  const before = ['TabStack', 'AccountSetting', 'ChangePinCode'];

  act(() => outside.interrupt('AccountSetting' as never, { about: 1 } as never));
  act(() => outside.interrupt('AccountSetting' as never, { about: 1 } as never));
  expect(standing().root).toEqual([...before, 'AccountSetting']);
  const goThereAndBack = () => {
    act(() => here.navigation?.navigate('ChangePinCode'));
    expect(standing().root).toEqual([...before, 'AccountSetting', 'ChangePinCode']);
    act(() => here.navigation?.backTo('AccountSetting'));
  };
  goThereAndBack();
  // The way back has taken the parameters with which the message had opened it.
  goThereAndBack();
  act(() => outside.goBack());
  expect(standing()).toEqual({ root: before, front: 'ChangePinCode' });
});

it('leads home, but no further than to what a message has interrupted', () => {
  start('TabStack');
  act(() => outside.navigate('AccountSetting'));
  act(() => outside.interrupt('ChangePinCode' as never, { about: 1 } as never));
  act(() => here.navigation?.navigate('InputLogin'));
  act(() => here.navigation?.goHome());
  expect(standing()).toEqual({ root: ['TabStack', 'AccountSetting'], front: 'AccountSetting' });
  act(() => here.navigation?.goHome());
  expect(standing()).toEqual({ root: ['TabStack'], front: 'HomeStack' });

  act(() => outside.navigate('MyHealthStack'));
  act(() => outside.interrupt('ChangePinCode' as never, { about: 1 } as never));
  act(() => here.navigation?.goHome());
  expect(standing()).toEqual({ root: ['TabStack'], front: 'HomeStack' });
});

it('goes on with the same flow, whatever takes the place of its screens; only a message begins another', () => {
  start('TabStack');
  act(() => outside.navigate('AccountSetting'));
  const first = flowInFront();
  act(() => outside.interrupt('ChangePinCode' as never, { about: 2 } as never));
  const second = flowInFront();
  expect(second).not.toBe(first);
  act(() => here.navigation?.replace('InputLogin'));
  act(() => here.navigation?.navigate('AccountSetting'));
  expect([standing().root, flowInFront()]).toEqual([
    ['TabStack', 'AccountSetting', 'InputLogin', 'AccountSetting'],
    second,
  ]);

  act(() => outside.pop(2));
  expect(flowInFront()).toBe(first);
  act(() => here.navigation?.replace('ChangePinCode'));
  expect(flowInFront()).toBe(first);
});
