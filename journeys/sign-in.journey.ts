import { expect, test } from './fixtures';
import { askForCode, back, enter, enterCode, person, press, putAway, shows, storedUser, th } from './steps';

test.describe('a new person', () => {
  test.use({ scenario: 'new' });

  test('proves a phone number and is shown the terms', async ({ page, sandbox }) => {
    await page.goto('/');
    await askForCode(page, '0890123456');

    await enterCode(page, '000000');
    await expect(page.getByText('รหัสยืนยันตัวตนไม่ถูกต้อง')).toBeVisible();
    await putAway(page);

    // A code serves once: when the record cannot be loaded, only that is asked for again.
    sandbox.refuse({ method: 'GET', path: '/user-api/users/me', status: 500, times: 1 });
    await enterCode(page, '123456');
    await expect(page.getByText('เกิดข้อผิดพลาด')).toBeVisible();
    await putAway(page);
    await press(page, th.confirm);
    await shows(page, 'ConSent');
    expect(sandbox.received('POST /user-api/login').map(({ status }) => status)).toEqual([400, 200]);
  });
});

test('a known person signs in and is remembered', async ({ page, sandbox }) => {
  await page.goto('/');
  await askForCode(page, '0812345678');
  await enterCode(page, '123456');
  await shows(page, 'PreHome');
  expect(await storedUser(page)).toBe(person(sandbox, 'adult').uuid);
});

test('a Google account signs in; a suspended one is told so', async ({ page, sandbox }) => {
  person(sandbox, 'stranger').active = false;
  await page.goto('/');
  await press(page, th.google);
  await page.getByRole('button', { name: 'orathai@example.com' }).click();
  await expect(page.getByText('บัญชีของคุณถูกระงับ')).toBeVisible();
  await putAway(page);

  await press(page, th.google);
  await page.getByRole('button', { name: 'nattaporn@example.com' }).click();
  await shows(page, 'PreHome');
});

test('a guest enters, without a session to end before, and signs in later', async ({ page, sandbox }) => {
  await page.goto('/');
  await page.getByText(th.skip).click();
  await enter(page);
  expect(sandbox.received('/user-api/logout')).toEqual([]);

  await page.getByRole('tab', { name: 'ข้อมูลสุขภาพ' }).click();
  await press(page, th.signIn);
  await askForCode(page, '0812345678');
  await enterCode(page, '123456');
  await enter(page);
  await page.getByRole('tab', { name: 'ข้อมูลสุขภาพ' }).click();
  await shows(page, 'MyHealthStack');
});

test('whoever signs in, goes back and goes on as somebody else leaves no session behind', async ({ page, sandbox }) => {
  await page.goto('/');
  await askForCode(page, '0890123456');
  await enterCode(page, '123456');
  await shows(page, 'ConSent');
  await back(page);
  await back(page);

  await page.getByRole('textbox', { name: 'เบอร์โทรศัพท์' }).fill('0812345678');
  await press(page, th.confirm);
  await shows(page, 'InputOTP');
  await enterCode(page, '123456');
  await enter(page);
  expect([...sandbox.world().sessions.values()].map((session) => session.person)).toEqual([
    person(sandbox, 'adult').uuid,
  ]);
});

test('whoever signs in, goes back and skips is a guest without a session', async ({ page, sandbox }) => {
  sandbox.refuse({ method: 'GET', path: '/user-api/users/me', status: 500, times: 1 });
  await page.goto('/');
  await askForCode(page, '0812345678');
  await enterCode(page, '123456');
  await putAway(page);
  expect(sandbox.world().sessions.size).toBe(1);

  await back(page);
  await back(page);
  await page.getByText(th.skip).click();
  await enter(page);
  expect(sandbox.world().sessions.size).toBe(0);
  // A guest asks for nothing that could only be refused.
  expect(sandbox.received('GET /user-api/users/me/consents/health')).toEqual([]);
});
