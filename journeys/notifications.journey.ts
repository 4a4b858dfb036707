import { appointmentsIn } from '../sandbox/health/appointments';
import { inbox } from '../sandbox/health/notifications';
import { at } from '../sandbox/time';
import { expect, test } from './fixtures';
import { back, inView, person, press, seen, shows, unlock } from './steps';

test.use({ scenario: 'adult' });

const TIP = 'เคล็ดลับสุขภาพประจำสัปดาห์';

test('the bell leads to the news, each opens what it is about, and all can be marked as read', async ({
  page,
  sandbox,
}) => {
  await unlock(page);
  const bell = page.getByRole('button', { name: /^การแจ้งตือน/ });
  await expect(bell).toHaveAccessibleName(/ \d+$/);
  await bell.tap();
  await shows(page, 'Notification');

  // The list goes on for as long as there is more.
  await expect(page.getByText(TIP)).toHaveCount(7);
  await page.getByText(TIP).last().scrollIntoViewIfNeeded();
  await expect(page.getByText(TIP)).toHaveCount(12);

  await page.getByRole('tab', { name: 'การเงิน' }).tap();
  const bill = page.getByRole('button', { name: /ใบแจ้งรายการรักษาพยาบาล/ });
  await expect(page.getByText('ใกล้ถึงคิวของท่านแล้ว')).toHaveCount(0);
  await bill.tap();
  await shows(page, 'PaymentDetails');
  await expect.poll(() => sandbox.received('PATCH /user-api/users/me/notifications/902').length).toBe(1);

  await back(page);
  await shows(page, 'Notification');
  await expect(page.getByTestId('unread-finance')).toHaveCount(0);
  await expect(page.getByTestId('unread-all')).toBeVisible();
  await press(page, 'อ่านทั้งหมด');
  await expect(page.getByTestId('unread-all')).toHaveCount(0);
  await back(page);
  await expect(bell).toHaveAccessibleName('การแจ้งตือน');
});

test('whoever waits there sees the call come', async ({ page, sandbox }) => {
  await unlock(page);
  await page.getByRole('button', { name: /^การแจ้งตือน/ }).tap();
  await inView(page, 'ใกล้ถึงคิวของท่านแล้ว');
  const news = inbox(sandbox.world()).get(person(sandbox, 'adult').uuid)!;
  news.unshift({ ...news[0], id: 999, alert_title_th: 'เชิญที่ห้องตรวจ 12' });
  await sandbox.push({ notification: { title: 'A027' } });
  await inView(page, 'เชิญที่ห้องตรวจ 12');
});

test('the way home from what the news are about ends at home', async ({ page, sandbox }) => {
  // Whose time has come cannot be cancelled any more.
  for (const one of appointmentsIn(sandbox.world())) one.appointment_at = at(-1, '10:15');
  await unlock(page);
  await page.getByRole('button', { name: /^การแจ้งตือน/ }).tap();
  await page.getByRole('button', { name: /^ยังไม่ได้อ่าน พรุ่งนี้ท่านมีนัด/ }).tap();
  await shows(page, 'YourAppointment');
  await seen(page, 'กลับสู่หน้าหลัก').click();
  await expect(page.getByRole('tab', { name: 'หน้าหลัก' })).toBeVisible();
});

test('a message about an appointment that the hospital has deleted leads to the others', async ({ page, sandbox }) => {
  const all = appointmentsIn(sandbox.world());
  all.splice(
    all.findIndex(({ appointment_id }) => appointment_id === 72003),
    1,
  );
  await unlock(page);
  await page.getByRole('button', { name: /^การแจ้งตือน/ }).tap();
  await page.getByRole('button', { name: /^ยังไม่ได้อ่าน พรุ่งนี้ท่านมีนัด/ }).tap();
  await inView(page, 'ไม่พบนัดหมายนี้แล้ว');
  await press(page, 'รายการนัดหมาย');
  await shows(page, 'HistoryAppointment');
  await inView(page, /^14:30$/);
});

test('a message about the appointment that stands open shows it as it is now', async ({ page, sandbox }) => {
  const visit = appointmentsIn(sandbox.world()).find(({ appointment_id }) => appointment_id === 72002)!;
  const read = async (title: string) => {
    await sandbox.push({ notification: { title }, data: { click_action: 'OPEN_APPOINTMENT', click_id: '72002' } });
    await page.getByRole('alert').filter({ hasText: title }).getByRole('button').first().click();
  };
  await unlock(page);
  await read('วันนี้ท่านมีนัด');
  await inView(page, / 14:30$/);
  visit.appointment_at = at(0, '15:45');
  await read('เลื่อนเวลานัดหมาย');
  await inView(page, / 15:45$/);
});
