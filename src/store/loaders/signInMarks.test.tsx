import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useWayOut } from './signInMarks';

const leave = jest.fn();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const Stack = createNativeStackNavigator();

const Other = () => null;
const FirstOfFlow = () => {
  useWayOut(leave);
  return null;
};

const ways = {
  'a later step and back to this one': () => {
    navigation.dispatch(StackActions.push('PinCode'));
    navigation.goBack();
  },
  'a later step in its place': () => navigation.dispatch(StackActions.replace('PinCode')),
  'a later step that lies open beneath': () =>
    navigation.dispatch(CommonActions.navigate('PinCode', {}, { pop: true })),
  'the arrow': () => navigation.goBack(),
  'a swipe': () => navigation.dispatch(StackActions.pop(1)),
  'a message that leads home': () => navigation.dispatch(CommonActions.navigate('TabStack', {}, { pop: true })),
  'another screen alone': () => navigation.reset({ routes: [{ name: 'TabStack' }] }),
};

test.each<[keyof typeof ways, number]>([
  ['a later step and back to this one', 0],
  ['a later step in its place', 0],
  ['a later step that lies open beneath', 0],
  ['the arrow', 1],
  ['a swipe', 1],
  ['a message that leads home', 1],
  ['another screen alone', 1],
])('%s: the flow was left %s times', async (way, times) => {
  leave.mockClear();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="TabStack" component={Other} />
        <Stack.Screen name="PinCode" component={Other} />
        <Stack.Screen name="FirstOfFlow" component={FirstOfFlow} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.dispatch(StackActions.push('PinCode')));
  await act(async () => navigation.dispatch(StackActions.push('FirstOfFlow')));
  await act(async () => ways[way]());
  expect(leave).toHaveBeenCalledTimes(times);
});
