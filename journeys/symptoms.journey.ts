import { authorise } from '../sandbox/signin/authorisations';
import { expect, test } from './fixtures';
import { openScreen } from './inside';
import { inView, person, press, shows, unlock } from './steps';

test.use({ scenario: 'adult', permissions: ['geolocation'], geolocation: { latitude: 13.73, longitude: 100.56 } });

test('a patient finds a clinic by symptoms, waits for the doctor though a picture did not arrive, and sends it again', async ({
  page,
  sandbox,
}) => {
  const visits = () => sandbox.received('POST /patient-api/clinics/*/visits');
  await unlock(page);
  // The tile and the sign-in for it belong to the telemedicine brand's build.
  const code = authorise(sandbox.world(), person(sandbox, 'adult'));
  await page.route(/oauth.authorize/, (route) => route.fulfill({ json: { success: true, data: { code } } }));
  await openScreen(page, 'QarHome');
  await expect.poll(() => sandbox.received('GET /patient-api/account_groups/sbg/doctors')).toHaveLength(1);
  await page.getByRole('button', { name: 'ปรึกษาแพทย์', expanded: false }).click();
  await press(page, 'ต้องการเลือกหมอด้วยตนเอง');
  await shows(page, 'QarChooseMyHospital');
  await expect(page.getByRole('button', { name: 'Belmora' })).toBeVisible();
  await press(page, 'โรงพยาบาลซอร์วานา สุขุมวิท');
  await page.getByRole('button', { name: /ชำระเงินด้วยตนเอง/ }).click();
  await page.getByRole('button', { name: /ให้เราช่วยแนะนำคลินิก/ }).click();
  await press(page, 'เจ็บหน้าอก');
  await press(page, 'ใจสั่น');
  await inView(page, 'คลินิกหัวใจและหลอดเลือด');
  await press(page, 'ยืนยัน');

  await shows(page, 'SymptomsCheckList_2');
  await page.getByRole('textbox').filter({ visible: true }).fill('ใจสั่นตั้งแต่เมื่อคืน');
  await press(page, 'แนบรูป');
  page.on('filechooser', (chooser) => chooser.setFiles('src/assets/images/app/favicon.png'));
  // A trembling finger taps twice, and still sends one picture.
  await page.getByRole('button', { name: 'เลือกจากภาพถ่ายของคุณ' }).dblclick();
  await expect(page.getByRole('button', { name: 'ลบรูป 1' })).toBeVisible();

  sandbox.refuse({ method: 'POST', path: '/patient-api/photos', status: 500, times: 1 });
  await press(page, 'แจ้งอาการเบื้องต้น');
  await inView(page, 'ส่งรูปถ่ายให้แพทย์ไม่สำเร็จ');
  await shows(page, 'WaitingCall');
  const words = { patient_symptom: 'ใจสั่นตั้งแต่เมื่อคืน', symptom_id: 112 };
  expect(visits()[0].body).toMatchObject({ ...words, photos: [] });

  await press(page, 'ส่งรูปอีกครั้ง');
  await expect.poll(() => visits().length).toBe(2);
  expect(visits()[1].body).toMatchObject({ ...words, photos: [{}] });
  await shows(page, 'WaitingCall');
});
