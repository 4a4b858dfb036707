import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { back, press, shows, unlock } from './steps';

test.use({ scenario: 'adult' });

const inSight = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const search = (page: Page, text: string) => page.getByRole('textbox').filter({ visible: true }).fill(text);

const openMore = async (page: Page, entry: RegExp) => {
  await press(page, 'เพิ่มเติม');
  await page.getByRole('button', { name: entry }).click();
};

test('an article is found, read and liked', async ({ page, sandbox }) => {
  await unlock(page);
  await page.getByRole('link', { name: 'ดูเพิ่มเติม' }).last().click();
  await shows(page, 'HealthArticle');
  await search(page, 'ฟัน');
  await expect(inSight(page, 'ไม่พบข้อมูล')).toBeVisible();
  await search(page, 'เหงือก');
  await inSight(page, 'เหงือกเลือดออกบ่อย').click();
  await shows(page, 'HealthArticleDetails');
  await expect(inSight(page, /พบทันตแพทย์ทุกหกเดือน/)).toBeVisible();

  const heart = page.getByRole('switch').filter({ visible: true });
  sandbox.refuse({ method: 'PATCH', path: '/user-api/articles/311', status: 500, times: 1 });
  await heart.click();
  await expect(inSight(page, 'เกิดข้อผิดพลาดบางอย่าง')).toBeVisible();
  await page.getByTestId('outside').click({ position: { x: 20, y: 20 } });
  await expect(heart).not.toBeChecked();
  await heart.click();
  await expect(inSight(page, 'กดถูกใจแล้ว')).toBeVisible();
  await expect(heart).toBeChecked();
});

test('an exercise video of a later page plays, also when that page fails at first', async ({ page, sandbox }) => {
  const played: string[] = [];
  await page.route('https://www.youtube-nocookie.com/**', (route) => {
    played.push(new URL(route.request().url()).pathname);
    return route.fulfill({ contentType: 'text/html', body: 'video' });
  });
  await unlock(page);
  await page.getByRole('button', { name: '1 / 3' }).click();
  await shows(page, 'AllYouCanFit');
  const videos = { method: 'GET', path: '/user-api/fit_video_categories/802/videos', times: 1 };
  sandbox.refuse({ ...videos, status: 500 });
  // The newest rule comes first: the first page arrives as usual.
  sandbox.refuse({ ...videos, delay: 1 });
  await page.getByRole('link', { name: 'ดูเพิ่มเติม' }).filter({ visible: true }).first().click();
  await shows(page, 'AllYouCanFitListAll');
  await inSight(page, 'เดินต่อส้นเท้า').hover();
  await page.mouse.wheel(0, 3000);
  await press(page, 'ลองอีกครั้ง');
  await inSight(page, 'ผ่อนคลายก่อนนอน').click();
  await shows(page, 'AllYouCanFitListVideo');
  await expect.poll(() => played).toEqual(['/embed/Vitaro80211']);
});

test('a hospital is found on the map; a shop with branches asks which one', async ({ page }) => {
  await unlock(page);
  await openMore(page, /ติดต่อโรงพยาบาล/);
  await shows(page, 'ContractHospital');
  await page.getByRole('tab', { name: 'รพ.Belmora' }).click();
  await press(page, 'เบลโมรา รัชดา');
  await press(page, 'ถัดไป');
  await expect(inSight(page, /51\/9 ถนนรัชดาภิเษก/)).toBeVisible();
  await expect(page.frameLocator('iframe[title="โรงพยาบาลเบลโมรา รัชดา"]').locator('svg')).toBeVisible();

  await back(page);
  await back(page);
  await openMore(page, /ซื้อสินค้าออนไลน์/);
  await inSight(page, 'ร้านยาซอร์วานา ออนไลน์').click();
  const [shop] = await Promise.all([page.waitForEvent('popup'), press(page, 'ซอร์วานา เชียงใหม่')]);
  expect(shop.url()).toContain('/pages/offer/pharmacy-sv2');
});
