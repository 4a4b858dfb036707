import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { store } from '@/store';
import * as modal from '@/store/modal';
import { Modal } from '.';
import { WindowHost } from './Window';

jest.mock('react-native-worklets', () => jest.requireActual('react-native-worklets/src/mock'));
jest.mock('react-native-reanimated', () => jest.requireActual('react-native-reanimated/mock'));
jest.mock('@gorhom/bottom-sheet', () => jest.requireActual('./sheetStandIn'));

const mockListeners = new Set<() => boolean>();
jest.mock('@/platform/backButton', () => ({
  backButton: {
    listen: (listener: () => boolean) => {
      mockListeners.add(listener);
      return () => mockListeners.delete(listener);
    },
  },
}));

const mockReset = jest.fn();
jest.mock('@/utils/navigation', () => ({ useAppNavigation: () => ({ reset: mockReset, navigate: jest.fn() }) }));

const WINDOW = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };

const show = (view: React.ReactNode) =>
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={WINDOW}>
        {view}
        <WindowHost />
      </SafeAreaProvider>
    </Provider>,
  );

const dispatch = (action: Parameters<typeof store.dispatch>[0]) => act(() => void store.dispatch(action));

/** Answers whether somebody kept the press from the others. */
const pressBack = () => act(() => [...mockListeners].reverse().some((listener) => listener()));

beforeEach(() => {
  jest.useFakeTimers();
  dispatch(modal.resetAllModal());
});

test.each<[string, () => void]>([
  ['drag', () => fireEvent.press(screen.getByTestId('drag-down'))],
  ['backdrop', () => fireEvent.press(screen.getByTestId('backdrop'))],
  ['back button', () => void pressBack()],
  ['close action', () => dispatch(modal.closeModalGuest())],
])('closed by %s, a sheet turns its flag off and opens again', (_, close) => {
  show(<Modal.Guest />);
  for (let time = 0; time < 2; time += 1) {
    dispatch(modal.openModalGuest());
    screen.getByTestId('sheet');
    close();
    expect(screen.queryByTestId('sheet')).toBeNull();
    expect(modal.modalGuest(store.getState())).toBe(false);
  }
});
