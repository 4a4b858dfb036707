import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { device } from '@/platform/device';
import { store } from '@/store';
import { NO_VISIT, setVisit } from '@/store/visit';
import { setListConfig } from '@/store/vitals';
import { front } from '@/utils/front';
import type { AppNavigation } from '@/utils/navigation';
import { UpdateControl } from './UpdateControl';

test('a due update waits until the person has read that the visit is over', () => {
  jest.spyOn(device, 'appVersion').mockReturnValue('1.0.0');
  const reset = jest.fn();
  const stand = (name: string) => {
    front.follow(() => ({ routes: [{ key: name, name }] }));
    act(front.changed);
  };
  const place = { currentSession: {}, currentVisit: { id: 7 } };
  const due = { build_version: '99.0.0' };
  store.dispatch(setVisit({ ...NO_VISIT, place }));
  store.dispatch(setListConfig({ app_versions: { ios: due, android: due } }));
  stand('TabStack');
  render(
    <Provider store={store}>
      <UpdateControl navigation={{ reset } as unknown as AppNavigation} />
    </Provider>,
  );

  stand('VisitEnded');
  act(() => void store.dispatch(setVisit(NO_VISIT)));
  expect(reset).not.toHaveBeenCalled();
  stand('TabStack');
  expect(reset).toHaveBeenCalledTimes(1);
  front.follow(() => undefined);
});
