import { fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { store } from '@/store';
import { modalError, resetAllModal } from '@/store/modal';
import { moves, renderScreen } from '@/testing/screen';
import { ItemMember, type ItemMemberProps } from './ItemMember';

beforeAll(() => changeLanguage('en'));

const show = (props: ItemMemberProps) => {
  store.dispatch(resetAllModal());
  renderScreen(<ItemMember {...props} />);
  fireEvent.press(screen.getByRole('button'));
};

const mana = { id: 5, member_user: { profile: { firstname: 'Mana' } }, has_current_family_consent: true };

test('a member opens only as long as he or she agrees, a caregiver always', () => {
  show({ type: 'family', item: mana });
  expect(moves).toEqual([['navigate', 'InformationFamily', { memberId: 5 }]]);

  show({ type: 'family', item: { ...mana, has_current_family_consent: false } });
  expect(moves).toEqual([]);
  expect(modalError(store.getState())).toMatchObject({ isOpen: true, description: 'myFamily.pleaseAcceptConsent' });

  show({ type: 'caregiver', item: { id: 6 } });
  expect(moves).toEqual([['navigate', 'InformationPermissionConsent', { typeFamily: 'caregiver', giverId: 6 }]]);
});

test('another screen decides itself what a card does', () => {
  const onPress = jest.fn();
  show({ type: 'family', item: mana, onPress });
  expect([onPress.mock.calls.length, moves.length]).toEqual([1, 0]);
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
