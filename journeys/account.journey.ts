import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import {
  askForCode,
  beginDeletion,
  deleteAccount,
  enterCode,
  openProfile,
  person,
  press,
  putAway,
  shows,
  storedUser,
  typeDigits,
} from './steps';

test.use({ scenario: 'adult' });

const openSettings = async (page: Page) => {
  await openProfile(page);
  await press(page, 'ตั้งค่าบัญชี');
  await shows(page, 'AccountSetting');
};

const openLogins = async (page: Page) => {
  await openSettings(page);
  await press(page, 'การเชื่อมต่อบัญชี');
  await expect(row(page, 'Google Account')).toBeVisible();
};

const row = (page: Page, name: string | RegExp) =>
  page.getByRole('button').filter({ hasText: name }).filter({ visible: true });

const chooseOption = async (page: Page, of: string, option: string) => {
  await row(page, of).click();
  await page.getByRole('radio', { name: option }).click();
  await press(page, 'ยืนยัน');
};

test('a new PIN takes the place of the old one', async ({ page, sandbox }) => {
  await openSettings(page);
  await press(page, 'เปลี่ยน PIN');
  await typeDigits(page, '111111');
  await expect(page.getByText('รหัส PIN เดิมของคุณไม่ถูกต้อง')).toBeVisible();
  await typeDigits(page, '123456');
  await expect(page.getByRole('heading', { name: 'กรอกรหัส PIN ใหม่', exact: true })).toBeVisible();
  await typeDigits(page, '654321');
  await typeDigits(page, '654321');
  await expect(page.getByText('ตั้งค่ารหัส PIN สำเร็จ')).toBeVisible();
  await press(page, 'ยืนยัน');
  await shows(page, 'AccountSetting');
  expect(person(sandbox, 'adult').pin).toBe('654321');
});

test('another e-mail address signs in from now on; a mistyped code can be typed again', async ({ page, sandbox }) => {
  await openLogins(page);
  await chooseOption(page, 'อีเมลสำหรับเข้าระบบ', 'เปลี่ยนอีเมล');
  await typeDigits(page, '123456');
  await page.getByRole('textbox', { name: 'อีเมล' }).fill('new@example.com');
  await press(page, 'บันทึก');
  await shows(page, 'ConfirmOTPConnectAccount');
  await enterCode(page, '000000');
  await expect(page.getByText('รหัสยืนยันตัวตนไม่ถูกต้อง')).toBeVisible();
  await putAway(page);
  await enterCode(page, '123456');
  await shows(page, 'ResultConnectAccount');
  await press(page, 'ยืนยัน');
  await expect(row(page, 'new@example.com')).toBeVisible();
  expect(person(sandbox, 'adult').logins).toContainEqual({ provider: 'email', id: 'new@example.com' });
});

test('with a new number and a forgotten PIN the finger is enough to keep the account', async ({ page, sandbox }) => {
  await openSettings(page);
  const finger = page.getByRole('switch', { name: 'ตั้งค่า Biometric' });
  await finger.click();
  await page.getByRole('button', { name: 'Allow', exact: true }).click();
  // Nobody else's finger comes in by an open phone.
  await typeDigits(page, '123456');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect(finger).toBeChecked();

  await press(page, 'การเชื่อมต่อบัญชี');
  await chooseOption(page, 'เบอร์สำหรับเข้าสู่ระบบ', 'เปลี่ยนเบอร์โทรศัพท์');
  await page.getByRole('button', { name: 'Confirm' }).click();
  await page.getByRole('textbox', { name: 'เบอร์โทรศัพท์' }).fill('0899999999');
  await press(page, 'บันทึก');
  await shows(page, 'ConfirmOTPConnectAccount');
  await enterCode(page, '123456');
  await shows(page, 'ResultConnectAccount');

  // The new phone.
  await page.goto('/sandbox/start?next=');
  await page.evaluate(() => localStorage.clear());
  await page.goto('/');
  await askForCode(page, '0899999999');
  await enterCode(page, '123456');
  await expect.poll(() => storedUser(page)).toBe(person(sandbox, 'adult').uuid);
});

test('an unlocked phone alone gives nobody else a login: three wrong PINs end the session', async ({
  page,
  sandbox,
}) => {
  const { logins } = person(sandbox, 'adult');
  const before = JSON.stringify(logins);
  await openLogins(page);
  await chooseOption(page, 'เบอร์สำหรับเข้าสู่ระบบ', 'เปลี่ยนเบอร์โทรศัพท์');
  for (const pin of ['111111', '222222']) {
    await typeDigits(page, pin);
    await expect(page.getByText('รหัส PIN ของคุณไม่ถูกต้อง')).toBeVisible();
  }
  await typeDigits(page, '333333');
  await expect(page.getByText('PIN ผิด 3 ครั้ง')).toBeVisible();
  await shows(page, 'Login');
  expect(JSON.stringify(logins)).toBe(before);
});

test('logins are taken away one by one, but never the last', async ({ page, sandbox }) => {
  await openLogins(page);
  for (const account of ['Google Account', 'Apple ID :']) {
    await row(page, account).click();
    await typeDigits(page, '123456');
    await expect(row(page, account)).toHaveText(`${account}เชื่อมต่อ`);
  }
  await chooseOption(page, 'อีเมลสำหรับเข้าระบบ', 'ยกเลิกการเชื่อมต่อ');
  await typeDigits(page, '123456');
  await shows(page, 'ConfirmDisConnectAccount');
  await press(page, 'ยืนยัน');
  await shows(page, 'ConnectAccount');
  await expect(row(page, 'อีเมลสำหรับเข้าระบบ')).toHaveText(/-$/);

  await chooseOption(page, 'เบอร์สำหรับเข้าสู่ระบบ', 'ยกเลิกการเชื่อมต่อ');
  await expect(page.getByText('คุณไม่สามารถยกเลิกการเชื่อมต่อได้')).toBeInViewport();
  expect(person(sandbox, 'adult').logins.map(({ provider }) => provider)).toEqual(['mobile_no']);
});

test('whoever has been signed out meanwhile learns that, not that the PIN is wrong for ever', async ({
  page,
  sandbox,
}) => {
  await openProfile(page);
  await press(page, 'HN ของฉัน');
  await beginDeletion(page);
  sandbox.endSessions();
  await typeDigits(page, '123456');
  await page.getByRole('button', { name: 'OK' }).click();
  await shows(page, 'Login');
  await expect(page.getByRole('heading', { name: /PIN/ })).toHaveCount(0);
});

test('an account stays while its deletion is refused, and leaves nothing behind afterwards', async ({
  page,
  sandbox,
}) => {
  const { uuid } = person(sandbox, 'adult');
  await openProfile(page);
  await press(page, 'HN ของฉัน');

  sandbox.refuse({ method: 'DELETE', path: '/user-api/users/me', status: 500, times: 1 });
  await deleteAccount(page);
  await expect(page.getByText('เกิดข้อผิดพลาดบางอย่าง')).toBeVisible();
  await putAway(page);
  await shows(page, 'ProfileDetails');
  expect(person(sandbox, 'adult').uuid).toBe(uuid);

  await deleteAccount(page);
  await shows(page, 'Login');
  expect(person(sandbox, 'adult')).toBeUndefined();
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain(uuid);
});

test('an account that was suspended meanwhile ends at the sign-in, whatever PIN is typed', async ({
  page,
  sandbox,
}) => {
  await openSettings(page);
  await press(page, 'เปลี่ยน PIN');
  person(sandbox, 'adult').active = false;
  await typeDigits(page, '123456');
  await page.getByRole('button', { name: 'OK' }).click();
  await shows(page, 'Login');
});
