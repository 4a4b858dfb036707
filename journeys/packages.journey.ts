import type { FrameLocator, Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { press, shows, unlock } from './steps';

test.use({ scenario: 'adult' });

const PAY = 'ชำระเงิน';
const AGAIN = 'ชำระอีกครั้ง';

const provider = (page: Page): FrameLocator => page.frameLocator('iframe');

const payBy = async (page: Page, method: RegExp) => {
  await shows(page, 'MyCartCheckout');
  await page.getByRole('radio', { name: method }).click();
  await press(page, PAY);
};

test('a package is found, ordered once although the answer is lost, paid after a refused card, and booked', async ({
  page,
  sandbox,
}) => {
  await unlock(page);
  await page.getByRole('link', { name: 'ดูเพิ่มเติม' }).first().click();
  await shows(page, 'Package');
  await page.getByRole('textbox', { name: 'ค้นหาโปรแกรมสุขภาพ' }).fill('หัวใจ');
  await expect(page.getByText('ตรวจความหนาแน่นกระดูก').filter({ visible: true })).toHaveCount(0);
  await page
    .getByText(/คัดกรองหัวใจ/)
    .filter({ visible: true })
    .click();

  await shows(page, 'PackageDetails');
  await press(page, PAY);
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: 'เพิ่มจำนวน' }).last().click();
  await expect(page.getByText('13,000.00 บาท')).toBeVisible();
  await page.getByRole('button', { name: PAY }).last().click();
  await shows(page, 'MyCart');
  // The sheet with the options slides away.
  await expect(page.getByText('ตัวเลือกสินค้า')).toHaveCount(0);
  await expect(page.getByText(/ยอดรวม:.*13,000\.00/).filter({ visible: true })).toBeVisible();
  await press(page, PAY);

  // The order arrives, but the connection is lost before the answer: the app finds it and goes on to its payment.
  sandbox.refuse({ method: 'POST', path: '/user-api/patients/*/packages/checkout', lost: true, times: 1 });
  await payBy(page, /Thai QR/);
  await provider(page).getByText('Pay with an empty card').click();
  await shows(page, 'ResultCheckoutCart');
  await press(page, AGAIN);
  await payBy(page, /Thai QR/);
  await expect(provider(page).getByText('13,000.00 THB')).toBeVisible();
  await provider(page).getByText('Pay', { exact: true }).click();

  await shows(page, 'PurchaseOrder');
  await expect(page.getByText('ชำระเงินแล้ว').first()).toBeVisible();
  await expect(page.getByText('฿ 13,000.00')).toBeVisible();
  expect(sandbox.received('POST /user-api/patients/*/packages/checkout').map(({ body }) => body)).toEqual([
    { payment_option_key: 'thai_qr', packages: [{ item_id: 4020, qty: 2 }] },
  ]);

  await page.getByRole('button', { name: /นัดหมายแพทย์/ }).click();
  await shows(page, 'AppointmentStep7');
  await expect(page.getByText('คลินิกหัวใจและหลอดเลือด').first()).toBeVisible();
});

test('whoever leaves the payment page sees that the outcome is open, and the money as soon as it comes', async ({
  page,
  context,
}) => {
  await unlock(page);
  await page.getByRole('tab', { name: 'โปรไฟล์' }).click();
  await page.getByRole('button', { name: 'ประวัติการสั่งแพ็กเกจ' }).click();
  await page.getByText('รอชำระเงิน').click();
  await shows(page, 'PurchaseOrder');
  await press(page, AGAIN);
  await payBy(page, /Alipay/);
  await expect(provider(page).getByText('8,290.50 THB')).toBeVisible();
  await page.getByRole('button', { name: 'ย้อนกลับ' }).filter({ visible: true }).last().click();
  await shows(page, 'PurchaseOrder');
  await expect(page.getByText(/กรุณาอย่าชำระซ้ำ/)).toBeVisible();

  const bankingApp = await context.newPage();
  await bankingApp.goto('/pages/shop?order=60002');
  await bankingApp.getByText('Pay', { exact: true }).click();
  await expect(page.getByText('ชำระเงินแล้ว').filter({ visible: true }).first()).toBeVisible({ timeout: 15_000 });
  await expect(page.getByRole('button', { name: AGAIN }).filter({ visible: true })).toHaveCount(0);
  await expect(page.getByText('สั่งซื้อแพ็กเกจเรียบร้อยแล้ว'), 'nothing says that it can still be paid').toHaveCount(0);
});

/** The order that still waits for its money, up to the provider's page. */
const payOrderAgain = async (page: Page) => {
  await unlock(page);
  await page.getByRole('tab', { name: 'โปรไฟล์' }).click();
  await page.getByRole('button', { name: 'ประวัติการสั่งแพ็กเกจ' }).click();
  await page.getByText('รอชำระเงิน').click();
  await press(page, AGAIN);
  await payBy(page, /Alipay/);
};

test('whoever is led away from the payment page hears that the money has come, and for which order', async ({
  page,
  sandbox,
}) => {
  await payOrderAgain(page);
  await provider(page).getByText('Pay', { exact: true }).click();
  await sandbox.push({ notification: { title: 'ข่าวใหม่' }, data: {} });
  await page.getByRole('alert').filter({ hasText: 'ข่าวใหม่' }).getByRole('button').first().click();
  await expect(page.getByText('ชำระเงินสำเร็จ', { exact: true })).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText(/฿8,290\.50/).last()).toBeInViewport();
  await expect(page.getByText('สั่งซื้อแพ็กเกจเรียบร้อยแล้ว')).toHaveCount(0);
});

test('whoever has paid an order while the app had ended hears of it on opening the app', async ({
  page,
  context,
  sandbox,
}) => {
  await payOrderAgain(page);
  await expect(provider(page).getByText('8,290.50 THB')).toBeVisible();
  await page.goto('about:blank');
  const bankingApp = await context.newPage();
  await bankingApp.goto('/pages/shop?order=60002');
  await bankingApp.getByText('Pay', { exact: true }).click();
  await expect.poll(() => sandbox.received('PATCH /user-api/patients/*/packages/checkorder/*').length).toBe(1);
  await unlock(page);
  await expect(page.getByText(/฿8,290\.50/).last()).toBeInViewport({ timeout: 15_000 });
});

test('an order that is not wanted any more is cancelled', async ({ page }) => {
  await unlock(page);
  await page.getByRole('tab', { name: 'โปรไฟล์' }).click();
  await page.getByRole('button', { name: 'ประวัติการสั่งแพ็กเกจ' }).click();
  await page.getByText('รอชำระเงิน').click();
  await press(page, 'ยกเลิกคำสั่งซื้อ');
  await press(page, 'ยืนยัน');
  await shows(page, 'HistoryPackage');
  await expect(page.getByText('ยกเลิกการชำระเงิน').filter({ visible: true })).toHaveCount(2);
});
