import { appAddress } from './address';

it.each([
  ['intent://pay?id=1#Intent;scheme=bank;package=com.bank;end', 'bank://pay?id=1'],
  ['intent:#Intent;package=com.bank;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fbank.example;end', 'bank:'],
  ['bank://pay?id=1', 'bank://pay?id=1'],
])('%s leads to %s', (address, app) => {
  expect(appAddress(address)).toBe(app);
});
