import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, test } from './fixtures';
import { currentRoute, dispatch, openScreen, splashIsOver, stored } from './inside';

test.use({ scenario: 'adult' });

const tabs = ['หน้าหลัก', 'ข้อมูลสุขภาพ', 'นัดหมาย', 'คะแนนสะสม', 'โปรไฟล์'];

/** The way in belongs to other journeys; this one is about what stands behind it. */
const startAtTabs = async (page: Page, sandbox: Sandbox) => {
  await page.goto('/');
  await splashIsOver(page, sandbox);
  await openScreen(page, 'TabStack');
  await expect(page.getByRole('tab', { name: tabs[0] })).toHaveAttribute('aria-selected', 'true');
};

test('the tabs lead to their screens, and a guest is asked to sign in', async ({ page, sandbox }) => {
  await startAtTabs(page, sandbox);
  // The health records stay out: their PIN window covers the tabs.
  for (const [tab, route] of [
    [3, 'MyCoinsStack'],
    [4, 'MyProfileStack'],
    [0, 'HomeStack'],
  ] as const) {
    await page.getByRole('tab', { name: tabs[tab] }).click();
    await expect.poll(() => currentRoute(page)).toBe(route);
  }

  await dispatch(page, { type: 'user/setGuest', payload: true });
  await page.getByRole('tab', { name: tabs[1] }).click();
  expect(await currentRoute(page)).toBe('HomeStack');
  expect((await stored(page, 'rootReducer')).modal.isOpenGuest).toBe(true);
});

test('what the app keeps is there again after a restart', async ({ page, sandbox }) => {
  await startAtTabs(page, sandbox);
  await dispatch(page, { type: 'userPersist/setCurrentPatientId', payload: 9002 });
  await expect.poll(() => page.evaluate(() => localStorage.getItem('persist:rootStore'))).toContain('9002');
  await page.goto('/');
  await expect.poll(async () => (await stored(page, 'persisted'))?.userPersist.current_patient_id).toBe(9002);
});

test('the question whether to leave the app is answered by the escape key too, and comes again', async ({
  page,
  sandbox,
}) => {
  await startAtTabs(page, sandbox);
  await expect(page.getByRole('button', { name: 'Ombrix' }), 'the screen itself has come').toBeVisible();
  // What the home screen still loads may take the key for itself.
  await page.waitForLoadState('networkidle');
  const question = page.getByRole('alertdialog', { name: 'ออกจากแอปพลิเคชัน' });
  // Presses count together for a second of the app's clock, however long the machine takes.
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  for (let time = 0; time < 2; time += 1) {
    await page.keyboard.press('Escape');
    await page.keyboard.press('Escape');
    await expect(question).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(question).toHaveCount(0);
    await page.clock.runFor(1100);
  }
});
