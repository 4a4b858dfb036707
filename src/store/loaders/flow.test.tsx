import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useWayBack } from './flow';

const leave = jest.fn();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const Stack = createNativeStackNavigator();

const Other = () => null;
const FirstOfFlow = () => {
  useWayBack(leave);
  return null;
};

const ways = {
  'the next screen and back to this one': () => {
    navigation.dispatch(StackActions.push('Next'));
    navigation.goBack();
  },
  'a screen that takes its place': () => navigation.dispatch(StackActions.replace('Next')),
  'the end of the flow': () => navigation.reset({ routes: [{ name: 'Next' }] }),
  'the arrow': () => navigation.goBack(),
  'a swipe': () => navigation.dispatch(StackActions.pop(1)),
};

test.each<[keyof typeof ways, number]>([
  ['the next screen and back to this one', 0],
  ['a screen that takes its place', 0],
  ['the end of the flow', 0],
  ['the arrow', 1],
  ['a swipe', 1],
])('%s: the flow was left %s times', async (way, times) => {
  leave.mockClear();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="Before" component={Other} />
        <Stack.Screen name="FirstOfFlow" component={FirstOfFlow} />
        <Stack.Screen name="Next" component={Other} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => navigation.dispatch(StackActions.push('FirstOfFlow')));
  await act(async () => ways[way]());
  expect(leave).toHaveBeenCalledTimes(times);
});
