import { expect, test } from './fixtures';
import {
  askForCode,
  back,
  enter,
  enterCode,
  enterPin,
  inView,
  openRecords,
  openTab,
  person,
  press,
  putAway,
  RECORDS,
  shows,
  typePin,
  unlock,
} from './steps';

test.use({ scenario: 'adult' });

const TAB = 'ข้อมูลสุขภาพ';
const WRONG_PIN = 'รหัส PIN ของคุณไม่ถูกต้อง';

test('the records wait for the PIN, and whoever turns back sees none of them', async ({ page, sandbox }) => {
  await unlock(page);
  await openTab(page, TAB);
  await enterPin(page, '111111');
  await inView(page, WRONG_PIN);
  await expect(page.getByText(RECORDS)).toHaveCount(0);

  await back(page);
  await shows(page, 'HomeStack');
  await openTab(page, TAB);
  sandbox.refuse({ path: '/user-api/users/me/logins/pin', cut: true });
  await enterPin(page);
  await inView(page, 'เกิดข้อผิดพลาดบางอย่าง');
  sandbox.accept();
  expect(sandbox.received('/user-api/users/me/checkups')).toEqual([]);

  await enterPin(page);
  await inView(page, RECORDS);
  // Once is enough.
  await openTab(page, 'หน้าหลัก');
  await openTab(page, TAB);
  await inView(page, RECORDS);
});

test('whoever lets the app show the records for the first time finds them open', async ({ page, sandbox }) => {
  delete person(sandbox, 'adult').consents.health;
  await unlock(page);
  await openTab(page, TAB);
  await enterPin(page);
  await shows(page, 'HealthConsent');
  await page.getByRole('switch', { name: 'ยินยอมทั้งหมด' }).click();
  await page.getByRole('checkbox', { name: 'ข้าพเจ้ายินยอมให้เข้าถึงข้อมูลส่วนบุคคล' }).click();
  await press(page, 'ยืนยัน');
  await press(page, 'Lab Results ผลทาง ห้องปฎิบัติการ');
  await shows(page, 'LabResults');
});

test('whoever has been signed out meanwhile learns that, not that the PIN is wrong for ever', async ({
  page,
  sandbox,
}) => {
  await unlock(page);
  await openTab(page, TAB);
  await inView(page, 'กรุณากรอกรหัส PIN');
  sandbox.endSessions();
  await enterPin(page);
  await page.getByRole('button', { name: 'OK' }).click();
  await shows(page, 'Login');
  await expect(page.getByText('กรุณากรอกรหัส PIN')).toHaveCount(0);
});

test('the sensor opens the records too; cancelled, the PIN remains', async ({ page, sandbox }) => {
  person(sandbox, 'adult').profile!.is_setting_biometric = true;
  const answer = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await typePin(page);
  await answer('Allow');
  await answer('Confirm');
  await enter(page);

  await openTab(page, TAB);
  await answer('Cancel');
  await inView(page, 'กรุณากรอกรหัส PIN');
  await press(page, 'TouchID');
  await answer('Confirm');
  await inView(page, RECORDS);
});

test('the next person on the phone is asked for a PIN of his own', async ({ page, sandbox }) => {
  await openRecords(page);
  // Everything has come: the next request is the one that finds the session gone.
  for (const name of ['สรุปผลโดยแพทย์', 'ผลทางห้อง ปฏิบัติการ', 'ผลตรวจ ทางรังสี']) {
    await expect(page.getByRole('button', { name, exact: true })).toBeEnabled();
  }
  sandbox.endSessions();
  await press(page, 'Lab Results ผลทาง ห้องปฎิบัติการ');
  await page.getByRole('button', { name: 'OK' }).click();
  await shows(page, 'Login');
  await expect(page.getByText(RECORDS)).toHaveCount(0);

  await askForCode(page, person(sandbox, 'parent').profile!.mobile_no!);
  await enterCode(page, '123456');
  await expect(page.getByRole('tab', { name: 'หน้าหลัก', includeHidden: true })).toBeVisible();
  await putAway(page);
  await openTab(page, TAB);
  await inView(page, 'กรุณากรอกรหัส PIN');
  await expect(page.getByText(RECORDS)).toHaveCount(0);
});

test('from the latest check-up to every value of it, and to the report of the year', async ({ page, sandbox }) => {
  const none = { status: 200, body: { success: true, data: {} } };
  sandbox.refuse({ path: '/user-api/patients/*/checkups/*/labs', ...none });
  await openRecords(page);
  await expect(page.getByRole('button', { name: 'สรุปผลโดยแพทย์', exact: true })).toBeEnabled();
  await expect(page.getByRole('button', { name: 'ผลทางห้อง ปฏิบัติการ', exact: true })).toBeDisabled();

  // The laboratory is ready now.
  sandbox.accept();
  await openTab(page, 'หน้าหลัก');
  await openTab(page, TAB);
  await press(page, 'ผลทางห้อง ปฏิบัติการ');
  await shows(page, 'MyHealthResultsDetails');
  await press(page, 'BLOOD CHEMISTRY');
  await inView(page, 'LDL cholesterol');
  await inView(page, 'นอกเกณฑ์ปกติ');
  await page.getByRole('tab', { name: 'สรุปผลโดยแพทย์' }).click();
  await inView(page, /ลดของทอดและออกกำลังกาย/);
  await back(page);

  await press(page, 'ดูเพิ่มเติม');
  await press(page, 'รายงานผลตรวจสุขภาพประจำปี');
  await page.getByRole('button', { name: 'ดูผลตรวจ' }).first().click();
  await expect(page.getByRole('textbox', { name: 'กรอกรหัสผ่านไฟล์' })).toBeVisible();
});

test('lab results from the visit to the value, then over the years', async ({ page, sandbox }) => {
  await openRecords(page);
  await press(page, 'Lab Results ผลทาง ห้องปฎิบัติการ');
  await page.getByRole('button', { name: /คลินิกหัวใจและหลอดเลือด/ }).click();
  await page
    .getByRole('button', { name: /คลินิกหัวใจและหลอดเลือด/ })
    .filter({ visible: true })
    .click();
  await inView(page, '12.4\u00a0g/dL');
  await back(page);
  await back(page);

  // What was loaded ahead has failed: the press asks again in place of showing nothing.
  sandbox.refuse({ path: '/user-api/patients/*/labs_compared', status: 500, times: 1 });
  await press(page, 'ซอร์วานา สุขุมวิท');
  await press(page, 'เบลโมรา รัชดา');
  await inView(page, 'เบลโมรา รัชดา');
  await page.waitForTimeout(1000);
  await press(page, 'เปรียบเทียบผลตรวจ');
  await press(page, 'Blood Chemistry');
  // Where nothing was measured, nothing is outside.
  await expect(page.getByLabel(/^LDL cholesterol, .*: -$/).first()).toBeVisible();
  await page.getByRole('button', { name: /^LDL cholesterol/ }).click();
  await shows(page, 'ResultsGraph');
  await inView(page, '<=129 mg/dL');
  await inView(page, '156');
});

test('a failed list says so and can be asked for again', async ({ page, sandbox }) => {
  await openRecords(page);
  sandbox.refuse({ path: '/user-api/patients/9001/labs', status: 500 });
  await press(page, 'Lab Results ผลทาง ห้องปฎิบัติการ');
  await inView(page, 'เกิดข้อผิดพลาดในการดึงข้อมูล');
  sandbox.accept();
  await page.getByRole('button', { name: 'ลองอีกครั้ง' }).click();
  await inView(page, /^VN /);
});
