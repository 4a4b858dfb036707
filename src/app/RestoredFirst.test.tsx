import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';
import { persistor } from '@/store';
import { RestoredFirst } from './RestoredFirst';

const is = (bootstrapped: boolean) => ({ bootstrapped, registry: [] });

test.each([
  ['before the first drawing', 0, 0],
  ['between the drawing and the listening', 1, 0],
  ['later', 2, 1],
])('what is below appears once the stored is back: %s', async (_, looksInVain, changes) => {
  const state = jest.spyOn(persistor, 'getState').mockReturnValue(is(true));
  for (let look = 0; look < looksInVain; look += 1) state.mockReturnValueOnce(is(false));
  const listen = jest.spyOn(persistor, 'subscribe').mockReturnValue(() => undefined);

  const app = await render(
    <RestoredFirst>
      <View testID="below" />
    </RestoredFirst>,
  );
  expect(!!app.queryByTestId('below')).toBe(!changes);
  if (changes) await act(async () => listen.mock.lastCall?.[0]());
  expect(app.queryByTestId('below')).toBeTruthy();
  jest.restoreAllMocks();
});
