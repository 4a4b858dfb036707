import type { Page } from '@playwright/test';
import { ROUTER_PATH } from '../src/constants/routerPath';
import type { Sandbox } from '../sandbox';
import { expect, test } from './fixtures';
import { currentRoute, openAlone } from './inside';
import { back, beginBooking, chooseNextMonth, openProfile, press, sees, shows, th, unlock } from './steps';

/** People are interrupted, and press back. Nothing is lost then, and nobody gets lost. */
test.use({ scenario: 'adult' });

const tapMessage = async (page: Page, sandbox: Sandbox, data: Record<string, string>) => {
  await sandbox.push({ notification: { title: 'ข่าวใหม่' }, data });
  await page.getByRole('alert').filter({ hasText: 'ข่าวใหม่' }).getByRole('button').first().click();
};

const namesOf = (tree: object): string[] =>
  Object.values(tree).flatMap((value) => (typeof value === 'string' ? [value] : namesOf(value)));

/** Tabs and windows; and the one that nothing leads past. */
const ELSEWHERE = [
  'Home',
  'MyHealthHome',
  'MyCoinsHome',
  'MyProfileHome',
  'PinCodeHealth',
  'PinCodeDeleteAccount',
  'ForceUpdate',
];
const MOST_STEPS = 5;

const isHome = async (page: Page) => /^(Tab|Home|MyHealth|Appointment)Stack$/.test((await currentRoute(page)) ?? '');

/** By the arrow, or by the phone's own key where there is none. */
const stepBack = async (page: Page) => {
  // A failure is told on a card above the screen, which may fade by itself.
  const card = page.getByTestId('outside').filter({ visible: true }).first();
  const arrow = page.getByTestId('back').filter({ visible: true }).last();
  if (await card.isVisible()) {
    await card.click({ position: { x: 5, y: 5 }, timeout: 1000 }).catch(() => undefined);
  } else if (await arrow.isVisible()) await arrow.click({ timeout: 1000 }).catch(() => undefined);
  else await page.keyboard.press('Escape');
  // The arrow takes two taps within a moment for one.
  await page.waitForTimeout(450);
};

for (const group of ['HOME_STACK', 'MYHEALTH_STACK', 'APPOINTMENT_STACK', 'MYPROFILE_STACK'] as const) {
  test(`back leads home from every screen that opens alone: ${group}`, async ({ page }) => {
    test.setTimeout(180_000);
    await unlock(page);
    const lost: string[] = [];
    for (const name of new Set(namesOf(ROUTER_PATH[group]))) {
      if (ELSEWHERE.includes(name)) continue;
      await openAlone(page, name);
      await page
        .getByTestId('back')
        .filter({ visible: true })
        .first()
        .waitFor({ timeout: 800 })
        .catch(() => undefined);
      for (let steps = 0; steps < MOST_STEPS && !(await isHome(page)); steps += 1) await stepBack(page);
      if (!(await isHome(page))) lost.push(name);
    }
    expect(lost).toEqual([]);
  });
}

test('whoever reads a message in the middle of a form finds it as it was', async ({ page, sandbox }) => {
  await openProfile(page);
  await press(page, 'ครอบครัวของฉัน');
  await shows(page, 'MyFamilyHome');
  await press(page, 'เพิ่มสมาชิก');
  await shows(page, 'StepAddMyFamily');
  await tapMessage(page, sandbox, { click_action: 'OPEN_FAMILY_GIVER' });
  await shows(page, 'MyFamilyHome');
  await back(page);
  await shows(page, 'StepAddMyFamily');
});

test('a booking that the hospital confirms late is told, wherever the person is by then', async ({ page, sandbox }) => {
  await beginBooking(page);
  await press(page, 'Belmora');
  await press(page, 'เบลโมรา รัชดา');
  await press(page, 'ชำระเงินเอง');
  await press(page, 'คลินิกผิวหนัง');
  await page.getByRole('button', { name: /^ไม่ระบุแพทย์/ }).tap();
  await chooseNextMonth(page);
  sandbox.refuse({ method: 'POST', path: '/user-api/patients/*/appointments', delay: 5000 });
  await press(page, th.confirm);
  await tapMessage(page, sandbox, { click_action: 'OPEN_HOME' });
  await shows(page, 'HomeStack');
  await sees(page, 'สร้างนัดหมายเรียบร้อย');
});
