import { store, storeOf } from '.';
import { getSteps, setSteps } from './appointment';
import { endHospitalLink, linkState, setSyncHospital } from './hospitalLink';
import { forgetUser } from './loaders/forgetUser';
import { paymentState, setPayment } from './payment';
import { setGuest, userState } from './user';

const above = storeOf('above');
const begun = ({ getState }: typeof store) => [
  getSteps(getState()).item_4,
  paymentState(getState()).step_1,
  linkState(getState()).isSyncHospital,
];

beforeEach(() => {
  store.dispatch(forgetUser());
  store.dispatch(setSteps({ item_4: 'SSO' }));
  store.dispatch(setSyncHospital(true));
});

it('keeps what each flow has begun for it alone, and shares the rest', () => {
  expect(begun(above)).toEqual(['', false, false]);
  above.dispatch(setPayment({ step_1: { id: 8 }, step_2: false }));
  above.dispatch(endHospitalLink());
  above.dispatch(setGuest(true));
  expect(begun(above)).toEqual(['', { id: 8 }, false]);
  expect(begun(store)).toEqual(['SSO', false, true]);
  expect(userState(store.getState()).isGuest).toBe(true);
});

it('takes a late answer for the flow that has asked', async () => {
  await above.dispatch(async (dispatch, getState) => {
    await Promise.resolve();
    dispatch(setSteps({ ...getSteps(getState()), item_9: 'cough' }));
  });
  expect(getSteps(above.getState())).toMatchObject({ item_4: '', item_9: 'cough' });
  expect(getSteps(store.getState())).toEqual({ item_4: 'SSO' });
});

it('forgets the person in every flow', () => {
  above.dispatch(setSteps({ item_4: 'SELFPAY' }));
  above.dispatch(forgetUser());
  expect([begun(store), begun(above)]).toEqual([
    ['', false, false],
    ['', false, false],
  ]);
});
