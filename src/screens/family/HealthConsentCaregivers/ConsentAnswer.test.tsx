import { fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import type { ConsentCode } from '@/services/types/core';
import { renderScreen } from '@/testing/screen';
import { ConsentAnswer } from './ConsentAnswer';

const onAnswer = jest.fn();

const ask = (code: Partial<ConsentCode>, isRead: boolean) =>
  renderScreen(<ConsentAnswer code={{ code: 'C41', ...code }} isRead={isRead} onAnswer={onAnswer} />);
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
