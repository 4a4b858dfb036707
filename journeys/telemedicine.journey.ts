import { expect, test } from './fixtures';
import { inView, press, shows, th } from './steps';

test.use({ scenario: 'telemedicine' });

const login = (provider: string, provider_id: string, user_uuid: string, is_primary = false) => ({
  provider,
  provider_id,
  provider_name: provider_id,
  user_uuid,
  is_primary,
});

test('whoever has several accounts makes them one and chooses the logins', async ({ page, sandbox }) => {
  const data = [
    login('mobile_no', '0812345678', 'a', true),
    login('email', 'old@example.com', 'a', true),
    login('email', 'new@example.com', 'b'),
  ];
  const path = '/user-api/users/me/merge_logins';
  sandbox.refuse({ method: 'GET', path, status: 200, body: { success: true, data } });

  await page.goto('/');
  await press(page, th.google);
  await page.getByRole('button', { name: 'nattaporn@example.com' }).click();
  await inView(page, 'ระบบกำลังเชื่อมต่อบัญชี 2 บัญชีของคุณ');
  await shows(page, 'Onboard');
  await press(page, 'ถัดไป');
  await shows(page, 'QarMergeLogin');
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
