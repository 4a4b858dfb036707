import type { Page } from '@playwright/test';
import { day } from '../sandbox/time';
import { expect, test } from './fixtures';
import {
  back,
  beginBooking,
  chooseNextMonth,
  chooseTime,
  inView,
  press,
  putAway,
  seen,
  sees,
  shows,
  th,
  unlock,
} from './steps';

/** A booking is what the patient has chosen, and there is one of it. */
test.use({ scenario: 'adult' });

const beginAtBelmora = async (page: Page) => {
  await beginBooking(page);
  await press(page, 'Belmora');
  await press(page, 'เบลโมรา รัชดา');
  await shows(page, 'AppointmentStep4');
};

const chooseClinic = async (page: Page, name: string) => {
  await press(page, name);
  await shows(page, 'AppointmentStep7');
  await page.getByRole('button', { name: /^ไม่ระบุแพทย์/ }).tap();
  await shows(page, 'AppointmentStep8');
};

test('a message about an appointment elsewhere, which is nearly moved, changes nothing of a booking', async ({
  page,
  sandbox,
}) => {
  await beginAtBelmora(page);
  await press(page, 'ชำระเงินเอง');
  await shows(page, 'AppointmentStep5');
  await sandbox.push({
    notification: { title: 'เตือนนัดหมาย', body: 'ซอร์วานา' },
    data: { click_action: 'OPEN_APPOINTMENT', click_id: '72005' },
  });
  await page.getByRole('alert').filter({ hasText: 'เตือนนัดหมาย' }).getByRole('button').first().click();
  await shows(page, 'YourAppointment');
  await inView(page, 'เลื่อนนัดหมาย');
  const before = sandbox.received().length;
  await press(page, 'เลื่อนนัดหมาย');
  await shows(page, 'AppointmentStep8');
  await sees(page, 'วันที่นัดหมาย');
  // Nothing beneath has asked for anything meanwhile.
  expect(
    sandbox
      .received()
      .slice(before)
      .filter(({ service, path }) => service === 'health' && !/^\/user-api\/doctors\//.test(path)),
  ).toEqual([]);

  await back(page);
  await shows(page, 'YourAppointment');
  await back(page);
  await shows(page, 'AppointmentStep5');
  await chooseClinic(page, 'คลินิกผิวหนัง');
  await chooseNextMonth(page);
  await press(page, th.confirm);
  await shows(page, 'YourAppointment');
  expect(sandbox.received('POST /user-api/patients/*/appointments')).toMatchObject([
    { path: '/user-api/patients/9002/appointments', body: { clinic_id: 2017, med_right_key: 'SELFPAY' } },
  ]);
});

test('whoever changes the time of an appointment alone keeps its day', async ({ page, sandbox }) => {
  await unlock(page);
  await press(page, 'ประวัติ นัดหมาย');
  await shows(page, 'HistoryAppointment');
  await page.getByRole('button', { name: '08:00' }).filter({ visible: true }).click();
  await press(page, 'เลื่อนนัดหมาย');
  await shows(page, 'AppointmentStep8');
  await sees(page, 'นัดหมายเดิม');
  await press(page, 'เวลานัดหมาย');
  await chooseTime(page);
  await press(page, th.confirm);
  await sees(page, 'เลื่อนนัดหมายเรียบร้อย');
  expect(sandbox.received('PUT *').map(({ body }) => body.date)).toEqual([day(6)]);
});

test.describe('an answer that gets lost', () => {
  test('hides no new day, and nobody says that the change has failed', async ({ page, sandbox }) => {
    await unlock(page);
    await press(page, 'ประวัติ นัดหมาย');
    await shows(page, 'HistoryAppointment');
    await page.getByRole('button', { name: '08:00' }).filter({ visible: true }).click();
    await press(page, 'เลื่อนนัดหมาย');
    await shows(page, 'AppointmentStep8');
    const time = await chooseNextMonth(page);
    sandbox.refuse({ method: 'PUT', path: '/user-api/patients/9001/appointments/72004', lost: true });
    await press(page, th.confirm);
    await sees(page, 'เลื่อนนัดหมายเรียบร้อย');
    await shows(page, 'YourAppointment');
    await sees(page, new RegExp(`^15 .* ${time}$`));
    await page.mouse.click(195, 60);
    await expect(page.getByText('เลื่อนนัดหมายเรียบร้อย')).not.toBeInViewport();
    await back(page);
    await shows(page, 'HistoryAppointment');
    await expect(page.getByRole('button', { name: new RegExp(`^15.*${time}`) })).toBeAttached();
  });

  test('leads to the appointment that was booked, and to no second one', async ({ page, sandbox }) => {
    await beginBooking(page);
    await press(page, 'ซอร์วานา สุขุมวิท');
    await shows(page, 'AppointmentStep5');
    await chooseClinic(page, 'คลินิกผิวหนัง');
    const time = await chooseNextMonth(page);
    const book = 'POST /user-api/patients/9001/appointments';
    sandbox.refuse({ method: 'POST', path: '/user-api/patients/9001/appointments', lost: true });
    sandbox.refuse({ method: 'GET', path: '/user-api/users/me/appointments', status: 500, times: 1 });
    await press(page, th.confirm);
    await sees(page, 'ยังไม่แน่ชัดว่านัดหมายสำเร็จหรือไม่');
    await press(page, 'รับทราบ');
    await shows(page, 'AppointmentStep8');

    await press(page, th.confirm);
    await shows(page, 'YourAppointment');
    await sees(page, new RegExp(`^15 .* ${time}$`));
    expect(sandbox.received(book)).toHaveLength(1);
  });
});

test('nobody pays herself because her rights could not be asked for; social security names the doctor', async ({
  page,
  sandbox,
}) => {
  sandbox.refuse({ method: 'GET', path: '/user-api/patients/9002/med_rights', status: 500, times: 1 });
  await beginBooking(page);
  await press(page, 'Belmora');
  await press(page, 'เบลโมรา รัชดา');
  await sees(page, 'เกิดข้อผิดพลาดบางอย่าง');
  await putAway(page);
  await shows(page, 'AppointmentStep2');
  await press(page, 'เบลโมรา รัชดา');
  await shows(page, 'AppointmentStep4');
  await press(page, 'ประกันสังคม');
  await shows(page, 'AppointmentStep8');
  const time = await chooseNextMonth(page);
  await press(page, th.confirm);
  await shows(page, 'YourAppointment');
  await sees(page, new RegExp(`^15 .* ${time}$`));
  await expect(seen(page, 'ประกันสังคม')).toBeVisible();
  expect(sandbox.received('POST /user-api/patients/9002/appointments').map(({ body }) => body)).toEqual([
    { med_right_key: 'SSO', date: expect.stringMatching(/-15$/), time_slot_id: Number(time.replace(':', '')) },
  ]);
});

test('the phone’s back key takes back what was chosen, as the arrow does', async ({ page, sandbox }) => {
  await beginBooking(page);
  await press(page, 'ซอร์วานา สุขุมวิท');
  await shows(page, 'AppointmentStep5');
  await chooseClinic(page, 'คลินิกจักษุ');
  await press(page, 'ระบุอาการเพิ่มเติม');
  await page.getByRole('textbox').filter({ visible: true }).fill('ตามัว');
  await press(page, 'บันทึก');
  await shows(page, 'AppointmentStep8');
  for (const route of ['AppointmentStep7', 'AppointmentStep5']) {
    await page.keyboard.press('Escape');
    await shows(page, route);
  }
  await chooseClinic(page, 'คลินิกทันตกรรม');
  await chooseNextMonth(page);
  await press(page, th.confirm);
  await shows(page, 'YourAppointment');
  const [{ body }] = sandbox.received('POST /user-api/patients/9001/appointments');
  expect(body).toMatchObject({ clinic_id: 1014 });
  expect(body.procedure).toBeUndefined();
});
