import { expect, test } from './fixtures';
import { stored } from './inside';
import { askForCode, back, enterCode, inView, press, putAway, shows } from './steps';

test.use({ scenario: 'telemedicine', permissions: ['camera', 'microphone'] });

test('a patient waits for the doctor, is called and is done when the doctor is', async ({ page, sandbox }) => {
  const presence = () =>
    sandbox.broker
      .messages()
      .filter(({ topic }) => topic.endsWith('/client_status'))
      .map(({ text }) => text);

  await page.goto('/');
  await askForCode(page, '0812345678');
  await enterCode(page, '123456');
  await shows(page, 'Promote');
  // One after the other: what the service offers, its introduction, the news of the day.
  await press(page, 'เข้าสู่หน้าหลัก');
  await page.getByRole('button', { name: /^Ombrix Powered/ }).click();
  await putAway(page);
  await page.getByLabel('Ombrix', { exact: true }).click();
  await shows(page, 'QarHome');

  // A refused visit is told, and the next press opens one.
  sandbox.refuse({ method: 'POST', path: '/patient-api/clinics/*/visits', status: 500, times: 1 });
  const doctor = page.getByRole('button', { name: /พญ\.|นพ\./ }).filter({ visible: true });
  await doctor.first().click();
  await inView(page, 'กรุณาทำรายการอีกครั้ง');
  await putAway(page);
  await doctor.first().click();
  await shows(page, 'WaitingCall');
  await expect.poll(presence).toEqual(['ONLINE']);

  await press(page, 'เริ่มรับคำปรึกษา');
  await shows(page, 'QarTeleSeachClinic');
  // The platform refuses its token. That is told, signs nobody out, and the next try finds the room.
  const refused = { path: '/patient-api/*', status: 401, error_code: 'TOKEN_INVALID' };
  sandbox.refuse(refused);
  await sandbox.moveVisit('PATIENT_CALLING');
  await shows(page, 'ConfereceCall');
  await inView(page, 'เกิดข้อผิดพลาดในการดึงข้อมูล');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  sandbox.accept();
  await press(page, 'ลองอีกครั้ง');
  const meeting = page.frameLocator('iframe').last();
  await expect(meeting.getByText('Room visit-')).toBeVisible();
  await press(page, 'ปิดไมโครโฟน');
  await expect(page.getByRole('button', { name: 'ปิดไมโครโฟน', pressed: true })).toBeVisible();
  await expect(meeting.getByText('Microphone muted')).toBeVisible();

  // In the middle of the call it changes nothing.
  const asked = sandbox.received('GET /patient-api/visits/*').length;
  sandbox.refuse(refused);
  await sandbox.moveVisit('PATIENT_CALLING');
  await expect.poll(() => sandbox.received('GET /patient-api/visits/*').length).toBeGreaterThan(asked);
  await expect(meeting.getByText('Microphone muted')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  sandbox.accept();

  // The doctor finishes while the patient reads a message: there is no meeting to come back to.
  await sandbox.push({ notification: { title: 'นัดหมายใหม่' }, data: { click_action: 'OPEN_FAMILY_MEMBER' } });
  await page.getByRole('alert').filter({ hasText: 'นัดหมายใหม่' }).getByRole('button').first().click();
  await shows(page, 'MyFamilyHome');
  await sandbox.moveVisit('PATIENT_FINISHED');
  await expect(meeting.getByText('Room visit-')).toHaveCount(0);
  await back(page);
  await shows(page, 'QarHome');
  await expect.poll(presence).toEqual(['ONLINE', 'OFFLINE', 'ONLINE', 'OFFLINE']);
  expect((await stored(page, 'rootReducer')).user.ombrixVisit).toBeTruthy();
});
