import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { back, chooseNextMonth, press, putAway, seen, sees, shows, th, unlock } from './steps';

test.use({ scenario: 'adult' });

const CREATE = 'POST /user-api/patients/9001/appointments';

const refusal = (request: string) => {
  const [method, path] = request.split(' ');
  return { method, path, status: 400, times: 1 };
};

const openHistory = async (page: Page) => {
  await unlock(page);
  await press(page, 'ประวัติ นัดหมาย');
  await shows(page, 'HistoryAppointment');
};

/** The appointment at this time of the day. */
const openAppointment = async (page: Page, time: string) => {
  await page.getByRole('button', { name: time }).filter({ visible: true }).click();
  await shows(page, 'YourAppointment');
  await expect(page.getByTestId('waiting')).toHaveCount(0);
};

// The days and times are the hospital's all the same.
test.describe('with the phone in New York', () => {
  test.use({ timezoneId: 'America/New_York' });

  test('a patient books a clinic: refused once, then booked, and a double press books no second time', async ({
    page,
    sandbox,
  }) => {
    await unlock(page);
    await page.getByRole('tab', { name: 'นัดหมาย' }).click();
    await press(page, 'ตนเอง');
    await press(page, 'ซอร์วานา สุขุมวิท');
    await shows(page, 'AppointmentStep5');
    await seen(page, 'ดูคลินิกทั้งหมด').click();
    await shows(page, 'AppointmentStep6');
    await press(page, 'คลินิกทันตกรรม');
    await shows(page, 'AppointmentStep7');
    await seen(page, 'ไม่ระบุแพทย์').click();
    await shows(page, 'AppointmentStep8');
    const time = await chooseNextMonth(page);

    sandbox.refuse({ ...refusal(CREATE), error_code: 'APPOINTMENT_ALREADY_EXISTS' });
    await press(page, th.confirm);
    await sees(page, /เนื่องจากมีการนัดหมาย/);
    await press(page, 'รับทราบ');
    await shows(page, 'AppointmentStep8');

    sandbox.refuse({ method: 'POST', path: '/user-api/patients/9001/appointments', delay: 1500 });
    await page.waitForTimeout(1000);
    await page.getByRole('button', { name: th.confirm, exact: true }).filter({ visible: true }).dblclick();
    await shows(page, 'YourAppointment');
    await sees(page, 'รอยืนยันนัดหมาย');
    await sees(page, new RegExp(`^15 .* ${time}$`));
    expect(sandbox.received(CREATE)).toHaveLength(2);

    await press(page, 'ประวัตินัดหมาย');
    const row = page.getByRole('button', { name: new RegExp(`^15.*${time}.*คลินิกทันตกรรม`) });
    await row.click();
    await shows(page, 'YourAppointment');
    await back(page);
    await shows(page, 'HistoryAppointment');
    await expect(row).toBeAttached();
  });

  test('a patient moves an appointment to another day', async ({ page, sandbox }) => {
    await openHistory(page);
    await openAppointment(page, '08:00');
    await press(page, 'เลื่อนนัดหมาย');
    await shows(page, 'AppointmentStep8');
    const time = await chooseNextMonth(page);
    await press(page, th.confirm);
    await sees(page, 'เลื่อนนัดหมายเรียบร้อย');
    await shows(page, 'YourAppointment');
    await sees(page, new RegExp(`^15 .* ${time}$`));
    expect(sandbox.received('PUT /user-api/patients/9001/appointments/72004').map(({ body }) => body)).toEqual([
      { time_slot_id: Number(time.replace(':', '')), date: expect.stringMatching(/-15$/), contract_company_id: 501 },
    ]);
  });
});
test('a patient confirms an appointment', async ({ page, sandbox }) => {
  await openHistory(page);
  await openAppointment(page, '13:00');
  sandbox.refuse(refusal('PATCH /user-api/patients/9001/appointments/72005'));
  await press(page, 'ยืนยันพบแพทย์ตามนัดหมาย');
  await sees(page, 'เกิดข้อผิดพลาดบางอย่าง');
  await putAway(page);

  await press(page, 'ยืนยันพบแพทย์ตามนัดหมาย');
  await expect(page.getByRole('button', { name: 'บันทึกเป็นรูปภาพ' })).toBeAttached();
  await expect(page.getByRole('button', { name: 'ยืนยันพบแพทย์ตามนัดหมาย', exact: true })).toHaveCount(0);
});

test('a patient cancels an appointment, which is history from then on', async ({ page, sandbox }) => {
  await openHistory(page);
  await openAppointment(page, '13:00');
  await seen(page, /^ยกเลิกนัดหมาย$/).click();
  const cancel = page.getByRole('button', { name: 'ยกเลิกนัดหมาย', exact: true });
  await expect(cancel).toBeDisabled();
  await page.getByRole('radio', { name: 'อาการดีขึ้นแล้ว' }).click();
  await cancel.click();
  await sees(page, 'ยกเลิกนัดหมายเรียบร้อย');
  await shows(page, 'HistoryAppointment');
  expect(sandbox.received('DELETE /user-api/patients/9001/appointments/72005').map(({ body }) => body)).toEqual([
    { cancel_reason_key: 'USER_RECOVERED', cancel_reason_remark: 'อาการดีขึ้นแล้ว' },
  ]);
  await page.mouse.click(195, 60);
  await page.getByRole('tab', { name: 'ประวัตินัดหมาย' }).click();
  await sees(page, '13:00');
});
