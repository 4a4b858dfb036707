/**
 * Draws the picture of the README anew: four screens of the running app beside each other.
 *
 *   npx tsx journeys/look.ts --lang en --scenario adult --width 430 --height 962 --steps journeys/frontPage.ts
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { highlights } from '../sandbox/data/packages';
import { appointmentsIn } from '../sandbox/health/appointments';
import { openBusiness } from '../sandbox/health/navigations';
import { NO_VISIT } from '../src/store/visit';
import { dispatch, openScreen } from './inside';
import type { Look } from './look';
import { enterPin, person, press, putAway } from './steps';

const PICTURE = { width: 1000, height: 545 };

const beside = (screens: Buffer[]): string => `<style>
  body { margin: 0 }
  main { padding: 20px; display: flex; gap: 20px; background: #fff; border-radius: 16px }
  img { width: 225px; box-sizing: border-box; border: 1px solid #d5dde3; border-radius: 18px }
</style><main>${screens.map((one) => `<img src="data:image/png;base64,${one.toString('base64')}">`).join('')}</main>`;

const frontPage = async ({ page, sandbox, still }: Look): Promise<void> => {
  const screens: Buffer[] = [];
  const keep = async () => void screens.push(await page.screenshot());
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 24 } });

  const world = sandbox.world();
  Object.assign(person(sandbox, 'adult').profile!, { firstname: 'Nattaporn', lastname: 'Srisuwan' });
  openBusiness(world).clear();
  highlights.clear();
  highlights.add(401).add(406);
  const visits = appointmentsIn(world);
  visits.splice(0, visits.length, ...visits.filter(({ status }) => status.key === 'WAITING'));
  await enterPin(page);
  await still();
  await putAway(page);
  await still();
  await keep();

  await page.getByRole('tab', { name: 'Appointment' }).tap();
  await press(page, 'Me');
  await press(page, 'Sorvana Sukhumvit');
  await page
    .getByRole('button', { name: /^Theeraphong/ })
    .first()
    .click();
  await page.getByRole('button', { name: 'Appointment Time' }).click();
  await page
    .getByRole('radio', { name: /^\d\d:\d\d$/, disabled: false })
    .first()
    .click();
  await press(page, 'Confirm');
  await still();
  await keep();

  await openScreen(page, 'ListLabResultCompare');
  await press(page, 'Lab Results');
  await still();
  await press(page, 'Blood Chemistry');
  await page.getByRole('button', { name: /^HDL cholesterol/ }).click();
  await still();
  await keep();

  const room = { orvo_uri: `${sandbox.url}/pages/meeting`, room_id: 'visit-9001' };
  await dispatch(page, { type: 'visit/setVisit', payload: { ...NO_VISIT, call: { id: '9001', room } } });
  await openScreen(page, 'ConfereceCall');
  await page.frameLocator('iframe').getByText(room.room_id).waitFor();
  await keep();

  await page.goto('about:blank');
  await page.setViewportSize(PICTURE);
  await page.setContent(beside(screens));
  await devTools.send('Emulation.setDefaultBackgroundColorOverride', { color: { r: 0, g: 0, b: 0, a: 0 } });
  const { data } = await devTools.send('Page.captureScreenshot', {
    format: 'webp',
    quality: 90,
    clip: { x: 0, y: 0, ...PICTURE, scale: 2 },
  });
  writeFileSync(join(__dirname, 'frontPage.webp'), data, 'base64');
};

export default frontPage;
