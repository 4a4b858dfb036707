/*
 * Walks through three parts of the health records: medicines, allergies and vaccinations. Each
 * journey enters through openRecords and presses on from there. In the last two, one request fails
 * with status 500 and is then repeated, so that an error is neither read as an empty list nor
 * costs what was typed in.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { back, inView, openRecords, press, putAway, RECORDS, shows } from './steps';

test.use({ scenario: 'adult' });

/**
 * The locator is looked up anew at each use, and the filter leaves out buttons of screens hidden
 * beneath.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });

test('from the visit to how each medicine is taken', async ({ page }) => {
  await openRecords(page);
  await press(page, 'Medicine ยา');
  await button(page, /VN .*คลินิกหัวใจและหลอดเลือด/).click();
  await inView(page, 'x 180');
  await button(page, /^เมทฟอร์มิน 500 มิลลิกรัม/).click();
  await inView(page, /ครั้งละ/);
  await inView(page, '1 เม็ด');
  await inView(page, /พร้อมอาหารเช้าและเย็น/);
});

test('allergies stand open; without an answer nobody reads that there are none', async ({ page, sandbox }) => {
  await openRecords(page);
  sandbox.refuse({ path: '/user-api/patients/*/allergies', status: 500, times: 1 });
  await press(page, 'Allergy แพ้ยาและอื่นๆ');
  await inView(page, 'เกิดข้อผิดพลาดในการดึงข้อมูล');
  // Checked once the error is in view; before that, the words could be missing simply because
  // nothing had loaded.
  await expect(page.getByText('ไม่พบข้อมูล')).toHaveCount(0);
  await press(page, 'ลองอีกครั้ง');
  await inView(page, /เพนิซิลลิน/);
  await inView(page, /ห้ามใช้ยากลุ่มนี้/);
});

test('a vaccination of one’s own is added, corrected and deleted', async ({ page, sandbox }) => {
  await openRecords(page);
  await press(page, 'Vaccines วัคซีน');
  await expect(button(page, 'ดำเนินการต่อ')).toBeDisabled();
  await page.getByRole('checkbox', { name: 'โรคเบาหวาน' }).click();
  await press(page, 'ดำเนินการต่อ');
  await inView(page, 'วัคซีนป้องกันโรคติดเชื้อนิวโมคอคคัส');

  await page.getByRole('tab', { name: 'ประวัติวัคซีน' }).click();
  await press(page, 'เพิ่มประวัติวัคซีน');
  await page.getByRole('textbox', { name: 'โรงพยาบาล' }).fill('อนามัยบ้านหนองไผ่');
  await button(page, /ค้นหาวัคซีน/).click();
  await press(page, 'วัคซีนป้องกันโรคงูสวัด');
  await expect(button(page, 'บันทึก')).toBeDisabled();
  await button(page, /^วันที่รับวัคซีน/).click();
  // Confirms the date that the picker opens with; none is chosen by hand.
  await press(page, 'ยืนยัน');
  await expect(page.getByTestId('outside')).toHaveCount(0);

  sandbox.refuse({ method: 'POST', path: '/user-api/patients/*/history_vaccines', status: 500, times: 1 });
  await press(page, 'บันทึก');
  await inView(page, 'เกิดข้อผิดพลาดบางอย่าง');
  await putAway(page);
  // Nothing is filled in again: the form has to keep its entries through the failed save.
  await press(page, 'บันทึก');
  await shows(page, 'VaccinesList');

  // Both parts must match, so a record of this vaccine without the mark for one's own entries is
  // left out.
  const own = button(page, /วัคซีนป้องกันโรคงูสวัด.*ข้อมูลที่เพิ่มเอง/);
  await own.click();
  await press(page, 'แก้ไข');
  await page.getByRole('textbox', { name: 'เข็มที่' }).fill('2');
  await press(page, 'บันทึก');
  await shows(page, 'VaccinesList');
  await expect(own).toContainText('เข็มที่ 2');

  await own.click();
  await press(page, 'แก้ไข');
  await page.getByRole('textbox', { name: 'เข็มที่' }).fill('');
  await press(page, 'บันทึก');
  await shows(page, 'VaccinesList');
  // An emptied dose has to take the whole label away, not leave it without a number.
  await expect(own).not.toContainText('เข็มที่');

  await own.click();
  await press(page, 'ลบประวัติวัคซีน');
  await press(page, 'ลบ');
  await shows(page, 'VaccinesList');
  // The heading shows that the list is drawn; an unloaded list would pass the count of zero too.
  await inView(page, 'ประวัติการรับวัคซีนตามช่วงเวลา');
  await expect(own).toHaveCount(0);

  await back(page);
  await inView(page, RECORDS);
});
