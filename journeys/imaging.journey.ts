import type { Page } from '@playwright/test';
import { imageRequests } from '../sandbox/health/imaging';
import { expect, test } from './fixtures';
import { back, drag, inView, openRecords, press, putAway, shows, th } from './steps';

test.use({ scenario: 'adult' });

const TILE = 'Imaging ผลตรวจทางรังสี';
const RESULTS = 'ดูผลตรวจทางรังสี';
const COPY = 'ขอภาพทางรังสี';
const SUKHUMVIT = 'ซอร์วานา สุขุมวิท';

const openImaging = async (page: Page) => {
  await openRecords(page);
  await press(page, TILE);
  await shows(page, 'Imaging');
};

const pressFirst = (page: Page, name: RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

const chooseHospital = async (page: Page) => {
  await shows(page, 'SelectHospital');
  await press(page, SUKHUMVIT);
  await press(page, th.confirm);
};

test('from a visit to the images of one study, which come in the patient’s name', async ({ page, sandbox }) => {
  await openImaging(page);
  await press(page, RESULTS);
  await pressFirst(page, /คลินิกกระดูกและข้อ/);
  await pressFirst(page, /^MRI L-S SPINE/);
  await inView(page, 'เนื่องจากภาพมีจำนวนมาก ไม่สามารถแสดงภาพได้');
  await back(page);

  await press(page, 'KNEE LT (AP, LAT STANDING)');
  await inView(page, 'Mild osteoarthritis of the left knee.');
  sandbox.refuse({ path: '/xray/knee.png', status: 503, times: 1 });
  await press(page, 'ดูภาพทางรังสี');
  await press(page, 'ลองอีกครั้ง');
  await expect(page.getByRole('img', { name: '1/2' })).toBeVisible();
  await inView(page, '1/2');
  await drag(page, { x: 350, y: 420 }, { x: -250 });
  await inView(page, '2/2');
  const films = sandbox.received('GET /xray/*');
  expect([...new Set(films.map(({ path }) => path))]).toEqual(['/xray/knee.png', '/xray/knee-side.png']);
  expect(films.every(({ headers }) => headers.authorization?.startsWith('Bearer '))).toBe(true);
});

test('a copy by e-mail, and none beside it until it has come', async ({ page, sandbox }) => {
  await openImaging(page);
  await press(page, COPY);
  await press(page, 'ขอรับทางอีเมล');
  await chooseHospital(page);
  const email = page.getByRole('textbox', { name: 'อีเมล' });
  await email.fill('nattaporn@example');
  await press(page, th.confirm);
  await inView(page, '*โปรดระบุอีเมลให้ถูกต้อง');
  // With the blank that keyboards put after an address that they suggest.
  await email.fill('nattaporn@example.com ');
  await email.press('Enter');
  await shows(page, 'XrayEmailSuccess');
  expect(sandbox.received('POST /user-api/patients/9001/image_request').map(({ body }) => body)).toEqual([
    { type: 'email', email: 'nattaporn@example.com' },
  ]);

  await press(page, 'กลับสู่หน้าหลัก');
  await page.getByRole('tab', { name: 'ข้อมูลสุขภาพ' }).click();
  await press(page, TILE);
  await press(page, COPY);
  await press(page, 'ขอรับเป็น CD');
  await inView(page, 'มีการขอผลภาพทางรังสีที่กำลังดำเนินการ');
});

test('a CD goes to the chosen address and is followed on its way', async ({ page, sandbox }) => {
  await openImaging(page);
  await press(page, COPY);
  await press(page, 'ขอรับเป็น CD');
  await chooseHospital(page);
  await page.getByRole('radio', { name: 'สมศรี ศรีสุวรรณ' }).click();
  await press(page, 'ส่งคำขอ');
  const confirm = page.getByRole('button', { name: th.confirm }).last();

  sandbox.refuse({ method: 'POST', path: '*/image_request', status: 500, times: 1 });
  await confirm.click();
  await inView(page, 'เกิดข้อผิดพลาดบางอย่าง');
  await putAway(page);
  await confirm.click();
  await shows(page, 'MyAddress');

  const request = imageRequests(sandbox.world()).get(9001)!;
  Object.assign(request, { allocate_at: new Date().toISOString(), item_code: 'EF582634215TH' });
  await press(page, 'กลับสู่หน้าหลัก');
  await page.getByRole('tab', { name: 'ข้อมูลสุขภาพ' }).click();
  await press(page, TILE);
  await press(page, RESULTS);
  await pressFirst(page, /EF582634215TH/);
  await shows(page, 'RequestStatus');
  await inView(page, 'ทางโรงพยาบาลได้รับคำขอของท่านแล้ว');
  await inView(page, 'พัสดุกำลังดำเนินการจัดส่ง');
});
