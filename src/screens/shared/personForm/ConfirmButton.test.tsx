import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/screen';
import { ConfirmButton } from './ConfirmButton';

test.each([true, false])(
  'the button that a screen reader finds answers, whether or not all is there: %s',
  (isComplete) => {
    const answers = { onPress: jest.fn(), onMissing: jest.fn() };
    renderScreen(<ConfirmButton isComplete={isComplete} {...answers} />);
    fireEvent.press(screen.getByRole('button', { name: 'ยืนยัน', disabled: false }));
    expect([answers.onPress, answers.onMissing].map(({ mock }) => mock.calls.length)).toEqual(
      isComplete ? [1, 0] : [0, 1],
    );
  },
);
