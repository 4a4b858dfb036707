import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { changeLanguage } from '@/lang';
import { store } from '@/store';
import { modalError, resetAllModal } from '@/store/modal';
import { ItemMember, type ItemMemberProps } from './ItemMember';

const mockNavigate = jest.fn();
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({ navigate: mockNavigate }) }));

beforeAll(() => changeLanguage('en'));

const show = (props: ItemMemberProps) => {
  jest.clearAllMocks();
  store.dispatch(resetAllModal());
  render(
    <Provider store={store}>
      <ItemMember {...props} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button'));
};

const mana = { id: 5, member_user: { profile: { firstname: 'Mana' } }, has_current_family_consent: true };

test('a member opens only as long as he or she agrees, a caregiver always', () => {
  show({ type: 'family', item: mana });
  expect(mockNavigate.mock.calls).toEqual([['InformationFamily', { memberId: 5 }]]);

  show({ type: 'family', item: { ...mana, has_current_family_consent: false } });
  expect(mockNavigate).not.toHaveBeenCalled();
  expect(modalError(store.getState())).toMatchObject({ isOpen: true, description: 'myFamily.pleaseAcceptConsent' });

  show({ type: 'caregiver', item: { id: 6 } });
  expect(mockNavigate.mock.calls).toEqual([['InformationPermissionConsent', { typeFamily: 'caregiver', giverId: 6 }]]);
});

test('another screen decides itself what a card does', () => {
  const onPress = jest.fn();
  show({ type: 'family', item: mana, onPress });
  expect([onPress.mock.calls.length, mockNavigate.mock.calls.length]).toEqual([1, 0]);
});

test('a caregiver goes by the names of the invitation and by words of its own for the relation', () => {
  const giver_user = { profile: { firstname: 'Account', gender: 'male' as const } };
  const relation = { type: 'other', name_en: 'Other' };
  show({
    type: 'caregiver',
    item: { id: 6, giver_firstname: 'Manee', giver_user, giver_relation: relation, giver_relation_other: 'neighbour' },
  });
  for (const text of ['Manee', 'neighbour', 'Male']) expect(screen.getByText(text)).toBeTruthy();
});
