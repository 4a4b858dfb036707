import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Typography } from '@/components/Typography';
import { lang } from '@/lang';
import { crashReports } from '@/platform/crashReports';
import { moves, renderScreen } from '@/testing/screen';
import { lazyScreen } from './lazyScreen';

const Page = () => <Typography.Default title="The page" />;

/** A code that comes, or doesn't, when the test says so. */
const slowCode = () => {
  const asked: { come: () => void; fail: () => void }[] = [];
  const load = jest.fn(
    () =>
      new Promise<{ default: typeof Page }>((resolve, reject) => {
        asked.push({ come: () => resolve({ default: Page }), fail: () => reject(new Error('offline')) });
      }),
  );
  return { load, last: () => asked[asked.length - 1] };
};

it('shows a screen as soon as its code is there, not 300 ms later, and the next time at once', async () => {
  const { load, last } = slowCode();
  const Screen = lazyScreen(load);
  const opened = render(<Screen />);
  expect(screen.queryByText('The page')).toBeNull();

  // Outside of act, React takes the time that it takes in the app.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  last().come();
  await new Promise((resolve) => setTimeout(resolve, 100));
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  expect(screen.getByText('The page')).toBeTruthy();

  opened.unmount();
  render(<Screen />);
  expect(screen.getByText('The page')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(1);
});

it('says that the code did not come, and asks for it again when the person does', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { load, last } = slowCode();
  const Screen = lazyScreen(load);
  renderScreen(<Screen />);
  await act(async () => last().fail());

  fireEvent.press(screen.getByRole('button', { name: lang.th.translation['app.retry'] }));
  await act(async () => last().come());
  expect(screen.getByText('The page')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(2);
});

it('leads back from a screen that breaks, and reports why', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const report = jest.spyOn(crashReports, 'recordError').mockResolvedValue('done');
  const error = new Error('broken');
  const Broken = () => {
    throw error;
  };
  const Screen = lazyScreen(async () => ({ default: Broken }));
  renderScreen(<Screen />);
  await act(async () => undefined);
  expect(report).toHaveBeenCalledWith(error);
  fireEvent.press(screen.getByTestId('back'));
  expect(moves).toEqual([['goBack']]);
});
