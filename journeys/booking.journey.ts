import { day } from '../sandbox/time';
import { expect, test } from './fixtures';
import { back, beginBooking, chooseTime, enterCode, person, press, putAway, shows, th, typePin } from './steps';

test.use({ scenario: 'adult' });

test('a patient who is new at a hospital finds a clinic by a symptom and books it for the next day', async ({
  page,
  sandbox,
}) => {
  await beginBooking(page);
  await press(page, 'ซอร์วานา เด็กและสตรี');
  await shows(page, 'AppointmentStep5');
  await page.getByRole('button', { name: /^เลือกคลินิกจากอาการ/ }).tap();
  await press(page, 'ตา');
  await press(page, 'ตามัว มองเห็นไม่ชัด');
  await expect(page.getByText('เป็นคลินิกที่เหมาะกับอาการของคุณมากที่สุด')).toBeVisible();
  await press(page, 'ถัดไป');
  await shows(page, 'AppointmentStep7');
  await page.getByRole('button', { name: /^ไม่ระบุแพทย์/ }).tap();
  await shows(page, 'AppointmentStep8');

  await press(page, 'ระบุอาการเพิ่มเติม');
  await page.getByRole('textbox').filter({ visible: true }).fill('ตามัวมาสองวัน');
  await press(page, 'บันทึก');
  await shows(page, 'AppointmentStep8');
  await page.getByRole('button', { name: /^เวลานัดหมาย/ }).tap();
  await chooseTime(page);
  await press(page, th.confirm);
  await shows(page, 'YourAppointment');

  const record = person(sandbox, 'adult').patients.at(-1);
  expect(sandbox.received('POST /user-api/users/me/patients')).toHaveLength(1);
  expect(sandbox.received(`POST /user-api/patients/${record}/appointments`).map(({ body }) => body)).toMatchObject([
    { clinic_id: 1035, date: day(1), med_right_key: 'SELFPAY', procedure: 'ตามัวมาสองวัน' },
  ]);
});

test('a hospital that knows the patient joins the booking after a code', async ({ page, sandbox }) => {
  await beginBooking(page);
  await press(page, 'ซอร์วานา เชียงใหม่');
  await shows(page, 'ConfirmHospitalAppointment');
  await expect(page.getByText('1100500123451')).toBeVisible();
  await press(page, 'ถัดไป');
  await page.getByRole('textbox').filter({ visible: true }).fill('0812345678');
  await press(page, th.confirm);
  await shows(page, 'ConfirmOTPLogin');
  await enterCode(page, '123456');
  await shows(page, 'AppointmentStep5');
  expect(person(sandbox, 'adult').patients).toContain(9003);

  // It stays joined: neither a step back nor the list of hospitals, loaded before, leads to the number again.
  await back(page);
  await shows(page, 'ConfirmHospitalAppointment');
  await press(page, 'ถัดไป');
  await shows(page, 'AppointmentStep5');
  await back(page);
  await back(page);
  await shows(page, 'AppointmentStep2');
  await press(page, 'ซอร์วานา เชียงใหม่');
  await press(page, 'ถัดไป');
  await shows(page, 'AppointmentStep5');
});

test('a hospital without the patient’s phone number says so, and the booking goes on elsewhere', async ({ page }) => {
  await beginBooking(page);
  await press(page, 'Belmora');
  await press(page, 'เบลโมรา ภูเก็ต');
  await press(page, 'ถัดไป');
  await shows(page, 'ConnectError');
  await page.getByText('ข้ามการเชื่อมต่อ').click();
  await shows(page, 'AppointmentStep2');
  await press(page, 'เบลโมรา รัชดา');
  await shows(page, 'AppointmentStep4');
});

test('the right, a refused clinic and its questions, and the way home', async ({ page, sandbox }) => {
  await beginBooking(page);
  await press(page, 'Belmora');
  await press(page, 'เบลโมรา รัชดา');
  await shows(page, 'AppointmentStep4');
  await press(page, 'ชำระเงินเอง');
  await shows(page, 'AppointmentStep5');

  sandbox.refuse({ method: 'GET', path: '/user-api/accounts/bm1/assessments/', status: 500, times: 1 });
  await press(page, 'คลินิกหัวใจและหลอดเลือด');
  await expect(page.getByText('เกิดข้อผิดพลาดบางอย่าง')).toBeVisible();
  await putAway(page);
  await press(page, 'คลินิกหัวใจและหลอดเลือด');
  await shows(page, 'HealthAssessmentDetails');

  for (const route of ['AppointmentStep5', 'AppointmentStep4', 'AppointmentStep2', 'AppointmentStack', 'HomeStack']) {
    await back(page);
    await shows(page, route);
  }
  await expect(page.getByRole('tab', { name: 'หน้าหลัก', includeHidden: true })).toBeVisible();
});

test.describe('a visitor from abroad', () => {
  test.use({ scenario: 'no-hospital' });

  for (const [who, mobile_no] of [
    ['without a phone', undefined],
    ['with a landline', '021234567'],
  ]) {
    test(`${who} books at the same hospital again`, async ({ page, sandbox }) => {
      person(sandbox, 'noHospital').profile!.mobile_no = mobile_no;
      await typePin(page);
      await putAway(page);
      await page.getByRole('tab', { name: 'Appointment' }).tap();
      await press(page, 'Me');
      await press(page, 'Sorvana Sukhumvit');
      await shows(page, 'AppointmentStep5');
      await back(page);
      await back(page);
      await press(page, 'Me');
      await press(page, 'Sorvana Sukhumvit');
      await shows(page, 'ConfirmHospitalAppointment');
      await press(page, 'Next');
      await shows(page, 'AppointmentStep5');
      expect(sandbox.received('POST /user-api/users/me/patients')).toHaveLength(1);
    });
  }
});
