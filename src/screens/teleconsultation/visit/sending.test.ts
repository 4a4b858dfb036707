import { begun, pressed, type Switch, told } from './sending';

type Step = 'press' | boolean | undefined;

it.each<[string, Step[], shown: 'on' | 'off' | 'changing']>([
  ['is on before the meeting has said anything', [undefined], 'on'],
  ['is not off because somebody has pressed', ['press'], 'changing'],
  ['is off once the meeting says so', [false, 'press', true], 'off'],
  ['is not misled by the answer to an earlier press', [false, 'press', 'press', true], 'changing'],
  ['waits again when the page has loaded anew', ['press', true, undefined], 'changing'],
  ['follows the doctor who turns it off', [false, true], 'off'],
  ['which one press turns on again', [false, true, 'press', false], 'on'],
])('a microphone %s', (_, steps, shown) => {
  const { isOff, isChanging } = steps.reduce<Switch>(
    (before, step) => (step === 'press' ? pressed(before) : told(before, step)),
    begun(false),
  );
  expect(isChanging ? 'changing' : isOff ? 'off' : 'on').toBe(shown);
});
