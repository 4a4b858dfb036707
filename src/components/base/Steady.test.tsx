import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Steady } from './Steady';

const drawn = jest.fn();

interface RowProps {
  entry: { name: string };
  marks?: string[];
  icon?: ReactNode;
  onPress: () => void;
}

const Row = ({ entry, marks, icon, onPress }: RowProps) => {
  drawn();
  return (
    <Text onPress={onPress}>
      {entry.name} {marks} {icon}
    </Text>
  );
};

const entry = { name: 'Somsri' };
const first = { entry, marks: ['new'], icon: <Text>one</Text> };

test.each<[string, Partial<RowProps>, number]>([
  ['the same', { marks: ['new'], icon: <Text>one</Text> }, 1],
  ['another entry', { entry: { name: 'Malee' } }, 2],
  ['another mark', { marks: ['old'] }, 2],
  ['another icon', { icon: <Text>two</Text> }, 2],
  ['no icon', { icon: undefined }, 2],
])('a row that shows %s; a press does what is asked for now', (_, change, times) => {
  drawn.mockReset();
  const [before, now] = [jest.fn(), jest.fn()];
  const { rerender } = render(
    <Steady>
      <Row {...first} onPress={before} />
    </Steady>,
  );
  rerender(
    <Steady>
      <Row {...first} {...change} onPress={now} />
    </Steady>,
  );
  expect(drawn).toHaveBeenCalledTimes(times);
  fireEvent.press(screen.getByText(/Somsri|Malee/));
  expect(now).toHaveBeenCalledTimes(1);
  expect(before).not.toHaveBeenCalled();
});
