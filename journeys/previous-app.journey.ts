import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { leavePreviousLogin, openMigration } from './previousApp';
import { enter, enterCode, person, press, putAway, shows, storedUser, th, typeDigits } from './steps';

const LINK = 'เชื่อมต่อเบอร์โทรศัพท์';

test('the login of the previous app signs in, without a code or a PIN', async ({ page, sandbox }) => {
  await leavePreviousLogin(page, 'adult');
  await page.goto('/');
  await shows(page, 'Login');
  await openMigration(page);
  await press(page, 'เข้าสู่หน้าหลัก');
  await shows(page, 'PinCode');
  expect(await storedUser(page)).toBe(person(sandbox, 'adult').uuid);

  // It has served.
  await openMigration(page);
  await shows(page, 'Login');
});

test.describe('somebody who used the previous app', () => {
  test.use({ scenario: 'no-pin' });

  test.beforeEach(async ({ page }) => {
    await page.goto('/sandbox/start?next=&signed-in');
    await page.getByText('Ready').waitFor();
    await leavePreviousLogin(page, 'noPin');
    await page.goto('/');
    for (const digit of '123456'.repeat(2)) {
      await page.getByRole('button', { name: digit, exact: true }).filter({ visible: true }).tap();
    }
    await page.getByRole('alertdialog').getByRole('button').first().click();
    await press(page, th.confirm);
    await press(page, LINK);
  });

  const askForLink = async (page: Page, phone: string) => {
    await page.getByRole('textbox', { name: 'เบอร์โทรศัพท์' }).fill(phone);
    await press(page, th.confirm);
    await shows(page, 'ConnectInputOTPPhoneVt2');
  };

  test('links a phone number after the first PIN; a wrong code can be typed again', async ({ page, sandbox }) => {
    await askForLink(page, '0890000001');
    await enterCode(page, '000000');
    await expect(page.getByText('เกิดข้อผิดพลาด')).toBeVisible();
    await putAway(page);
    await enterCode(page, '123456');
    await shows(page, 'ConnectAccount');
    expect(person(sandbox, 'noPin').logins).toContainEqual({ provider: 'mobile_no', id: '0890000001' });
  });

  test('adds a login and takes one away, and still finds the way into the app', async ({ page }) => {
    await askForLink(page, '0890000001');
    await enterCode(page, '123456');
    await shows(page, 'ConnectAccount');
    const choose = async (row: string, option: string) => {
      await page.getByRole('button').filter({ hasText: row }).filter({ visible: true }).click();
      await page.getByRole('radio', { name: option }).click();
      await press(page, th.confirm);
      await typeDigits(page, '123456');
    };

    await choose('อีเมลสำหรับเข้าระบบ', 'เพิ่มอีเมล');
    await page.getByRole('textbox', { name: 'อีเมล' }).fill('weera@example.com');
    await press(page, 'บันทึก');
    await shows(page, 'ConfirmOTPConnectAccount');
    await enterCode(page, '123456');
    await shows(page, 'ResultConnectAccount');
    await press(page, th.confirm);
    await shows(page, 'ConnectAccount');

    await choose('เบอร์สำหรับเข้าสู่ระบบ', 'ยกเลิกการเชื่อมต่อ');
    await shows(page, 'ConfirmDisConnectAccount');
    await press(page, th.confirm);
    await shows(page, 'ConnectAccount');
    await expect(page.getByTestId('back').filter({ visible: true })).toHaveCount(0);
    await press(page, 'เข้าสู่หน้าหลัก');
    await enter(page);
  });

  test('cannot link the phone number of another account', async ({ page }) => {
    await askForLink(page, '0812345678');
    await enterCode(page, '123456');
    await shows(page, 'ResultConnectAccount');
  });
});
