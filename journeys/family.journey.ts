import { OPEN_INVITATION } from '../sandbox/health/family';
import { expect, test } from './fixtures';
import { inView, openProfile, press, shows, typeDigits } from './steps';

test.use({ scenario: 'adult' });

test('somebody joins by the code of an invitation, after one that was wrong', async ({ page, sandbox }) => {
  await openProfile(page);
  await press(page, 'ครอบครัวของฉัน');
  await inView(page, 'ไม่พบข้อมูล');

  for (const code of ['WRONG123', OPEN_INVITATION]) {
    await press(page, 'เพิ่มสมาชิก');
    await press(page, 'ถัดไป');
    await page.getByRole('textbox', { name: 'กรอกรหัสเชิญ 8 หลัก' }).fill(code.toLowerCase());
    await press(page, 'ยืนยัน');
    await page.getByRole('radio', { name: 'คู่สมรส' }).click();
    await press(page, 'ยืนยัน');
    await shows(page, 'ScanError');
    await inView(page, code === OPEN_INVITATION ? 'เชื่อมต่อข้อมูลสำเร็จ' : '001_CODE_NOT_FOUND');
    await press(page, 'ปิด');
    await shows(page, 'MyFamilyHome');
  }
  await inView(page, 'อรทัย บุญมา');
  expect(sandbox.received('POST /user-api/users/me/members')).toHaveLength(2);
});

test('a caregiver is invited to see the records of one hospital', async ({ page, sandbox }) => {
  await openProfile(page);
  await press(page, 'ครอบครัวของฉัน');
  await page.getByRole('tab', { name: 'ผู้ดูแลของคุณ' }).click();
  await press(page, 'เพิ่มผู้ดูแล');
  await press(page, 'ถัดไป');
  await press(page, 'ซอร์วานา สุขุมวิท');
  await press(page, 'ยืนยัน');
  await shows(page, 'HealthConsentCaregivers');
  await press(page, 'ยืนยัน');
  await shows(page, 'AddCaregiver');

  await page.getByRole('textbox', { name: 'ชื่อ', exact: true }).fill('อรทัย');
  await page.getByRole('textbox', { name: 'นามสกุล' }).fill('บุญมา');
  await page.getByRole('textbox', { name: 'เลขบัตรประชาชน' }).fill('1100500123507');
  await press(page, 'ความสัมพันธ์, ระบุความสัมพันธ์');
  await page.getByRole('radio', { name: 'มารดา' }).click();
  await press(page, 'ยืนยัน');
  await press(page, 'ถัดไป');
  await typeDigits(page, '123456');

  await shows(page, 'QrCodeInviteCaregiver');
  await expect(page.getByText(/^[A-Z0-9]{8}$/).filter({ visible: true })).toBeVisible();
  expect(sandbox.received('POST /user-api/patients/9001/givers').map(({ body }) => body)).toEqual([
    {
      giver_cid: '1100500123507',
      giver_firstname: 'อรทัย',
      giver_lastname: 'บุญมา',
      giver_relation_type: 'mother',
    },
  ]);
  await press(page, 'เสร็จสิ้น');
  await shows(page, 'MyFamilyHome');
});

test.describe('a caregiver who was refused', () => {
  test.use({ scenario: 'parent' });

  test('does not let himself see the records on the open phone', async ({ page, sandbox }) => {
    await openProfile(page);
    await press(page, 'ครอบครัวของฉัน');
    await page.getByRole('tab', { name: 'ผู้ดูแลของคุณ' }).click();
    await page
      .getByText(/พิมพ์พิศา/)
      .filter({ visible: true })
      .last()
      .click();
    await page.getByRole('button', { name: /ยินยอม/ }).filter({ visible: true }).click();
    await shows(page, 'HealthConsentCaregivers');
    await press(page, 'รับทราบและยินยอม');
    await expect(page.getByRole('heading', { name: 'กรุณากรอกรหัส PIN' })).toBeVisible();
    expect(sandbox.received('PUT /user-api/users/me/consents/family')).toEqual([]);
    await typeDigits(page, '123456');
    await shows(page, 'InformationPermissionConsent');
    expect(sandbox.received('PUT /user-api/users/me/consents/family')).toHaveLength(1);
  });
});
