import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Provider } from 'react-redux';
import { useBackButton } from '@/hooks/useBackButton';
import { backButton } from '@/platform/backButton';
import { store } from '@/store';
import { closeModalLoading, openModalLoading } from '@/store/modal';
import { front } from '@/utils/front';
import { Press } from '../base/Press';
import { Text } from '../base/Text';
import { Ground } from './Ground';
import { Loading } from './Loading';
import { Window, WindowHost } from './Window';

const App = ({ isOpen = false, isTold = false }) => (
  <>
    <Ground>
      <Text>screen</Text>
    </Ground>
    <Window isOpen={isTold} isOfApp level="card">
      <Text>message</Text>
    </Window>
    <Window isOpen={isOpen} isOfApp>
      <Text>window</Text>
    </Window>
    <WindowHost />
    <Provider store={store}>
      <Loading />
    </Provider>
  </>
);

const told = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation(() => {});
afterEach(() => void jest.useRealTimers());

const seen = { includeHiddenElements: false };
const reachable = () => [
  ...['screen', 'window', 'message'].filter((text) => screen.queryByText(text, seen)),
  ...screen
    .queryAllByRole('progressbar', seen)
    .map((sign) => sign.props['aria-label'] ?? sign.props.accessibilityLabel),
];

test('a screen reader reaches only what lies above everything else', () => {
  const { rerender } = render(<App />);
  expect(reachable()).toEqual(['screen']);
  rerender(<App isOpen />);
  expect(reachable()).toEqual(['window']);
  rerender(<App isOpen isTold />);
  expect(reachable()).toEqual(['message']);
  rerender(<App isTold />);
  expect(reachable()).toEqual(['message']);
  rerender(<App />);
  expect(reachable()).toEqual(['screen']);
});

test('the loading modal hides what it covers, and leaves a message in reach', () => {
  const { rerender } = render(<App isOpen />);
  act(() => void store.dispatch(openModalLoading()));
  expect(reachable()).toEqual(['กรุณารอสักครู่']);
  rerender(<App isOpen isTold />);
  expect(reachable()).toEqual(['message']);
  rerender(<App isOpen />);
  act(() => void store.dispatch(closeModalLoading()));
  expect(reachable()).toEqual(['window']);
  rerender(<App />);
  expect(reachable()).toEqual(['screen']);
});

test('a screen reader returns to what was pressed first, once all that it has led to has closed', () => {
  jest.useFakeTimers();
  const view = (isAsking: boolean, isTold: boolean) => (
    <>
      <Ground>
        <Press onPress={() => {}} testID="delete" />
      </Ground>
      <Window isOpen={isAsking} isOfApp>
        <Press onPress={() => {}} testID="yes" />
      </Window>
      <Window isOpen={isTold} isOfApp level="card" />
      <WindowHost />
      <Provider store={store}>
        <Loading />
      </Provider>
    </>
  );
  const press = (name: string) => fireEvent.press(screen.getByTestId(name), { currentTarget: name });
  const wait = () => act(() => jest.advanceTimersByTime(50));
  const { rerender } = render(view(false, false));
  press('delete');
  rerender(view(true, false));
  press('yes');
  act(() => void store.dispatch(openModalLoading()));
  rerender(view(false, false));
  wait();
  act(() => void store.dispatch(closeModalLoading()));
  rerender(view(false, true));
  wait();
  told.mockClear();
  rerender(view(false, false));
  wait();
  expect(told.mock.calls.map(String)).toEqual(['delete,focus']);
});

test('a message of the app waits until the person has left the doctor', () => {
  const stand = (name: string) => {
    front.follow(() => ({ routes: [{ key: name, name }] }));
    act(front.changed);
  };
  stand('TabStack');
  render(<App isTold />);
  for (const name of ['ConfereceCall', 'VisitEnded']) {
    stand(name);
    expect(reachable()).toEqual(['screen']);
  }
  stand('TabStack');
  expect(reachable()).toEqual(['message']);
  front.follow(() => undefined);
});

const Pressed = ({ name }: { name: string }) => {
  useBackButton(() => void pressed.push(name));
  return null;
};
const pressed: string[] = [];

test('the back key belongs to what lies above everything else, whatever has come beneath it since', () => {
  const listeners: (() => boolean)[] = [];
  jest.spyOn(backButton, 'listen').mockImplementation((listener) => {
    listeners.push(listener);
    return () => void listeners.splice(listeners.indexOf(listener), 1);
  });
  const view = (isTold: boolean, isOpen: boolean, name: string) => (
    <>
      <Ground>
        <Pressed key={name} name={name} />
      </Ground>
      <Window isOpen={isTold} isOfApp level="card" onBack={() => pressed.push('message')} />
      <Window isOpen={isOpen} isOfApp onBack={() => pressed.push('window')} />
      <WindowHost />
    </>
  );
  const { rerender } = render(view(false, false, ''));
  for (const now of [
    view(false, false, 'first'),
    view(true, false, 'first'),
    view(true, true, 'second'),
    view(false, true, 'second'),
    view(false, false, 'second'),
  ]) {
    rerender(now);
    act(() => void [...listeners].reverse().some((listener) => listener()));
  }
  expect(pressed).toEqual(['first', 'message', 'message', 'window', 'second']);
});
