/*
 * Checks how an app link is turned into the address to open and the web page to fall back on.
 */
import { appAddress, pageWithoutApp } from './address';

it.each([
  ['intent://pay?id=1#Intent;scheme=bank;package=com.bank;end', 'bank://pay?id=1'],
  ['intent:#Intent;package=com.bank;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fbank.example;end', 'bank:'],
  ['bank://pay?id=1', 'bank://pay?id=1'],
])('%s leads to %s', (address, app) => {
  expect(appAddress(address)).toBe(app);
});

// A fallback counts only when it decodes to a web address: "javascript:" has no origin, "%E0%A4%A"
// makes the decoding throw, and the last link is no intent, so its query is not searched.
it.each([
  ['intent://pay#Intent;scheme=bank;S.browser_fallback_url=https%3A%2F%2Fbank.example%2Fget%3Fa%3D1;end', true],
  ['intent://pay#Intent;scheme=bank;S.browser_fallback_url=javascript%3Aalert(1);end', false],
  ['intent://pay#Intent;scheme=bank;S.browser_fallback_url=%E0%A4%A;end', false],
  ['bank://pay?S.browser_fallback_url=https%3A%2F%2Fbank.example', false],
])('%s names a page for phones without the app: %s', (address, names) => {
  expect(pageWithoutApp(address)).toBe(names ? 'https://bank.example/get?a=1' : undefined);
});
