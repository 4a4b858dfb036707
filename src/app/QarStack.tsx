import { ConnectIot, TermsOfUse } from '@/screens/profile';
import { route, type RouteEntry } from '@/screens/shared/route';
import { qarRoutes } from '@/screens/teleconsultation';
import { nestedStack } from './nestedStack';

export const QarStackNavigator: RouteEntry[] = [
  ...qarRoutes,
  route('TermOfOnlineService', TermsOfUse),
  route('ConnectIot', ConnectIot),
];

export const QarStack = nestedStack(QarStackNavigator, 'Promote');
