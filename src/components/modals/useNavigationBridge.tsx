import { NavigationContainerRefContext, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';

/** Sheets and windows draw outside the tree that opened them; what they hold may navigate all the same. */
export const useNavigationBridge = () => {
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const bridge = (content: ReactNode) => (
    <NavigationContainerRefContext value={container}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>{content}</NavigationRouteContext>
      </NavigationContext>
    </NavigationContainerRefContext>
  );
  return bridge;
};
