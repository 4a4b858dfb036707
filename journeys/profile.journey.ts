import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openProfile, person, press, putAway, shows } from './steps';

test.use({ scenario: 'adult' });

const goBack = (page: Page) => page.getByTestId('back').filter({ visible: true }).click();

test('the app speaks English at once, and again after the next start', async ({ page, sandbox }) => {
  await openProfile(page);
  await page.getByRole('switch', { name: 'ภาษาอังกฤษ' }).click();
  await expect(page.getByRole('button', { name: 'My Family' })).toBeVisible();
  await expect.poll(() => person(sandbox, 'adult').profile?.preferred_language).toBe('en');
  await expect.poll(() => page.evaluate(() => localStorage.getItem('userPreferredLanguage'))).toBe('en');
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Enter your PIN' })).toBeVisible();
});

test('a new phone number is kept; a refused one is told and stays in its field', async ({ page, sandbox }) => {
  await openProfile(page);
  await press(page, 'HN ของฉัน');
  await page.getByRole('button', { name: /^เบอร์โทรศัพท์/ }).click();
  await shows(page, 'ProfileEdit');
  const number = page.getByRole('textbox').filter({ visible: true });
  await number.fill('0899999999');

  sandbox.refuse({ method: 'PATCH', path: '/user-api/users/me/profile', status: 500, times: 1 });
  await press(page, 'บันทึก');
  await expect(page.getByText('เกิดข้อผิดพลาดบางอย่าง')).toBeVisible();
  await putAway(page);
  await expect(number).toHaveValue('0899999999');

  await press(page, 'บันทึก');
  await shows(page, 'ProfileDetails');
  await expect(page.getByText('0899999999')).toBeVisible();
  expect(person(sandbox, 'adult').profile).toMatchObject({ mobile_no: '0899999999', firstname: 'ณัฐพร' });
});

test('an address is added with its place, and deleted again', async ({ page }) => {
  await openProfile(page);
  await press(page, 'ที่อยู่ของฉัน');
  await press(page, 'เพิ่มที่อยู่');
  await page.getByRole('textbox', { name: 'ชื่อ*', exact: true }).fill('มานี');
  await page.getByRole('textbox', { name: 'นามสกุล*' }).fill('ใจดี');
  await page.getByRole('textbox', { name: 'ที่อยู่*' }).fill('9/1 ถนนนิมมานเหมินท์');
  await page.getByRole('textbox', { name: 'เบอร์โทรศัพท์*' }).fill('0811112222');
  await press(page, 'จังหวัด เขต/อำเภอ แขวง/ตำบล*, เลือกจังหวัด เขต/อำเภอ แขวง/ตำบล');
  // The province stands on the second page of the list.
  for (const place of ['เชียงใหม่', 'เมืองเชียงใหม่', 'สุเทพ', '50200']) await press(page, place);
  await press(page, 'ยืนยัน');

  await shows(page, 'MyAddressProfile');
  const added = page.getByText(/^9\/1 ถนนนิมมานเหมินท์ ตำบล.สุเทพ อำเภอ.เมืองเชียงใหม่ จังหวัด.เชียงใหม่ 50200$/);
  await expect(added).toBeVisible();

  await page.getByRole('link', { name: 'แก้ไข' }).last().click();
  await page.getByRole('link', { name: 'ลบที่อยู่' }).click();
  await expect(page.getByText('คุณต้องการลบที่อยู่นี้หรือไม่ ?')).toBeInViewport();
  await page.getByRole('button', { name: 'ยืนยัน' }).last().click();
  await shows(page, 'MyAddressProfile');
  await expect(page.getByRole('link', { name: 'แก้ไข' }).filter({ visible: true })).toHaveCount(2);
  await expect(added).toBeHidden();
});

test('one kind of health records is taken back, and stays so', async ({ page, sandbox }) => {
  await openProfile(page);
  await press(page, 'ข้อกำหนดและเงื่อนไข');
  await press(page, 'ความยินยอมเปิดเผยข้อมูลสุขภาพ');
  const vaccines = page.getByRole('switch', { name: 'ประวัติวัคซีน' });
  await expect(vaccines).toBeChecked();
  await vaccines.click();
  await page.getByRole('checkbox', { name: 'ข้าพเจ้ายินยอมให้เข้าถึงข้อมูลส่วนบุคคล' }).click();
  await press(page, 'ยืนยัน');
  await shows(page, 'AccountCondition');
  expect(person(sandbox, 'adult').consents.health?.approved).toEqual(['C31', 'C32', 'C33', 'C34']);
  await press(page, 'ความยินยอมเปิดเผยข้อมูลสุขภาพ');
  await expect(vaccines).not.toBeChecked();
  await goBack(page);
  await shows(page, 'AccountCondition');
});

test('whoever signs out is asked first, and leaves nothing behind', async ({ page }) => {
  await openProfile(page);
  await press(page, 'ออกจากระบบ');
  await press(page, 'ยกเลิก');
  await expect(page.getByRole('button', { name: 'ยกเลิก' })).toBeHidden();
  await press(page, 'ออกจากระบบ');
  // The button of the same name beneath the sheet can't be pressed.
  await expect(page.getByRole('button', { name: 'ยกเลิก' })).toBeVisible();
  await press(page, 'ออกจากระบบ');
  await shows(page, 'Login');
  expect(await page.evaluate(() => localStorage.getItem('user_uuid'))).toBeNull();
});
