import { NavigationContainerRefContext, NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { ReactReduxContext } from 'react-redux';

/** Sheets and windows draw outside the tree that opened them; what they hold may navigate, and belongs to the same flow. */
export const useNavigationBridge = () => {
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const flow = useContext(ReactReduxContext);
  const bridge = (content: ReactNode) => (
    <NavigationContainerRefContext value={container}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={route}>
          <ReactReduxContext value={flow}>{content}</ReactReduxContext>
        </NavigationRouteContext>
      </NavigationContext>
    </NavigationContainerRefContext>
  );
  return bridge;
};
