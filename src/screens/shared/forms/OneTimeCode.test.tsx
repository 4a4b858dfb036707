import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';
import { changeLanguage } from '@/lang';
import { OneTimeCode } from './OneTimeCode';
import { useOneTimeCode } from './useOneTimeCode';

const request = jest.fn();
const send = jest.fn();

const Screen = () => {
  const state = useOneTimeCode({ refCode: 'ABCD', request });
  return (
    <>
      <OneTimeCode state={state} />
      <Button title="Send" onPress={() => void state.send(send)} />
    </>
  );
};

const pass = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

beforeEach(async () => {
  await changeLanguage('en');
  jest.useFakeTimers();
  render(<Screen />);
});
afterEach(() => jest.useRealTimers());

test('keeps the digits of a pasted code', () => {
  const field = screen.getByLabelText('OTP Verification');
  fireEvent.changeText(field, '123 456 789');
  expect(field).toHaveProp('value', '123456');
});

test.each([
  ['a refused code gives way to the next digit', { success: false, status: 401, data: { error_code: 'X' } }, '7'],
  ['one without an answer stays', { success: false }, '123456'],
])('%s', async (_, reply, then) => {
  const field = screen.getByLabelText('OTP Verification');
  fireEvent.changeText(field, '123456');
  send.mockResolvedValueOnce(reply);
  await act(async () => fireEvent.press(screen.getByText('Send')));
  expect(field).toHaveProp('value', '123456');
  fireEvent.changeText(field, '1234567');
  expect(field).toHaveProp('value', then);
});

test('offers another code after a minute, and again when sending it fails', async () => {
  screen.getByText('01:00');
  await pass(1);
  screen.getByText('00:59');
  expect(screen.queryByRole('link')).toBeNull();

  await pass(59);
  request.mockResolvedValueOnce({ success: false });
  await act(async () => fireEvent.press(screen.getByRole('link')));
  screen.getByText('Ref Code : ABCD');

  request.mockResolvedValueOnce({ success: true, data: { ref_no: 'EFGH' } });
  await act(async () => fireEvent.press(screen.getByRole('link')));
  screen.getByText('Ref Code : EFGH');
  screen.getByText('01:00');
});

test('counts the time that the phone slept', async () => {
  jest.setSystemTime(Date.now() + 40_000);
  await pass(1);
  screen.getByText('00:19');
});
