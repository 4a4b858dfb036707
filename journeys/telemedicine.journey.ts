import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, test } from './fixtures';
import { inView, person, press, shows, th } from './steps';

test.use({ scenario: 'telemedicine' });

const login = (provider: string, provider_id: string, user_uuid: string, is_primary = false) => ({
  provider,
  provider_id,
  provider_name: provider_id,
  user_uuid,
  is_primary,
});

const path = '/user-api/users/me/merge_logins';

/** From the sign-in to the question whether several accounts are to become one. */
const meetOffer = async (page: Page, sandbox: Sandbox) => {
  const data = [
    login('mobile_no', '0812345678', 'a', true),
    login('email', 'old@example.com', 'a', true),
    login('email', 'new@example.com', 'b'),
  ];
  sandbox.refuse({ method: 'GET', path, status: 200, body: { success: true, data } });
  await page.goto('/');
  await press(page, th.google);
  await page.getByRole('button', { name: 'nattaporn@example.com' }).click();
  await inView(page, 'ระบบกำลังเชื่อมต่อบัญชี 2 บัญชีของคุณ');
  await shows(page, 'Onboard');
  await press(page, 'ถัดไป');
  await shows(page, 'QarMergeLogin');
};

test('whoever has several accounts makes them one and chooses the logins', async ({ page, sandbox }) => {
  await meetOffer(page, sandbox);
  await page.getByRole('radio', { name: 'new@example.com' }).click();
  await press(page, 'ยืนยัน');

  await shows(page, 'ResultSuccess');
  const [sent] = sandbox.received(`POST ${path}`);
  expect(sent.body).toEqual([
    { provider: 'mobile_no', provider_id: '0812345678' },
    { provider: 'email', provider_id: 'new@example.com' },
  ]);
  await press(page, 'เข้าสู่หน้าหลัก');
  await shows(page, 'Promote');
});

test('whoever keeps the accounts apart gets into the app all the same', async ({ page, sandbox }) => {
  await meetOffer(page, sandbox);
  await page.getByRole('link', { name: 'ไว้ทีหลัง' }).click();
  await shows(page, 'Promote');
  expect(sandbox.received(`POST ${path}`)).toEqual([]);
});

test('whoever signs in with Google to a suspended account is told so', async ({ page, sandbox }) => {
  person(sandbox, 'stranger').active = false;
  await page.goto('/');
  await press(page, th.google);
  await page.getByRole('button', { name: 'orathai@example.com' }).click();
  await inView(page, 'บัญชีของคุณถูกระงับ');
});
