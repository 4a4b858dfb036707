/*
 * Renders the icons through the public `Icons` table and checks what they show. Shipped pictures
 * are told apart by file name; drawings have none, so their whole rendered trees are compared as
 * text, one set of props against another. `draw` underlies both ways, and `style` and
 * `selectTheme` are also called directly. Many cases pin down fallbacks: wrong letter case, empty
 * strings, zeros and unknown keys.
 */
import { render, screen } from '@testing-library/react-native';
import { type ComponentType, createElement } from 'react';
import { Image } from 'react-native';
import { Icons, selectTheme, style } from '.';

/**
 * The icons take different props; this loose type lets one helper create any of them from a name
 * and a plain object.
 */
type AnyIcon = ComponentType<Record<string, unknown>>;
const draw = (name: keyof typeof Icons, props: Record<string, unknown> = {}) =>
  render(createElement(Icons[name] as AnyIcon, props));

/** What these need to have something to show. */
const INPUTS: Partial<Record<keyof typeof Icons, Record<string, unknown>>> = {
  PaymentMethod: { method: 'kplus' },
  SmartNavigate: { type: 'payments' },
};

// An icon that renders nothing gives null from toJSON. Collecting the names first makes a failure
// list all blank icons at once, not just the first.
test('every icon draws', () => {
  const names = Object.keys(Icons) as (keyof typeof Icons)[];
  const blank = names.filter((name) => !draw(name, INPUTS[name]).toJSON());
  expect(blank).toEqual([]);
});

/**
 * Gives an empty object when no Image was rendered, so a row that expects `undefined` means "no
 * picture" and doesn't throw.
 */
const pictureOf = (name: keyof typeof Icons, props?: Record<string, unknown>) => {
  const pictures = draw(name, props).UNSAFE_queryAllByType(Image);
  return (pictures[0]?.props.source as { testUri?: string; uri?: string } | undefined) ?? {};
};

// 'Thin' with a capital is not 'thin' and keeps the default arrow. Number 4 has no entry among the
// qar pictures, and an empty `imageUrl` gives way to `image`.
test.each([
  ['Arrow', {}, 'Arrow.png'],
  ['Arrow', { type: 'Thin' }, 'Arrow.png'],
  ['Arrow', { type: 'thin' }, 'ArrowRight.png'],
  ['SearchData', { pictureNumber: 2 }, 'searchData.png'],
  ['SearchData', { qar: true, pictureNumber: 1 }, 'qarLoading2.png'],
  ['SearchData', { qar: true, pictureNumber: 4 }, undefined],
  ['PaymentMethod', { method: 'credit_card_embedded' }, 'credit.png'],
  ['PaymentMethod', { method: 'cash' }, undefined],
  ['QarIcon', { imageUrl: '', image: require('@/assets/images/icons/Bell.png') }, 'Bell.png'],
] as const)('%s with %p shows %s', (name, props, file) => {
  expect(pictureOf(name, props).testUri?.split('/').pop()).toBe(file);
});

test('a remote picture wins over a shipped one', () => {
  const props = { imageUrl: 'https://files.test/a.png', image: require('@/assets/images/icons/Bell.png') };
  expect(pictureOf('QarIcon', props).uri).toBe('https://files.test/a.png');
});

// Zeros are falsy and fall back: radius 0 becomes 8, border 0 becomes 1 and opacity 0 becomes 1.
// The custom width of 12 wins over `width` 40 because custom styles are merged last.
test('a size of 0 is the default; only the custom styles set one', () => {
  const { iconStyle, roundStyle } = style({ width: 0, roundRadius: 0, borderRoundWidth: 0, opacity: 0, rotate: '180' });
  expect(iconStyle.width).toBe(style({}).iconStyle.width);
  expect(iconStyle.transform).toEqual([{ rotate: '180deg' }]);
  expect(roundStyle).toMatchObject({ borderRadius: 8, borderWidth: 1, opacity: 1 });
  expect(style({ width: 40, customStyle: { width: 12 } }).iconStyle.width).toBe(12);
});

const strokes = (name: keyof typeof Icons, props: Record<string, unknown>) =>
  JSON.stringify(draw(name, props).toJSON());

// 'paid_counter' has no colour of its own, so its receipt number makes it look paid.
// 'receipt_no_fail' has one and keeps it in spite of the number. 'receipt_failed' has none, and an
// empty number counts as no receipt.
test('a payment without a status of its own goes by its receipt number', () => {
  const paid = strokes('PaymentStatus', { type: 'paid' });
  expect(strokes('PaymentStatus', { type: 'paid_counter', receipt_no: 'R1' })).toBe(paid);
  expect(strokes('PaymentStatus', { type: 'receipt_no_fail', receipt_no: 'R1' })).not.toBe(paid);
  expect(strokes('PaymentStatus', { type: 'receipt_failed', receipt_no: '' })).toBe(
    strokes('PaymentStatus', { type: 'payment_failed' }),
  );
});

// A date and `true` must give the same tree, and the width of 40 must leave no trace in it.
test('a cancelled parcel looks the same whatever else is said', () => {
  const cancelled = strokes('DeliveryBoxStatus', { cancelled: '2025-03-05' });
  expect(strokes('DeliveryBoxStatus', { cancelled: true, active: true, width: 40 })).toBe(cancelled);
  expect(strokes('DeliveryBoxStatus', { active: true })).not.toBe(cancelled);
});

test('an unknown category is a hospital, an unknown kind of card its own name', () => {
  expect(strokes('Notification', { type: 'Finance' })).toBe(strokes('Notification', {}));
  expect(strokes('Notification', { type: 'finance' })).not.toBe(strokes('Notification', {}));
  draw('SmartNavigate', { type: 'Payments' });
  expect(screen.getByText('Payments')).toBeTruthy();
});

// `map` also passes the index, which selectTheme ignores because it takes a single parameter.
test('only the exact status has a colour', () => {
  expect(['WAITING', 'CONFIRMED', 'CANCELLED', 'confirmed', undefined].map(selectTheme)).toEqual([
    '#FFA840',
    '#00A59B',
    '#FE4428',
    '#000000',
    '#000000',
  ]);
});

test('the frame shows its content view rather than what lies inside it', () => {
  const inside = createElement(Icons.NotFound);
  const component = createElement(Icons.Heart);
  const { UNSAFE_queryAllByType } = draw('Round', { component, children: inside });
  expect(UNSAFE_queryAllByType(Icons.Heart)).toHaveLength(1);
  expect(UNSAFE_queryAllByType(Icons.NotFound)).toHaveLength(0);
});
