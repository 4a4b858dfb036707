import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { STYLES } from '@/constants/styles';
import { changeLanguage } from '@/lang';
import { Inputs } from '.';
import type { KINDS } from './kinds';
import { fitToMask } from './mask';
import { HINT } from './style';

const EXPIRY = [/\d/, /\d/, '/', /\d/, /\d/, /\d/, /\d/];

test.each([
  ['1226', '12/26'],
  ['12', '12'],
  // What is left after a digit of the month was deleted, and when another one is typed.
  ['1/26', '1/26'],
  ['10/26', '10/26'],
  ['1a2-2027', '12/2027'],
  ['๑๒๒๗', '12/27'],
  ['', ''],
])('the expiry mask fits %j to %j', (typed, shown) => {
  expect(fitToMask(typed, EXPIRY)).toBe(shown);
});

test('a masked field reports the fitted text', () => {
  const onChangeText = jest.fn();
  render(<Inputs.InputText label="Expiry" value="" onChangeText={onChangeText} maskInput mask={EXPIRY} />);
  fireEvent.changeText(screen.getByLabelText('Expiry'), '122');
  expect(onChangeText).toHaveBeenCalledWith('12/2');
});

const THAI_PHONE = '*Please enter a Thai phone number with 10 digits';
const WHOLE_PHONE = '*Please enter the whole phone number. If it is not Thai, begin with + and the country code.';

test.each<[keyof typeof KINDS, string, string, string | undefined]>([
  ['phone', '081-234-5678', '0812345678', undefined],
  ['phone', '๐๘๑ ๒๓๔ ๕๖๗๘', '0812345678', undefined],
  ['phone', '+66 81 234 5678', '0812345678', undefined],
  ['phone', '+66 (0)81 234 5678', '0812345678', undefined],
  ['phone', '+๖๖๘๑๒๓๔๕๖๗๘', '0812345678', undefined],
  ['phone', '0066812345678', '0812345678', undefined],
  ['phone', '66812345678', '0812345678', undefined],
  ['phone', '+44 7700 900123', '+447700900123', THAI_PHONE],
  ['phone', '447700900123', '447700900123', THAI_PHONE],
  ['phone', '081-234-56789', '08123456789', THAI_PHONE],
  ['phone', '081-234', '081234', undefined],
  ['phone', '02-123-4567', '021234567', '*A landline cannot get the code. Please enter a mobile phone number.'],
  ['phoneToCall', '+44 7700 900123', '+447700900123', undefined],
  ['phoneToCall', '02-123-4567', '021234567', undefined],
  ['phoneToCall', '081-234-56789', '08123456789', WHOLE_PHONE],
  ['citizenId', '1-1005-๐0123-51-5', '1100500123515', undefined],
  ['citizenId', '1-1005-00123-51-55', '11005001235155', '*Please enter your 13-digit ID card number'],
  ['number', '4111 1111 1111 1111', '4111111111111111', undefined],
  ['passport', 'ab-12 ๓4x', 'AB1234X', undefined],
  ['email', 'mana@example.com ', 'mana@example.com', undefined],
])('a field for a %s takes %j as %j, typed and pasted', async (kind, text, taken, error) => {
  await changeLanguage('en');
  const Field = () => {
    const [value, setValue] = useState('');
    return <Inputs.InputText label="Field" kind={kind} value={value} onChangeText={setValue} maxLength={10} />;
  };
  render(<Field />);
  const field = () => screen.getByLabelText('Field');
  const shown = () => [field().props.value, screen.queryByRole('alert')?.props.children.join('')];
  fireEvent.changeText(field(), text.slice(0, field().props.maxLength));
  expect(shown()).toEqual([taken, error]);

  fireEvent.changeText(field(), '');
  for (const key of text) fireEvent.changeText(field(), field().props.value + key);
  expect(shown()).toEqual([taken, error]);
});

test('a blank that the keyboard puts after a name stays in the field, and parts it from the next one', () => {
  const taken = jest.fn();
  const Field = () => {
    const [value, setValue] = useState('');
    taken(value);
    return <Inputs.InputText label="Name" value={value} onChangeText={setValue} />;
  };
  render(<Field />);
  const field = () => screen.getByLabelText('Name');
  fireEvent.changeText(field(), 'Anna ');
  expect(field()).toHaveProp('value', 'Anna ');
  expect(taken).toHaveBeenLastCalledWith('Anna');
  fireEvent.changeText(field(), `${field().props.value}Maria`);
  expect(taken).toHaveBeenLastCalledWith('Anna Maria');
});

test('the counter follows the text, and can be hidden without lifting the limit', () => {
  const { rerender } = render(<Inputs.InputText label="Note" maxLength={10} />);
  expect(screen.getByText('0/10')).toBeOnTheScreen();
  rerender(<Inputs.InputText label="Note" maxLength={10} value="1234" />);
  expect(screen.getByText('4/10')).toBeOnTheScreen();
  rerender(<Inputs.InputText label="Note" maxLength={10} value="1234" disableLengthLabel />);
  expect(screen.queryByText('4/10')).toBeNull();
  expect(screen.getByLabelText('Note')).toHaveProp('maxLength', 10);
});

test('the clear button leaves it to the screen to change the text', async () => {
  await changeLanguage('en');
  const Search = ({ clears }: { clears: boolean }) => {
    const [text, setText] = useState('ear');
    return <Inputs.InputText placeholder="Search" value={text} enableClose onClose={() => clears && setText('')} />;
  };
  const { rerender } = render(<Search clears={false} />);
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.getByLabelText('Search')).toHaveProp('value', 'ear');
  rerender(<Search clears />);
  fireEvent.press(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.getByLabelText('Search')).toHaveProp('value', '');
});

test('an error is told in the current language', async () => {
  await changeLanguage('th');
  render(<Inputs.InputText error="common.notFoundData" />);
  const thai = screen.getByRole('alert');
  expect(thai).not.toHaveTextContent('*common.notFoundData');
  await act(() => changeLanguage('en'));
  expect(screen.getByRole('alert')).toHaveTextContent('*Data Not found');
});

test('a press anywhere on a dropdown field opens the picker', () => {
  const onPress = jest.fn();
  render(<Inputs.InputTextDropdown label="Vaccine" value="Choose a vaccine" placeholder onPress={onPress} />);
  fireEvent.press(screen.getByText('Choose a vaccine'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Choose a vaccine')).toHaveStyle({ color: HINT });
});

test('a choice card reports presses, and shows only what it is given', () => {
  const onPress = jest.fn();
  const { rerender } = render(<Inputs.CheckBox title="Passport" type="radio" value={false} onPress={onPress} />);
  const card = () => screen.getByRole('radio', { name: 'Passport' });
  fireEvent.press(card());
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(card()).not.toBeChecked();
  rerender(<Inputs.CheckBox title="Passport" type="radio" value disabled onPress={onPress} />);
  expect(card()).toBeChecked();
  fireEvent.press(card());
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the title of a choice card is smaller above a subtitle, unless it has a size of its own', () => {
  const size = () => StyleSheet.flatten(screen.getByText('Card').props.style).fontSize;
  const { rerender } = render(<Inputs.CheckBox title="Card" />);
  expect(size()).toBe(STYLES.SIZE.S22);
  rerender(<Inputs.CheckBox title="Card" subTitle="Visa" />);
  expect(size()).toBe(STYLES.SIZE.S20);
  rerender(<Inputs.CheckBox title="Card" subTitle="Visa" fontSize={STYLES.SIZE.S18} />);
  expect(size()).toBe(STYLES.SIZE.S18);
});
