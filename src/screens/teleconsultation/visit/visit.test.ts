import { asksToGoBack } from './asksToGoBack';
import { portalAddress } from './portalAddress';
import { withoutVisit } from './useVisitScreen';

const base = 'https://portal.test';

it.each([
  [
    'a code',
    { isTelemedicine: true, ombrixUser: { authCode: 'c1' } },
    `${base}?source=QAR_SSO&code=c1&source_application=vitaro`,
  ],
  ['a link', { isTelemedicine: false, ombrixUser: { uri: `${base}/in?a=1` } }, `${base}/in?a=1&&language=th`],
  ['nothing', { isTelemedicine: false, ombrixUser: false as const }, base],
  ['the code of the other service', { isTelemedicine: false, ombrixUser: { authCode: 'c1' } }, base],
])('the portal opens with %s', (_, way, address) => {
  expect(portalAddress({ base, language: 'th', ...way })).toBe(address);
});

it('a finished visit closes its screens, also beneath another one', () => {
  const names = ['TabStack', 'QarHome', 'WaitingCall', 'QarTeleSeachClinic', 'ConfereceCall', 'Notification'];
  expect(withoutVisit(names.map((name) => ({ name }))).map(({ name }) => name)).toEqual([
    'TabStack',
    'QarHome',
    'Notification',
  ]);
});

it.each([
  ['{"event":"GO_BACK"}', true],
  ['{"event":"go_back"}', false],
  ['null', false],
  ['GO_BACK', false],
])('the page says %s', (text, goesBack) => {
  expect(asksToGoBack(text)).toBe(goesBack);
});
