import { cardRecord, checkCard, isFilled } from './card';

const card = { number: '4111111111111111', name: 'NATTAPORN S', expiryDate: '09/27', cvv: '123' };

it('takes a whole card', () => {
  expect([isFilled(card), checkCard(card)]).toEqual([true, {}]);
  const century = String(new Date().getFullYear()).slice(0, 2);
  expect(cardRecord(card)).toEqual({
    card: { name: card.name, number: card.number, expmonth: '09', expyear: `${century}27`, cvv: '123' },
  });
});

it('understands a year with its century', () =>
  expect(cardRecord({ ...card, expiryDate: '09/2027' })).toEqual(cardRecord(card)));

it('says what is wrong with another', () => {
  expect(checkCard({ ...card, number: '411111111111111' })).toEqual({ number: 'length must be 16' });
  expect(checkCard({ number: '', name: '', expiryDate: '', cvv: '12' })).toEqual({
    number: 'required',
    name: 'required',
    expiryDate: 'required',
    cvv: 'length must be 3',
  });
  expect(['9/27', '09/2', '09/202'].filter((expiryDate) => isFilled({ ...card, expiryDate }))).toEqual([]);
});
