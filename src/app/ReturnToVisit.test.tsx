import { act, fireEvent, screen } from '@testing-library/react-native';
import { WindowHost } from '@/components/modals/Window';
import { store } from '@/store';
import { NO_VISIT, setVisit } from '@/store/visit';
import { renderScreen } from '@/testing/screen';
import { Event } from '@/utils/Event';
import { ReturnToVisit } from './ReturnToVisit';

const visits = [{ id: '7', isCalled: true, isLeft: false, hasFailed: false, question: 1, tries: 0, doubts: 0 }];
const place = { currentSession: {}, currentVisit: { id: 7 } };

it('lets only those put a visit aside who have left its call', async () => {
  const tell = jest.fn();
  Event.on('VISIT_NEWS', tell);
  store.dispatch(setVisit({ ...NO_VISIT, place, visits, call: { id: '7' } }));
  renderScreen(
    <>
      <ReturnToVisit />
      <WindowHost />
    </>,
  );
  expect(screen.getByText('กลับเข้าสาย')).toBeTruthy();
  expect(screen.queryByText('X')).toBeNull();

  act(() => void store.dispatch(setVisit({ ...NO_VISIT, place, visits })));
  fireEvent.press(screen.getByText('X'));
  expect(tell).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('ใช่'));
  expect(tell).toHaveBeenCalledWith({ what: 'givenUp' });
  Event.off('VISIT_NEWS', tell);
});
