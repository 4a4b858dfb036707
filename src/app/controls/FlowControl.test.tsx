import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { getSteps, initialSteps, setSteps } from '@/store/appointment';
import { paymentState, setPayment } from '@/store/payment';
import { setSyncHospital, userState } from '@/store/user';
import { front } from '@/utils/front';
import { sparing } from '@/utils/sparingCall';
import { FlowControl } from './FlowControl';

const message = { invoice_id: 8 };
const PLACES: Record<string, object | undefined> = { TabStack: undefined, AppointmentStep8: undefined, message };

const look = (...open: string[]) =>
  act(async () => {
    front.follow(() => ({ routes: open.map((name) => ({ key: name, name, params: PLACES[name] })) }));
    front.changed();
  });

const begun = () => [
  getSteps(store.getState()).item_4,
  userState(store.getState()).isSyncHospital,
  paymentState(store.getState()).step_1,
];

beforeEach(async () => {
  sparing.interrupt('PaymentDetails', message);
  store.dispatch(setSteps({ ...initialSteps, item_4: 'SSO' }));
  store.dispatch(setSyncHospital(true));
  store.dispatch(setPayment({ step_1: { id: 7 }, step_2: false }));
  render(
    <Provider store={store}>
      <FlowControl />
    </Provider>,
  );
  await look('TabStack', 'AppointmentStep8');
  await look('TabStack', 'AppointmentStep8', 'message');
  store.dispatch(setSteps({ ...initialSteps, item_4: 'SELFPAY' }));
  store.dispatch(setPayment({ step_1: { id: 8 }, step_2: false }));
});
afterEach(() => front.follow(() => undefined));

it('what was begun does not bend what a message leads to, and is there again afterwards', async () => {
  expect(begun()).toEqual(['SELFPAY', false, { id: 8 }]);
  await look('TabStack', 'AppointmentStep8');
  expect(begun()).toEqual(['SSO', true, { id: 7 }]);
});

it('what was begun does not come back to somebody who has left it', async () => {
  await look('TabStack');
  expect(begun()).toEqual(['SELFPAY', false, { id: 8 }]);
});
