import { expect, test } from './fixtures';
import { press, shows, unlock } from './steps';

test.use({ scenario: 'adult' });

test('an employee sees what her company pays, and starts to book the check-up', async ({ page }) => {
  await unlock(page);
  await page.getByRole('tab', { name: 'โปรไฟล์' }).tap();
  await press(page, 'ดูสิทธิพิเศษ');
  await shows(page, 'ContractedCompany');
  await expect(page.getByText('ระดับน้ำตาลในเลือด')).toBeVisible();
  await page.getByRole('tab', { name: 'รายการตรวจเพิ่มเติม' }).tap();
  await expect(page.getByText('3,000 บาท')).toBeVisible();

  await press(page, 'บริษัท สยามริเวอร์ โลจิสติกส์ จำกัด');
  await page.getByRole('radio', { name: /โลตัสเทค/ }).tap();
  await press(page, 'ยืนยัน');
  await expect(page.getByText('ตรวจสายตาโดยจักษุแพทย์')).toBeVisible();
  await page.getByRole('tab', { name: 'โปรแกรมตรวจสุขภาพ' }).tap();
  await press(page, 'นัดหมายแพทย์');
  await shows(page, 'AppointmentStep7');
});
