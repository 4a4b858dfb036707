import { expect, test } from './fixtures';
import { stored } from './inside';
import { askForCode, enterCode, inView, press, putAway, shows } from './steps';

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
  await page.getByRole('button', { name: /^Ombrix Powered/ }).click();
  await putAway(page);
  await press(page, 'เข้าสู่หน้าหลัก');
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
  await sandbox.moveVisit('PATIENT_CALLING');
  await shows(page, 'ConfereceCall');
  const meeting = page.frameLocator('iframe').last();
  await expect(meeting.getByText('Room visit-')).toBeVisible();
  await press(page, 'ปิดไมโครโฟน');
  await expect(meeting.getByText('Microphone muted')).toBeVisible();

  await sandbox.moveVisit('PATIENT_FINISHED');
  await shows(page, 'QarHome');
  await expect.poll(presence).toEqual(['ONLINE', 'OFFLINE']);
  expect((await stored(page, 'rootReducer')).user.ombrixVisit).toBeTruthy();
});
