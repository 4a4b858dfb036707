import { lastDayToBuy, totalOf, unitPrice } from './packages';

test.each([
  [{ sale_price: 990, regular_price: 1200 }, 990],
  [{ sale_price: 0, regular_price: '1,200.50' }, 1200.5],
  [{ sale_price: '0.00', regular_price: 1200 }, 1200],
  [{ sale_price: null, regular_price: 'on request' }, undefined],
])('%p costs %p', (item, price) => {
  expect(unitPrice(item)).toBe(price);
});

test('a total counts each price as often as it is wanted, and is nothing when one of them is unknown', () => {
  const rows = [
    { sale_price: '1,500.00', qty: 2 },
    { sale_price: 0, regular_price: 990, qty: 1 },
  ];
  expect(totalOf(rows)).toBe(3990);
  expect(totalOf([...rows, { qty: 1 }])).toBeUndefined();
});

test.each([
  ['2024-01-01', '2024-02-01', '2024-01-31'],
  ['2024-01-01', '2024-01-01', '2024-01-01'],
  [null, null, undefined],
])('on sale from %p to %p, last on %p', (purchase_start_date, purchase_end_date, last) => {
  expect(lastDayToBuy({ purchase_start_date, purchase_end_date })?.format('YYYY-MM-DD')).toBe(last);
});
