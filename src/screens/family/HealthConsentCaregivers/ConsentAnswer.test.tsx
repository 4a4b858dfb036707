import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { changeLanguage } from '@/lang';
import type { ConsentCode } from '@/services/types/core';
import { ConsentAnswer } from './ConsentAnswer';

const metrics = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const onAnswer = jest.fn();

const ask = (code: Partial<ConsentCode>, isRead: boolean) =>
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ConsentAnswer code={{ code: 'C41', ...code }} isRead={isRead} onAnswer={onAnswer} />
    </SafeAreaProvider>,
  );
const button = (name: string) => screen.getByRole('button', { name });
const radio = (name: string) => screen.getByRole('radio', { name });

beforeAll(() => changeLanguage('en'));
beforeEach(() => onAnswer.mockClear());

test('the first answer waits until the document has been read', () => {
  ask({ is_approved: null }, false);
  expect(button('Confirm')).toBeDisabled();
  expect(button('Decline')).toBeDisabled();
  ask({ is_approved: null }, true);
  fireEvent.press(button('Decline'));
  fireEvent.press(button('Confirm'));
  expect(onAnswer.mock.calls).toEqual([[false], [true]]);
});

test('who has refused before shares nothing without choosing to', () => {
  ask({ is_approved: false, created_at: '2026-01-01' }, false);
  expect(button('Confirm')).toBeDisabled();
  fireEvent.press(radio('Accept'));
  fireEvent.press(button('Confirm'));
  expect(onAnswer.mock.calls).toEqual([[true]]);
});

test('who shares can withdraw at once', () => {
  ask({ is_approved: true, created_at: '2026-01-01' }, false);
  expect(radio('Accept')).toBeChecked();
  fireEvent.press(radio('Decline'));
  fireEvent.press(button('Confirm'));
  expect(onAnswer.mock.calls).toEqual([[false]]);
});
