import type { BrowserContext, Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { statusOf } from '../sandbox/data/invoices';
import { billing } from '../sandbox/health/invoices';
import { expect, test } from './fixtures';
import { back, press, shows, unlock } from './steps';

test.use({ scenario: 'adult' });

const PAY = 'ดำเนินการชำระเงิน';
const CONFIRM = 'ยืนยัน';
const HOME = 'กลับสู่หน้าหลัก';
const PAID = 'ชำระเงินสำเร็จ';

const openBills = async (page: Page) => {
  await unlock(page);
  await press(page, 'รายการชำระเงิน');
  await shows(page, 'PaymentHistory');
};

const openBill = async (page: Page, name: RegExp) => {
  await page.getByRole('button', { name }).first().click();
  await shows(page, 'PaymentDetails');
};

/** From the details of a bill to the page, the code or the form of the method. */
const payBy = async (page: Page, method: RegExp) => {
  await press(page, PAY);
  await shows(page, 'PaymentMoreDetails');
  await press(page, CONFIRM);
  await shows(page, 'PaymentCheckOut');
  await page.getByRole('radio', { name: method }).click();
  await press(page, PAY);
};

const bank = (page: Page) => page.frameLocator('iframe');

const payments = (sandbox: Sandbox) => sandbox.received('POST /user-api/invoices/*/payments').map(({ body }) => body);

const isTold = (page: Page, text: string) =>
  expect(page.getByText(text, { exact: true })).toBeVisible({ timeout: 20_000 });

test('a bill is paid by QR code in the banking app, and the app learns of it', async ({ page, context, sandbox }) => {
  await openBills(page);
  await openBill(page, /รอชำระเงิน.*ซอร์วานา สุขุมวิท/);
  await payBy(page, /Thai QR/);
  await expect(page.getByRole('img', { name: 'QR code' })).toBeVisible();
  await expect(page.getByText('จำนวน 3,450.50 บาท')).toBeVisible();

  const bankingApp = await context.newPage();
  await bankingApp.goto('/pages/banking?payment=88001');
  await bankingApp.getByText('Pay', { exact: true }).click();
  await bankingApp.getByText('Thank you').waitFor();

  await isTold(page, PAID);
  await expect(page.getByText('ชำระเงินแล้ว')).toBeVisible();
  expect(payments(sandbox)).toEqual([
    { payment_option_key: 'thai_qr', is_collect_dozedave: true, lang: 'th', amount: 3450.5 },
  ]);
  await press(page, HOME);
  await shows(page, 'PaymentDetails');
  await expect(page.getByText('RC00070001').last()).toBeVisible();
  await press(page, HOME);
  await expect(page.getByText('3,450.50 ฿')).toHaveCount(0);
});

test('whoever reads a message while the money comes is told once, on coming back', async ({
  page,
  context,
  sandbox,
}) => {
  await openBills(page);
  await openBill(page, /รอชำระเงิน.*ซอร์วานา สุขุมวิท/);
  await payBy(page, /Thai QR/);
  await expect(page.getByRole('img', { name: 'QR code' })).toBeVisible();
  await sandbox.push({ notification: { title: 'ข่าวใหม่' }, data: { click_action: 'OPEN_FAMILY_MEMBER' } });
  await page.getByRole('alert').filter({ hasText: 'ข่าวใหม่' }).getByRole('button').first().click();
  await shows(page, 'MyFamilyHome');

  const bankingApp = await context.newPage();
  await bankingApp.goto('/pages/banking?payment=88001');
  await bankingApp.getByText('Pay', { exact: true }).click();
  await bankingApp.getByText('Thank you').waitFor();
  const paid = () => sandbox.received('/user-api/payments/*').length;
  const before = paid();
  await expect.poll(paid, { timeout: 20_000 }).toBeGreaterThan(before);
  await back(page);
  await shows(page, 'PaymentResults');
  await expect(page.getByText('RC00070001')).toBeVisible();
  await expect(page.getByText(PAID, { exact: true })).toHaveCount(1);
});

test("a bill is paid by card on the bank's page, after a wrong code from the bank", async ({ page, sandbox }) => {
  await openBills(page);
  await openBill(page, /รอชำระเงิน.*ซอร์วานา สุขุมวิท/);
  const payByCard = async (code: string) => {
    await payBy(page, /บัตรเครดิต/);
    await bank(page).getByRole('button', { name: 'Pay 3450.5 THB' }).dblclick();
    await bank(page)
      .getByRole('textbox', { name: /code from your bank/ })
      .fill(code);
    await bank(page).getByRole('button', { name: 'Confirm' }).click();
  };
  await payByCard('000000');
  await isTold(page, 'ลองชำลองชำระใหม่อีกครั้ง');
  await press(page, HOME);
  await shows(page, 'PaymentDetails');

  await payByCard('123456');
  await isTold(page, PAID);
  const made = payments(sandbox);
  expect(made).toHaveLength(2);
  expect(made[1]).toMatchObject({ card_token: made[1].token, amount: 3450.5, currency: 'THB' });
});

const payInBankingApp = async (context: BrowserContext, payment: number) => {
  const bankingApp = await context.newPage();
  await bankingApp.goto(`/pages/banking?payment=${payment}`);
  await bankingApp.getByText('Pay', { exact: true }).click();
  await bankingApp.getByText('Thank you').waitFor();
  await bankingApp.close();
};

test('a message about the bill that is being paid leaves its code in sight', async ({ page, sandbox }) => {
  await openBills(page);
  await openBill(page, /รอชำระเงิน.*ซอร์วานา สุขุมวิท/);
  await payBy(page, /Thai QR/);
  const code = page.getByRole('img', { name: 'QR code' });
  await expect(code).toBeVisible();
  await sandbox.push({ notification: { title: 'ใบแจ้งหนี้' }, data: { click_action: 'OPEN_INVOICE', click_id: '70001' } });
  await page.getByRole('alert').filter({ hasText: 'ใบแจ้งหนี้' }).getByRole('button').first().click();
  await shows(page, 'PaymentDetails');
  await press(page, PAY);
  await press(page, CONFIRM);
  await shows(page, 'PaymentCheckOut');
  await expect(code.filter({ visible: true })).toHaveCount(0);
  for (const screen of ['PaymentMoreDetails', 'PaymentDetails', 'PaymentCheckOut']) {
    await back(page);
    await shows(page, screen);
  }
  await expect(code).toBeVisible();
});

test('a saved code that is paid over the code of another bill says which one it was', async ({ page, context }) => {
  await openBills(page);
  await openBill(page, /รอชำระเงิน.*ซอร์วานา สุขุมวิท/);
  await payBy(page, /Thai QR/);
  await expect(page.getByRole('img', { name: 'QR code' })).toBeVisible();
  for (const screen of ['PaymentCheckOut', 'PaymentMoreDetails', 'PaymentDetails', 'PaymentHistory']) {
    await back(page);
    await shows(page, screen);
  }
  await openBill(page, /รอชำระเงิน.*เบลโมรา รัชดา/);
  await payBy(page, /Thai QR/);
  await expect(page.getByText(/จำนวน 1,100\.00 บาท|จำนวน 950\.00 บาท/)).toBeVisible();
  await payInBankingApp(context, 88001);
  await isTold(page, PAID);
  await expect(page.getByText(/ซอร์วานา สุขุมวิท ฿3,450\.50[^]*O0101/)).toBeInViewport();
});

const typeCard = async (page: Page) => {
  await openBills(page);
  await openBill(page, /รอชำระเงิน.*เบลโมรา รัชดา/);
  await payBy(page, /บัตรเครดิต/);
  await page.getByRole('textbox', { name: 'หมายเลขบัตร' }).fill('4111111111111111');
  await page.getByRole('textbox', { name: 'ชื่อบนบัตร' }).fill('NATTAPORN S');
  await page.getByRole('textbox', { name: 'วันหมดอายุ' }).fill('1230');
  await page.getByRole('textbox', { name: 'CVV' }).fill('123');
};

const payElsewhere = (sandbox: Sandbox) => {
  const bill = billing(sandbox.world()).bills.find(({ invoice }) => invoice.id === 70011)!;
  Object.assign(bill.invoice, { payment_status: statusOf('paid'), receipt_no: 'RC1' });
};

test('a card is not sent for a bill that has been paid elsewhere meanwhile', async ({ page, sandbox }) => {
  await typeCard(page);
  payElsewhere(sandbox);
  await press(page, 'ชำระเงิน');
  await isTold(page, PAID);
  expect(payments(sandbox)).toEqual([]);
});

test('a card that was charged although the answer got lost is not charged again', async ({ page, sandbox }) => {
  await typeCard(page);
  sandbox.refuse({ method: 'POST', path: '/user-api/invoices/*/payments', status: 504 });
  await press(page, 'ชำระเงิน');
  await isTold(page, 'กำลังตรวจสอบผลการชำระเงิน');
  payElsewhere(sandbox);
  await isTold(page, PAID);
  expect(payments(sandbox)).toHaveLength(1);
});

test('an electronic receipt is asked for by e-mail, and no second one while it is under way', async ({ page }) => {
  await openBills(page);
  await page.getByRole('tab', { name: 'ประวัติการชำระเงิน' }).click();
  const request = async (email: string) => {
    await press(page, 'ขอใบเสร็จรับเงินอิเล็กทรอนิกส์');
    await page.getByRole('textbox', { name: 'อีเมล' }).fill(email);
    await press(page, 'ส่งคำขอ');
  };
  await openBill(page, /ชำระเงินแล้ว.*เบลโมรา รัชดา/);
  await request('nattaporn@example');
  await expect(page.getByText('*โปรดระบุอีเมลให้ถูกต้อง')).toBeVisible();
  await page.getByRole('textbox', { name: 'อีเมล' }).fill('nattaporn@example.com');
  await press(page, 'ส่งคำขอ');
  await expect(page.getByText(/ระบบจะส่งใบเสร็จรับเงินอิเล็กทรอนิกส์/)).toBeVisible();
  await press(page, HOME);
  await request('nattaporn@example.com');
  await isTold(page, 'ท่านมีการทำรายการซ้ำ');
});

test.describe('for a child', () => {
  test.use({ scenario: 'parent' });

  test('a mother pays the bill of her son', async ({ page, sandbox }) => {
    await unlock(page);
    await press(page, 'ดูรายละเอียด');
    await shows(page, 'PaymentDetails');
    await expect(page.getByText('ภูผา พงษ์ประเสริฐ').last()).toBeVisible();
    await payBy(page, /Alipay/);
    await bank(page).getByText('Pay', { exact: true }).click();
    await isTold(page, PAID);
    expect(payments(sandbox)).toEqual([expect.objectContaining({ member_id: 501, amount: 1280 })]);
  });
});
