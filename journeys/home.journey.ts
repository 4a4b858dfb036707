import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { openBusiness } from '../sandbox/health/navigations';
import { expect, test } from './fixtures';
import { back, drag, enter, person, press, putAway, shows, th, typePin, unlock } from './steps';

test.use({ scenario: 'adult' });

const PACKAGE = 'ตรวจสุขภาพประจำปี อายุ 30–49 ปี';
const ARTICLE = 'ความดันโลหิตสูง ภัยเงียบที่วัดได้ที่บ้าน';
const DETAILS = 'ดูรายละเอียด';

const nextCard = (page: Page) => drag(page, { x: 350, y: 420 }, { x: -250 });
const previousCard = (page: Page) => drag(page, { x: 100, y: 420 }, { x: 250 });
const pullDown = (page: Page) => drag(page, { x: 200, y: 250 }, { y: 250 });

const asked = (sandbox: Sandbox) =>
  sandbox
    .received()
    .filter(({ service }) => service === 'health')
    .map(({ method, path, query }) => `${method} ${path} ${JSON.stringify(query)}`);

const inView = (page: Page, text: string | RegExp) => expect(page.getByText(text).first()).toBeInViewport({ ratio: 1 });

const cardInFront = async (page: Page) => {
  for (const card of await page.getByRole('button', { name: DETAILS }).all()) {
    const box = await card.boundingBox();
    if (box && box.x >= 0 && box.x < 100) return card;
  }
  return undefined;
};

/** The details of the card in front, once it stands there. */
const openCard = async (page: Page, route: string) => {
  await expect.poll(async () => !!(await cardInFront(page))).toBe(true);
  await (await cardInFront(page))?.tap();
  await shows(page, route);
};

test('a patient finds what is open today, and nothing is asked for twice', async ({ page, sandbox }) => {
  await unlock(page);
  await inView(page, 'ณัฐพร ศรีสุวรรณ');
  await inView(page, 'ซอร์วานา สุขุมวิท');
  await expect(page.getByText(ARTICLE)).toBeAttached();
  const requests = asked(sandbox);
  expect(requests.filter((request, at) => requests.indexOf(request) !== at)).toEqual([]);

  // A call stands in front of the bill that comes before it.
  await inView(page, 'A027');
  await previousCard(page);
  await inView(page, '3,450.50 ฿');
  await nextCard(page);
  await inView(page, 'A027');
  await nextCard(page);
  await inView(page, /\. \d{4} 09:00$/);
  await nextCard(page);
  await inView(page, /\. \d{4} 14:30$/);
  await nextCard(page);
  await inView(page, /\. \d{4} 10:15$/);
  await openCard(page, 'YourAppointment');
});

test('a call comes before the card that she is looking at', async ({ page, sandbox }) => {
  const today = openBusiness(sandbox.world()).get(person(sandbox, 'adult').uuid)!;
  const [place] = today.doctor_queues!;
  today.payments = [];
  place.event = 'SOON';
  await unlock(page);
  await inView(page, 'A027');
  await nextCard(page);
  await inView(page, /\. \d{4} 09:00$/);
  const tell = async (event: string) => {
    place.event = event;
    await sandbox.push({ notification: { title: event }, data: { click_action: 'OPEN_HOME' } });
  };
  await tell('CALL');
  await inView(page, 'A027');

  // Also a call that comes while another screen lies above.
  await tell('SOON');
  await nextCard(page);
  await openCard(page, 'YourAppointment');
  await tell('CALL');
  await page.getByRole('alert').filter({ hasText: 'CALL' }).last().getByRole('button').first().click();
  await inView(page, 'A027');
});

test('the invoice in front opens its details', async ({ page }) => {
  await unlock(page);
  await inView(page, 'A027');
  await previousCard(page);
  await inView(page, '3,450.50 ฿');
  await openCard(page, 'PaymentDetails');
});

test('another hospital brings its own content; a pull brings news of the person alone', async ({ page, sandbox }) => {
  await unlock(page);
  await expect(page.getByText(PACKAGE)).toBeVisible();
  await press(page, 'ซอร์วานา สุขุมวิท');
  await press(page, 'เบลโมรา รัชดา');
  await expect(page.getByText('ขูดหินปูนและขัดฟัน')).toBeVisible();
  await expect(page.getByText(PACKAGE)).toHaveCount(0);
  // The list of hospitals still goes down.
  await page.waitForTimeout(1000);

  const before = asked(sandbox);
  openBusiness(sandbox.world()).clear();
  await pullDown(page);
  await expect(page.getByText('A027')).toHaveCount(0);
  expect(
    asked(sandbox)
      .slice(before.length)
      .map((request) => request.split(' ')[1])
      .sort(),
  ).toEqual([
    '/user-api/patients/9002/dozedave',
    '/user-api/users/me',
    '/user-api/users/me/navigations',
    '/user-api/users/me/notification_count',
  ]);
});

test.describe('a mother', () => {
  test.use({ scenario: 'parent' });

  test('sees the bill of her son, and confirms the medicine that she has received', async ({ page, sandbox }) => {
    await unlock(page);
    await inView(page, 'ภูผา พงษ์ประเสริฐ');
    await nextCard(page);
    await press(page, 'ยืนยันการรับยา');
    await press(page, 'ใช่');
    await expect(page.getByText('รับยาสำเร็จ')).toBeVisible();
    await expect(page.getByText('D114')).toHaveCount(0);
    expect(sandbox.received('PATCH /user-api/invoices/70003').map(({ body }) => body)).toEqual([
      { is_receive_medicine: true },
    ]);
  });
});

test('a guest reads, and is asked to sign in for the rest', async ({ page, sandbox }) => {
  await page.goto('/sandbox/start?scenario=signed-out&next=');
  await page.getByText('Ready').waitFor();
  await page.goto('/');
  await page.getByText(th.skip).click();
  await enter(page);
  await inView(page, 'ยินดีต้อนรับ');
  await expect(page.getByText('ดูเพิ่มเติม')).toHaveCount(0);
  await expect(page.getByText('FIT')).toHaveCount(0);

  expect(sandbox.received('/user-api/packages').map(({ query }) => query)).toEqual([{ is_highlight: 'true' }]);

  await press(page, 'Line OA');
  await expect(page.getByRole('button', { name: th.signIn })).toBeInViewport();
  await page.mouse.click(195, 100);
  await expect(page.getByRole('button', { name: th.signIn })).not.toBeInViewport();
  await page.getByText(PACKAGE).tap();
  await shows(page, 'PackageDetails');
});

test.describe('somebody without records', () => {
  test.use({ scenario: 'no-hospital' });

  test('is led to the first one', async ({ page }) => {
    await typePin(page);
    await expect(page.getByRole('tab', { name: 'Home', includeHidden: true })).toBeVisible();
    await putAway(page);
    await inView(page, 'James Whitfield');
    await press(page, 'Connect patient');
    await shows(page, 'ChoseHospital');
  });

  test('learns how to buy a package, and can once a booking has opened a record', async ({ page, sandbox }) => {
    const buy = async () => {
      await page.getByText('Annual check-up, age 30 to 49').tap();
      await press(page, 'Buy Now');
    };
    await typePin(page);
    await expect(page.getByRole('tab', { name: 'Home', includeHidden: true })).toBeVisible();
    await putAway(page);
    await buy();
    await inView(page, /^Packages are for patients/);
    await press(page, 'Connect Now');
    await inView(page, /please book an appointment there first/);
    await inView(page, /5150/);
    await page.getByText('Skip Connection').click();
    await putAway(page);

    await page.getByRole('tab', { name: 'Appointment' }).tap();
    await press(page, 'Me');
    // The answer that names the record is enough.
    sandbox.refuse({ method: 'GET', path: '/user-api/users/me', status: 500 });
    await press(page, 'Sorvana Sukhumvit');
    await shows(page, 'AppointmentStep5');
    for (let steps = 0; steps < 3; steps++) await back(page);
    await page.getByRole('tab', { name: 'Home' }).tap();
    await inView(page, 'Sorvana Sukhumvit');
    await buy();
    await inView(page, 'Standard, 18 tests');
  });
});

for (const [path, missing, others] of [
  ['/user-api/packages', PACKAGE, [ARTICLE]],
  ['/user-api/articles', ARTICLE, [PACKAGE]],
  ['/user-api/banners', '1 / 3', [ARTICLE, PACKAGE]],
] as const) {
  test(`without ${path} the rest is there, and a pull brings it back`, async ({ page, sandbox }) => {
    sandbox.refuse({ path, status: 500 });
    await unlock(page);
    const found = (name: string) => page.getByRole('button', { name });
    for (const other of others) await expect(found(other)).toBeAttached();
    await expect(found(missing)).toHaveCount(0);
    await expect(page.getByTestId('loading')).toHaveCount(0);

    sandbox.accept();
    await pullDown(page);
    await expect(found(missing)).toBeAttached();
  });
}
