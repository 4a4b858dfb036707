import { expect, test } from './fixtures';
import { chooseBirthYear, press, shows, unlock } from './steps';

test.use({ scenario: 'adult' });

test('a patient books for a friend, who gets a record at the hospital', async ({ page, sandbox }) => {
  await unlock(page);
  await page.getByRole('tab', { name: 'นัดหมาย' }).tap();
  await page.getByRole('button', { name: 'บุคคลอื่น' }).tap();
  await shows(page, 'AppointmentOtherHospital');
  await press(page, 'Belmora');
  await page.getByRole('button', { name: 'เบลโมรา ภูเก็ต' }).filter({ visible: true }).tap();
  await shows(page, 'AppointmentOther');

  for (const [name, text] of [
    ['เลขบัตรประชาชน', '1100500123523'],
    ['เบอร์โทรศัพท์', '0801112222'],
    ['ชื่อ', 'สมศรี'],
    ['นามสกุล', 'มีสุข'],
  ]) {
    await page.getByRole('textbox', { name, exact: true }).filter({ visible: true }).fill(text);
  }
  await chooseBirthYear(page, 1990);
  await press(page, 'บันทึก');
  await shows(page, 'AppointmentStep5');
  expect(sandbox.received('POST /user-api/users/me/patients').map(({ body }) => body)).toMatchObject([
    { cid: '1100500123523', firstname: 'สมศรี', account_key: 'bm2' },
  ]);

  // The next start finds the friend's record under the patient's account, and takes it for nobody's own.
  await unlock(page);
  await press(page, 'ซอร์วานา สุขุมวิท');
  await expect(page.getByRole('button', { name: 'เบลโมรา รัชดา' })).toBeInViewport();
  await expect(page.getByRole('button', { name: 'เบลโมรา ภูเก็ต' })).toHaveCount(0);
});
