import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { STYLES } from '@/constants/styles';
import { changeLanguage } from '@/lang';
import { Inputs } from '.';
import { fitToMask } from './mask';
import { HINT } from './style';

const EXPIRY = [/\d/, /\d/, '/', /\d/, /\d/];

test.each([
  ['1226', '12/26'],
  ['12', '12'],
  // What is left after the last digit of 12/2 was deleted.
  ['12/', '12'],
  ['1a2-269', '12/26'],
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

test.each([
  ['081-234-5678', '0812345678'],
  ['+66 81 234 5678', '0812345678'],
  ['+66 (0)81 234 5678', '0812345678'],
  ['081-234-56789', '08'],
])('a phone number pasted as %j is taken as %j', (pasted, taken) => {
  const onChangeText = jest.fn();
  render(
    <Inputs.InputText label="Phone" value="08" onChangeText={onChangeText} keyboardType="phone-pad" maxLength={10} />,
  );
  const field = screen.getByLabelText('Phone');
  fireEvent.changeText(field, pasted.slice(0, field.props.maxLength));
  expect(onChangeText).toHaveBeenCalledWith(taken);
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
