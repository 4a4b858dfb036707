import type { NavigationState } from '@react-navigation/native';
import type { RouteName } from '@/constants/routeNames';
import { leaveLink } from './leaveLink';

const LINK = ['ConfirmInputLogin', 'ConfirmOTPLogin'];

test.each<[string, string[], RouteName[], string[]]>([
  [
    'from home',
    ['TabStack', 'ChoseHospital', ...LINK],
    ['ProfileDetails'],
    ['TabStack:TabStack', 'ProfileDetails:new'],
  ],
  [
    'from the profile',
    ['TabStack', 'ProfileDetails', 'ChoseHospital', ...LINK],
    ['ProfileDetails'],
    ['TabStack:TabStack', 'ProfileDetails:ProfileDetails'],
  ],
  ['from the sign-in screens', ['StarterStack'], ['ProfileDetails'], ['TabStack:new', 'ProfileDetails:new']],
  [
    'from a booking',
    ['TabStack', 'AppointmentStep2', ...LINK],
    ['AppointmentStep5', 'MarketingPolicy'],
    ['TabStack:TabStack', 'AppointmentStep2:AppointmentStep2', 'AppointmentStep5:new', 'MarketingPolicy:new'],
  ],
])('%s', (_, open, names, after) => {
  const dispatch = jest.fn();
  leaveLink({ getParent: () => undefined, dispatch } as unknown as Parameters<typeof leaveLink>[0], names);
  const state = { routes: open.map((name) => ({ name, key: name })) } as NavigationState;
  const { routes, index } = dispatch.mock.calls[0][0](state).payload;
  expect(routes.map(({ name, key = 'new' }: { name: string; key?: string }) => `${name}:${key}`)).toEqual(after);
  expect(index).toBe(after.length - 1);
});
