import { act, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { familyService } from '@/services/familyService';
import { store } from '@/store';
import { modalError } from '@/store/modal';
import { blur, focus, renderScreen } from '@/testing/screen';
import MyFamilyHome from './MyFamilyHome';

const members = jest.spyOn(familyService, 'GET_MY_MEMBERS_LIST');
const givers = jest.spyOn(familyService, 'GET_MY_GIVERS_LIST');

const show = async (params = {}) => {
  jest.clearAllMocks();
  members.mockResolvedValue({ success: true, data: [{ id: 5, member_user: { profile: { firstname: 'Mana' } } }] });
  givers.mockResolvedValue({ success: true, data: [] });
  await changeLanguage('en');
  const { reopen } = renderScreen(<MyFamilyHome />, params);
  await act(async () => undefined);
  return reopen;
};

test('a message about caregivers turns the open screen to them and loads anew, each time', async () => {
  const reopen = await show();
  const add = () => screen.queryByRole('button', { name: /caregiver/i });
  expect(add()).toBeNull();
  await reopen({ isNotifiction: 'myFamily.caregiver' });
  expect(add()).toBeTruthy();
  await reopen({ isNotifiction: 'myFamily.caregiver' });
  expect(givers).toHaveBeenCalledTimes(3);
});

test('a list that cannot be loaded again stays, and only whoever has just changed it is told', async () => {
  const reopen = await show();
  members.mockResolvedValue({ success: false, status: 500 });
  await blur();
  await focus();
  expect(modalError(store.getState()).isOpen).toBe(false);
  await reopen({ isNotifiction: 'myFamily.membership' });
  expect(screen.getByText('Mana')).toBeTruthy();
  expect(modalError(store.getState()).isOpen).toBe(true);
});
