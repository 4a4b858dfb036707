import { expect, test } from './fixtures';
import { inView, openRecords, press, shows } from './steps';

test.use({ scenario: 'adult' });

const LABS = 'ผลทางห้อง ปฏิบัติการ';

test('results that could not be loaded never pass for results that there are none of', async ({ page, sandbox }) => {
  sandbox.refuse({ path: '/user-api/patients/*/checkups/*/labs', status: 500 });
  await openRecords(page);
  const labs = page.getByRole('button', { name: LABS, exact: true });
  await inView(page, 'เกิดข้อผิดพลาดในการดึงข้อมูล');
  await expect(labs).toBeDisabled();

  sandbox.accept();
  await press(page, 'ลองอีกครั้ง');
  await expect(labs).toBeEnabled();
  await expect(page.getByText('เกิดข้อผิดพลาดในการดึงข้อมูล')).toHaveCount(0);
});

test('every word of the doctor shows, signs and all', async ({ page, sandbox }) => {
  const summary_memo = 'เกล็ดเลือด <LLN ตรวจซ้ำ\r\nHDL<normal, LDL>normal';
  sandbox.refuse({
    path: '/user-api/patients/*/checkups/*0',
    status: 200,
    body: { success: true, data: { summary_memo } },
  });
  await openRecords(page);
  await press(page, 'สรุปผลโดยแพทย์');
  await shows(page, 'MyHealthResultsDetails');
  await inView(page, /<LLN ตรวจซ้ำ/);
  await inView(page, /HDL<normal, LDL>normal/);
});
