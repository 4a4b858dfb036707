import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import {
  back,
  chooseNextMonth,
  enterPin,
  inView,
  openTab,
  press,
  putAway,
  RECORDS,
  seen,
  sees,
  shows,
  th,
  typePin,
  unlock,
} from './steps';

/** What happens once, or to few, on the first day with the app: from the PIN to the evening. */
test.describe.configure({ timeout: 180_000 });

const LABS = 'Lab Results ผลทาง ห้องปฎิบัติการ';
const IMAGING = 'Imaging ผลตรวจทางรังสี';
const BUY = 'ชำระเงิน';

const goHome = async (page: Page) => {
  await seen(page, 'กลับสู่หน้าหลัก').click();
  await expect(page.getByRole('tab', { name: 'หน้าหลัก' })).toBeVisible();
};

test.describe('somebody who has just registered', () => {
  test.use({ scenario: 'just-registered' });

  test('opens the records, books for the first time, and buys a package at once', async ({ page, sandbox }) => {
    await unlock(page);
    await openTab(page, 'ข้อมูลสุขภาพ');
    await enterPin(page);
    await page.getByRole('switch', { name: 'ยินยอมทั้งหมด' }).click();
    await page.getByRole('checkbox', { name: 'ข้าพเจ้ายินยอมให้เข้าถึงข้อมูลส่วนบุคคล' }).click();
    await press(page, th.confirm);
    await inView(page, RECORDS);
    await press(page, LABS);
    await sees(page, /กรุณานัดหมายแพทย์ที่นั่นก่อน/);
    await seen(page, 'ไว้ทีหลัง').click();

    await openTab(page, 'นัดหมาย');
    await press(page, 'ตนเอง');
    // A wrong tap opens a record there too, and must not decide which hospital is hers.
    await press(page, 'ซอร์วานา เชียงใหม่');
    await shows(page, 'AppointmentStep5');
    await back(page);
    await back(page);
    await press(page, 'ตนเอง');
    await press(page, 'ซอร์วานา สุขุมวิท');
    await press(page, 'คลินิกผิวหนัง');
    await page.getByRole('button', { name: /^ไม่ระบุแพทย์/ }).click();
    const time = await chooseNextMonth(page);
    await press(page, th.confirm);
    await sees(page, 'รอยืนยันนัดหมาย');
    await goHome(page);

    await page.getByRole('button', { name: /^ตรวจสุขภาพประจำปี/ }).click();
    await press(page, BUY);
    await page.getByRole('checkbox').first().click();
    await page.getByRole('dialog').getByRole('button', { name: BUY }).click();
    await shows(page, 'MyCart');
    await press(page, BUY);
    await page.getByRole('radio', { name: /Thai QR/ }).click();
    await press(page, BUY);
    // The shop sends its receipt by e-mail, and she has signed in by phone.
    await sees(page, /^กรุณากรอกอีเมล/);
    await putAway(page);
    await page.getByRole('textbox', { name: 'อีเมล' }).fill('chonthicha@example.com');
    await press(page, 'บันทึก');
    await shows(page, 'MyCartCheckout');
    await press(page, BUY);
    await page.frameLocator('iframe').getByText('Pay', { exact: true }).click();
    await shows(page, 'PurchaseOrder');
    await sees(page, 'ชำระเงินแล้ว');
    await goHome(page);

    await press(page, 'ประวัติ นัดหมาย');
    await inView(page, time);
    await back(page);
    await openTab(page, 'ข้อมูลสุขภาพ');
    await press(page, LABS);
    await sees(page, 'ไม่พบข้อมูล');
    expect(sandbox.received('PUT /user-api/users/me/consents/health')).toHaveLength(1);
  });
});

test.describe('a visitor from abroad without a phone', () => {
  test.use({ scenario: 'no-hospital' });

  const book = async (page: Page, day: RegExp) => {
    await press(page, 'Skin Clinic');
    await page.getByRole('button', { name: /^Not specified/i }).click();
    await press(page, 'Next month');
    await page.getByRole('radio', { name: day }).filter({ visible: true }).click();
    await press(page, 'Appointment Time');
    const time = page.getByRole('radio', { name: /^\d\d:\d\d$/, disabled: false }).first();
    await expect(async () => {
      await time.click();
      await expect(time).toBeChecked({ timeout: 1000 });
    }).toPass();
    await press(page, 'Confirm');
    await expect(time).toBeHidden();
    await press(page, 'Confirm');
    await sees(page, 'Waiting Confirm');
    await seen(page, /home/i).click();
  };

  const chooseHospital = async (page: Page) => {
    await openTab(page, 'Appointment');
    await press(page, 'Me');
    await press(page, 'Sorvana Sukhumvit');
  };

  test('books twice at the same hospital, and nobody sends a code to a phone', async ({ page, sandbox }) => {
    await typePin(page);
    await putAway(page);
    await chooseHospital(page);
    await book(page, / 15 /);
    await chooseHospital(page);
    await sees(page, 'GB1234567');
    await press(page, 'Next');
    await book(page, / 16 /);

    await press(page, 'Appointment history');
    for (const day of [15, 16]) await expect(page.getByRole('button', { name: new RegExp(`^${day} `) })).toBeVisible();
    expect(sandbox.received('POST /user-api/users/me/patients')).toHaveLength(1);
    expect(sandbox.received('POST /user-api/otps')).toEqual([]);
  });
});

const openMember = async (page: Page, name: RegExp) => {
  await openTab(page, 'โปรไฟล์');
  await press(page, 'ครอบครัวของฉัน');
  await page.getByRole('button', { name }).click();
  await shows(page, 'InformationFamily');
};

test.describe('a caregiver who is no patient', () => {
  test.use({ scenario: 'caregiver' });

  test('accompanies a member to the doctor and opens her records', async ({ page }) => {
    const MEMBER = /พิมพ์พิศาพรรณรายณ์/;
    await unlock(page);
    await inView(page, MEMBER);
    await press(page, 'ดูรายละเอียด');
    await shows(page, 'YourAppointment');
    await press(page, 'ประวัตินัดหมาย');
    await shows(page, 'HistoryAppointment');
    await sees(page, MEMBER);
    await expect(page.getByRole('button', { name: /08:30/ }).filter({ visible: true })).toBeVisible();
    await back(page);

    await openMember(page, MEMBER);
    for (const [tile, within] of [
      [LABS, /^คลินิกอายุรกรรม/],
      [IMAGING, /KNEE LT/],
      ['Medicine ยา', /แอมโลดิปีน/],
    ] as const) {
      await press(page, tile);
      await page.getByRole('button', { name: /VN/ }).filter({ visible: true }).first().click();
      await inView(page, within);
      await back(page);
      await back(page);
      await shows(page, 'InformationFamily');
    }
  });
});

test.describe('a father of a family of five', () => {
  test.use({ scenario: 'four-members', acceptDownloads: true });

  test('sees whose each thing is, and what his sister keeps to herself', async ({ page, sandbox }) => {
    const [SON, WIFE, MOTHER, SISTER] = ['ภูผา', 'กัญญา', 'พิมพ์พิศาพรรณรายณ์', 'อรทัย'];
    await unlock(page);
    const card = (text: string) => page.locator('div', { hasText: text }).filter({ hasText: 'สถานะ' }).last();
    for (const [text, name] of [
      ['1,280.00', SON],
      ['3,450.50', MOTHER],
      ['D027', SON],
      ['B008', MOTHER],
      [' 08:30', MOTHER],
      [' 11:00', SISTER],
    ]) {
      await expect(card(text)).toContainText(name);
    }
    await expect(card('1,050.00')).not.toContainText('ชื่อ');
    await expect(page.getByText('B008'), 'the one who is called comes first').toBeInViewport();

    await page.getByRole('button', { name: /^การแจ้งตือน/ }).click();
    await page.getByRole('button', { name: /มีนัดกับแพทย์/ }).click();
    await shows(page, 'YourAppointment');
    await sees(page, new RegExp(`^${SON}`));
    const download = page.waitForEvent('download');
    await press(page, 'บันทึกลงปฏิทิน');
    expect(await readFile(await (await download).path(), 'utf8')).toContain(SON);
    await page.getByRole('button', { name: 'OK' }).click();
    await back(page);
    await page.getByRole('button', { name: /ใบแจ้งรายการรักษาพยาบาลของสมาชิก/ }).click();
    await shows(page, 'PaymentDetails');
    await sees(page, new RegExp(`^${SON}`));
    await back(page);
    await back(page);

    await openMember(page, new RegExp(WIFE));
    await press(page, 'Vaccines วัคซีน');
    await shows(page, 'Vaccines');
    await sees(page, new RegExp(`^${WIFE}`));
    await back(page);
    await back(page);

    await page.getByRole('button', { name: new RegExp(SISTER) }).click();
    await press(page, LABS);
    await inView(page, /^VN /);
    await back(page);
    for (const tile of [IMAGING, 'Vaccines วัคซีน']) {
      await press(page, tile);
      await inView(page, /^คุณไม่ได้รับความยินยอม/);
      await back(page);
    }
    expect(sandbox.received('/user-api/patients/9051/xrays')).toEqual([]);
    expect(sandbox.received('/user-api/patients/9051/used_vaccines')).toEqual([]);
  });
});
