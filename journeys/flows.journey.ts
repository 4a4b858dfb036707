import type { BrowserContext, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { appointmentsIn } from '../sandbox/health/appointments';
import { at } from '../sandbox/time';
import { expect, test } from './fixtures';
import {
  back,
  beginBooking,
  chooseBirthYear,
  chooseNextMonth,
  openTab,
  press,
  seen,
  sees,
  shows,
  th,
  unlock,
} from './steps';

/** A message opens its screen above what the person is doing. Each keeps what is its own, however late it comes. */
test.use({ scenario: 'adult' });

const SLOW_MS = 3000;
const PAY = 'ดำเนินการชำระเงิน';
const HOME = 'กลับสู่หน้าหลัก';

const tapMessage = async (page: Page, sandbox: Sandbox, about: Record<string, string>) => {
  const title = `ข่าว ${about.click_id}`;
  await sandbox.push({ notification: { title }, data: about });
  await page.getByRole('alert').filter({ hasText: title }).getByRole('button').first().click();
};
const appointment = (id: number) => ({ click_action: 'OPEN_APPOINTMENT', click_id: `${id}` });

/** Answers this once, but late. */
const delay = (sandbox: Sandbox, request: string) => {
  const [method, path] = request.split(' ');
  sandbox.refuse({ method, path, delay: SLOW_MS, times: 1 });
};
/** From a bill to the code that a banking app pays. */
const showCode = async (page: Page) => {
  await press(page, PAY);
  await press(page, th.confirm);
  await shows(page, 'PaymentCheckOut');
  await page.getByRole('radio', { name: /Thai QR/ }).click();
  await press(page, PAY);
  await expect(page.getByRole('img', { name: 'QR code' })).toBeVisible();
};
const payInBankingApp = async (context: BrowserContext) => {
  const bankingApp = await context.newPage();
  await bankingApp.goto('/pages/banking?payment=88001');
  await bankingApp.getByText('Pay', { exact: true }).click();
  await bankingApp.getByText('Thank you').waitFor();
};
const followBankLink = (page: Page) => page.evaluate(() => (location.hash = 'vitaro://payment?success=true'));
const untilAnswered = (page: Page) => page.waitForTimeout(SLOW_MS + 1000);

test('whoever reads a message while a friend gets a record books for the friend', async ({ page, sandbox }) => {
  await unlock(page);
  await openTab(page, 'นัดหมาย');
  await press(page, 'บุคคลอื่น');
  await shows(page, 'AppointmentOtherHospital');
  await press(page, 'ซอร์วานา สุขุมวิท');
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
  delay(sandbox, 'POST /user-api/users/me/patients');
  await press(page, 'บันทึก');
  await tapMessage(page, sandbox, appointment(72003));
  await shows(page, 'YourAppointment');
  await untilAnswered(page);
  await back(page);

  await shows(page, 'AppointmentStep5');
  await press(page, 'คลินิกผิวหนัง');
  await shows(page, 'AppointmentStep7');
  await seen(page, 'ไม่ระบุแพทย์').click();
  await shows(page, 'AppointmentStep8');
  await chooseNextMonth(page);
  await press(page, th.confirm);
  await shows(page, 'YourAppointment');
  const friend = sandbox.world().records.find(({ firstname }) => firstname === 'สมศรี')!;
  expect(sandbox.received('POST /user-api/patients/*/appointments').map(({ path }) => path)).toEqual([
    `/user-api/patients/${friend.id}/appointments`,
  ]);
});

test('of two appointments that lie open, the one in sight is cancelled', async ({ page, sandbox }) => {
  await unlock(page);
  delay(sandbox, 'GET /user-api/users/me/appointments/72004');
  await tapMessage(page, sandbox, appointment(72004));
  await shows(page, 'YourAppointment');
  await tapMessage(page, sandbox, appointment(72003));
  await sees(page, /10:15/);
  await seen(page, /^ยกเลิกนัดหมาย$/).click();
  await page.getByRole('radio', { name: 'อาการดีขึ้นแล้ว' }).click();
  await untilAnswered(page);
  await page.getByRole('button', { name: 'ยกเลิกนัดหมาย', exact: true }).click();
  await expect.poll(() => sandbox.received('DELETE *').map(({ path }) => path.split('/').at(-1))).toEqual(['72003']);
});

test('an appointment that is moved from a message has moved beneath too', async ({ page, sandbox }) => {
  await unlock(page);
  await tapMessage(page, sandbox, appointment(72004));
  await sees(page, /08:00/);
  await tapMessage(page, sandbox, { ...appointment(72004), patient_id: '9001' });
  await press(page, 'เลื่อนนัดหมาย');
  const time = await chooseNextMonth(page);
  await press(page, th.confirm);
  await sees(page, 'เลื่อนนัดหมายเรียบร้อย');
  await page.mouse.click(195, 60);
  await page.waitForTimeout(1000);
  await back(page);
  await shows(page, 'YourAppointment');
  await sees(page, new RegExp(`^15 .* ${time}$`));
});

test('of two bills that lie open, the paid one is told as paid', async ({ page, context, sandbox }) => {
  await unlock(page);
  await press(page, 'รายการชำระเงิน');
  await shows(page, 'PaymentHistory');
  await page
    .getByRole('button', { name: /รอชำระเงิน.*ซอร์วานา สุขุมวิท/ })
    .first()
    .click();
  await shows(page, 'PaymentDetails');
  await showCode(page);

  await tapMessage(page, sandbox, { click_action: 'OPEN_INVOICE', click_id: '70011' });
  await shows(page, 'PaymentDetails');
  await press(page, PAY);
  await shows(page, 'PaymentMoreDetails');
  await payInBankingApp(context);
  await page.waitForTimeout(SLOW_MS * 2);
  await back(page);
  await shows(page, 'PaymentDetails');
  await back(page);

  await shows(page, 'PaymentResults');
  await expect(page.getByText('RC00070001')).toBeVisible({ timeout: 20_000 });
});

test('the way home from a message or a link ends at the booking that it has interrupted', async ({
  page,
  context,
  sandbox,
}) => {
  // Whose time has come cannot be cancelled any more: only home is left.
  for (const one of appointmentsIn(sandbox.world())) one.appointment_at = at(-1, '10:15');
  await beginBooking(page);
  await press(page, 'ซอร์วานา สุขุมวิท');
  await shows(page, 'AppointmentStep5');
  await tapMessage(page, sandbox, appointment(72007));
  await shows(page, 'YourAppointment');
  await seen(page, HOME).click();
  await shows(page, 'AppointmentStep5');

  await followBankLink(page);
  await shows(page, 'PaymentResults');
  await press(page, HOME);
  await shows(page, 'AppointmentStep5');

  await tapMessage(page, sandbox, { click_action: 'OPEN_INVOICE', click_id: '70001' });
  await shows(page, 'PaymentDetails');
  await showCode(page);
  // The bank's link ends the checkout beneath it, too.
  await page.evaluate(() => (location.hash = ''));
  await followBankLink(page);
  await shows(page, 'PaymentResults');
  await payInBankingApp(context);
  await expect(page.getByText('RC00070001')).toBeVisible({ timeout: 20_000 });
  await press(page, HOME);
  await shows(page, 'PaymentDetails');
  await press(page, HOME);
  await shows(page, 'AppointmentStep5');
  await press(page, 'คลินิกผิวหนัง');
  await shows(page, 'AppointmentStep7');
});
