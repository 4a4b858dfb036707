import { ROUTER_PATH } from '@/constants/routerPath';
import { PreHome } from '@/screens/preHome';
import { nestedStack } from './nestedStack';
import { route, type RouteEntry } from '@/screens/shared/route';

export const PreHomeStackStackNavigator: RouteEntry[] = [route(ROUTER_PATH.PRE_STACK, PreHome)];

export const PreStack = nestedStack(PreHomeStackStackNavigator);
