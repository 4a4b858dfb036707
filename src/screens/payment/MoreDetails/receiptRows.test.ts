import { columnWidths, receiptRows } from './receiptRows';

const item = (name: string, qty: number | string, charge_amt: number) => ({
  name,
  qty,
  charge_amt,
  discount_amt: 0,
  net_amt: charge_amt,
});

const cells = (detail: Parameters<typeof receiptRows>[0]['detail']) =>
  receiptRows({ detail }, 'en').map(({ kind, name, qty, charge_amt, discount_amt, net_amt }) =>
    [kind, name, qty, charge_amt, discount_amt, net_amt].join('|'),
  );

it('shows amounts with the items or with their group, and always in the subtotal', () => {
  const shown = {
    ...item('', 2, 1650.5),
    name_en: 'Drugs',
    description: [item('ASPIRIN', 30, 1650.5), item('NOTE', '0', 0)],
  };
  expect(cells({ detail_desc_list: [{ ...shown, is_show_description: true }, shown], total_net_amt: '3,301' })).toEqual(
    [
      'group|Drugs||||',
      'item|ASPIRIN|30|1,650.50||1,650.50',
      'item|NOTE||||',
      'subtotal|payment.moreDetail.subTotal|2|1,650.50|0.00|1,650.50',
      'group|Drugs||1,650.50|0.00|1,650.50',
      'item|ASPIRIN|30|||',
      'item|NOTE||||',
      'subtotal|payment.moreDetail.subTotal|2|1,650.50|0.00|1,650.50',
      'total|payment.moreDetail.total||-|-|3,301.00',
    ],
  );
});

it('still has a total when there is nothing else', () => {
  expect(cells(undefined)).toEqual(['total|payment.moreDetail.total||-|-|-']);
});

it('keeps long amounts whole: first the names give way, then the table grows', () => {
  const widthsOf = (total_net_amt: number) => columnWidths(receiptRows({ detail: { total_net_amt } }, 'en'), 400, 11);
  const sum = (widths: number[]) => widths.reduce((all, one) => all + one);
  expect(widthsOf(99_999)).toEqual([180, 40, 60, 60, 60]);
  expect(widthsOf(1_284_900)[0]).toBeLessThan(180);
  expect(sum(widthsOf(1_284_900))).toBeCloseTo(400);
  expect(sum(widthsOf(98_765_432_100))).toBeGreaterThan(400);
});
