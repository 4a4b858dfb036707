import * as alerts from '@/platform/alert';
import { backButton } from '@/platform/backButton';
import { moves, renderScreen } from '@/testing/screen';
import { AndroidBackControl, type AndroidBackControlProps } from './AndroidBackControl';

const alert = jest.spyOn(alerts, 'showAlert').mockImplementation(() => undefined);
const answer = (button: string) =>
  alert.mock.calls
    .at(-1)?.[2]
    ?.find(({ text }) => text === button)
    ?.onPress?.();

const place = (props: AndroidBackControlProps) => {
  const listen = jest.spyOn(backButton, 'listen').mockReturnValue(() => undefined);
  renderScreen(<AndroidBackControl {...props} />);
  return listen.mock.calls.at(-1)![0];
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => {
  jest.runAllTimers();
  jest.useRealTimers();
});

test('two quick presses ask once whether to leave the app, two slow ones do not', () => {
  const press = place({ exit: true });
  press();
  jest.advanceTimersByTime(1001);
  press();
  expect(alert).not.toHaveBeenCalled();
  press();
  press();
  expect(alert).toHaveBeenCalledTimes(1);

  answer('ยกเลิก');
  press();
  expect(alert).toHaveBeenCalledTimes(2);

  const dismiss = alert.mock.calls.at(-1)?.[3];
  dismiss?.();
  press();
  expect(alert).toHaveBeenCalledTimes(3);
  answer('ยกเลิก');
});

test('a question comes before the action, and runs its own on yes', () => {
  const [action, alertAction] = [jest.fn(), jest.fn()];
  place({ alert: true, alertTitle: 'ออกหรือไม่', action, alertAction })();
  answer('ใช่');
  expect(alertAction).toHaveBeenCalledTimes(1);
  expect(action).not.toHaveBeenCalled();
});

test.each<[string, AndroidBackControlProps, unknown[]]>([
  ['goes back', {}, [['goBack']]],
  ['does nothing where it shall not', { do_nothing: true }, []],
  [
    'opens the named screen before anything else',
    { route: 'Login', exit: true, do_nothing: true },
    [['replace', 'Login']],
  ],
])('%s', (_, props, expected) => {
  expect(place(props)()).toBe(true);
  expect(moves).toEqual(expected);
});
