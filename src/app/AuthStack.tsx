import { authRoutes } from '@/screens/auth';
import { nestedStack } from './nestedStack';

export const AuthStackNavigator = authRoutes;

export const AuthStack = nestedStack(AuthStackNavigator);
