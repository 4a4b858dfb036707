import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { back, inView, openProfile, press, shows } from './steps';

test.use({ scenario: 'parent' });

const openFamily = async (page: Page) => {
  await openProfile(page);
  await press(page, 'ครอบครัวของฉัน');
  await shows(page, 'MyFamilyHome');
};

test("a mother opens her son's lab results, and nothing that he no longer shares", async ({ page, sandbox }) => {
  await openFamily(page);
  await page.getByRole('button', { name: /ภูผา/ }).click();
  await shows(page, 'InformationFamily');
  await inView(page, /^CU\d\d-/);
  await page.getByRole('button', { name: /^Lab Results/ }).click();
  await shows(page, 'LabResults');
  await expect.poll(() => sandbox.received('/user-api/patients/9032/labs').length).toBeGreaterThan(0);

  const codes = [{ code: 'C31', is_approved: true }];
  sandbox.refuse({
    path: '/user-api/patients/9032/consents/health',
    status: 200,
    body: { success: true, data: { codes } },
  });
  await back(page);
  await shows(page, 'InformationFamily');
  await inView(page, /^กรุณาติดต่อเจ้าของข้อมูล/);
  await expect(page.getByText(/^CU\d\d-/).filter({ visible: true })).toHaveCount(0);

  await page.getByRole('button', { name: /^Lab Results/ }).click();
  await shows(page, 'LabResults');
  sandbox.refuse({
    path: '/user-api/users/me/members/501',
    status: 200,
    body: { success: true, data: { id: 501, consent: { codes: [{ code: 'C41', is_approved: false }] } } },
  });
  // The app comes back to the front.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await shows(page, 'InformationFamily');
  await inView(page, 'My Family Health');
  await expect(page.getByRole('button', { name: /^Lab Results/ }).filter({ visible: true })).toHaveCount(0);
});

test('a caregiver may see the health records, and then no longer', async ({ page }) => {
  await openFamily(page);
  await page.getByRole('tab', { name: 'ผู้ดูแลของคุณ' }).click();
  await page.getByRole('button', { name: /พิมพ์พิศาพรรณรายณ์/ }).click();
  await press(page, 'ให้ความยินยอม');
  await press(page, 'รับทราบและยินยอม');
  await shows(page, 'InformationPermissionConsent');

  await press(page, 'ความยินยอมเปิดเผยข้อมูลสุขภาพแก่ครอบครัว');
  await page.getByRole('radio', { name: 'ไม่ยินยอม' }).click();
  await press(page, 'ยืนยัน');
  await shows(page, 'InformationPermissionConsent');
  await inView(page, 'ให้ความยินยอม');
});
