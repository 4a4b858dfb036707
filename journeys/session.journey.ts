import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { currentRoute } from './inside';
import { askForCode, enter, enterCode, person, press, putAway, shows } from './steps';

test.use({ scenario: 'adult' });

const APPOINTMENT = { click_action: 'OPEN_APPOINTMENT', click_id: '1' };
const PAID = 'vitaro://payment?success=true';

const typePin = async (page: Page) => {
  for (const digit of '123456') {
    await page.getByRole('button', { name: digit, exact: true }).filter({ visible: true }).tap();
  }
};

const unlock = async (page: Page) => {
  await page.goto('/');
  await typePin(page);
  await enter(page);
};

const notifications = (page: Page) => page.getByRole('alert').filter({ hasText: 'นัดหมาย' });
const expired = (page: Page) => page.getByRole('alertdialog', { name: 'Your session has expired' });

/** The names of the secrets that the device keeps. */
const secrets = (page: Page) =>
  page.evaluate(async () => {
    const finished = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => (request.onsuccess = () => resolve(request.result)));
    const database = await finished(indexedDB.open('vitaro-secure'));
    const keys = await finished(database.transaction('entries').objectStore('entries').getAllKeys());
    database.close();
    return keys;
  });

test('a message shows once, however often it arrives, and its tap opens what it is about', async ({
  page,
  sandbox,
}) => {
  await unlock(page);
  const send = (messageId: string, title: string) =>
    sandbox.push({ messageId, notification: { title, body: 'พรุ่งนี้ 9:00' }, data: APPOINTMENT });
  await send('m-1', 'นัดหมายใหม่');
  await send('m-1', 'นัดหมายใหม่');
  await send('m-2', 'นัดหมายเลื่อน');
  await expect(notifications(page)).toHaveText([/นัดหมายเลื่อน/, /นัดหมายใหม่/]);

  await notifications(page).first().getByRole('button').first().click();
  await shows(page, 'YourAppointment');
  await expect(notifications(page)).toHaveCount(1);
  // What nobody presses goes by itself.
  await expect(notifications(page)).toHaveCount(0, { timeout: 15_000 });
});

test.describe('a link opens only after the PIN', () => {
  test('when it launches the app', async ({ page }) => {
    await page.goto(`/#${PAID}`);
    await shows(page, 'PinCode');
    await typePin(page);
    await shows(page, 'PaymentResults');
  });

  test('when it comes while the app is locked', async ({ page }) => {
    await page.goto('/');
    await shows(page, 'PinCode');
    await page.evaluate((link) => (location.hash = link), PAID);
    await typePin(page);
    await shows(page, 'PaymentResults');
  });
});

test('an expired session raises one alert and ends at the sign-in, with nothing left', async ({ page, sandbox }) => {
  await unlock(page);
  expect(await secrets(page)).toEqual(['vt_token']);
  sandbox.endSessions();
  // Each message has the app ask for two things.
  await sandbox.push({ notification: { title: 'นัดหมาย' } });
  await sandbox.push({ notification: { title: 'นัดหมาย' } });
  await expect(expired(page)).toHaveCount(1);
  await expect.poll(() => sandbox.received().filter(({ status }) => status === 401).length).toBeGreaterThan(1);
  await expect(expired(page)).toHaveCount(1);

  await page.getByRole('button', { name: 'OK' }).click();
  await shows(page, 'Login');
  expect(await secrets(page)).toEqual([]);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(person(sandbox, 'adult').uuid);
  await expect(expired(page)).toHaveCount(0);

  await askForCode(page, person(sandbox, 'adult').profile!.mobile_no!);
  await enterCode(page, '123456');
  await expect(page.getByRole('tab', { name: 'หน้าหลัก', includeHidden: true })).toBeVisible();
  await expect(expired(page)).toHaveCount(0);
});

test('an account is deleted only when the server agrees, and nothing of it stays', async ({ page, sandbox }) => {
  const { uuid } = person(sandbox, 'adult');
  await unlock(page);
  await page.getByRole('tab', { name: 'โปรไฟล์' }).click();
  await press(page, 'HN ของฉัน');
  await shows(page, 'ProfileDetails');

  const deleteAccount = async () => {
    await press(page, 'ลบบัญชี');
    await page.getByRole('button', { name: 'ลบบัญชี', disabled: false }).last().click();
    await typePin(page);
    await typePin(page);
    await page.getByRole('radio', { name: 'ไม่ได้ใช้อีกต่อไป' }).click();
    await page.getByRole('button', { name: 'ลบบัญชี', disabled: false }).last().click();
  };
  sandbox.refuse({ method: 'DELETE', path: '/user-api/users/me', status: 500, times: 1 });
  await deleteAccount();
  await expect(page.getByText('เกิดข้อผิดพลาด')).toBeVisible();
  await putAway(page);
  await shows(page, 'ProfileDetails');
  expect(await secrets(page)).toEqual(['vt_token']);

  await deleteAccount();
  await shows(page, 'Login');
  expect(sandbox.world().people.map((one) => one.uuid)).not.toContain(uuid);
  expect(await secrets(page)).toEqual([]);
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(uuid);
});

test('a session that ends while the app still loads does not open the tabs afterwards', async ({ page, sandbox }) => {
  sandbox.refuse({ path: '/user-api/users/me/accounts', status: 401, error_code: 'TOKEN_INVALID' });
  await page.goto('/');
  await typePin(page);
  await page.getByRole('button', { name: 'OK' }).click();
  await shows(page, 'Login');
  await page.waitForTimeout(2000);
  expect(await currentRoute(page)).toBe('Login');
});
