/*
 * Builds a component that holds a native stack navigator of its own, with one screen for each
 * route entry, inside a safe area provider.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { RouteEntry } from '@/screens/shared/route';

export const nestedStack = (entries: RouteEntry[], initialRouteName?: string) => {
  // Created once per call and outside Nested: created during a render, it would be a new navigator
  // each time and lose its state.
  const Stack = createNativeStackNavigator();
  const Nested = () => (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName={initialRouteName}>
        {entries.map((entry) => (
          <Stack.Screen key={entry.name} {...entry} />
        ))}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
  return Nested;
};
