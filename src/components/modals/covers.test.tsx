import { render, screen } from '@testing-library/react-native';
import { Text } from '../base/Text';
import { Ground } from './Ground';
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
  </>
);

const reachable = () =>
  ['screen', 'window', 'message'].filter((text) => screen.queryByText(text, { includeHiddenElements: false }));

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
