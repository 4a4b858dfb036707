/** What a person does on the way into the app, and what he or she sees there. */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect } from './fixtures';
import { currentRoute } from './inside';

export const th = {
  phone: 'เข้าสู่ระบบด้วยเบอร์โทรศัพท์',
  google: 'เข้าสู่ระบบด้วย Google',
  skip: 'ข้ามการเข้าสู่ระบบ',
  confirm: 'ยืนยัน',
  code: 'ยืนยันรหัสยืนยันตัวตน',
  signIn: 'เข้าสู่ระบบหรือ สมัครสมาชิก',
};

export const shows = (page: Page, route: string) => expect.poll(() => currentRoute(page)).toBe(route);

/** Hidden screens stay in the page; a person presses what is in sight, once what was there before has faded. */
const pressOnce = async (page: Page, name: string) => {
  const button = page.getByRole('button', { name, exact: true }).filter({ visible: true });
  await expect(button).toHaveCount(1);
  await button.click();
};

/** Buttons take two presses within a second for a double tap; whoever reads what the first has led to is slower. */
const DOUBLE_TAP_MS = 1000;
const pressed = new WeakMap<Page, Map<string, number>>();

export const press = async (page: Page, name: string) => {
  const times = pressed.get(page) ?? new Map<string, number>();
  pressed.set(page, times);
  await page.waitForTimeout(Math.max(0, (times.get(name) ?? 0) + DOUBLE_TAP_MS - Date.now()));
  await pressOnce(page, name);
  times.set(name, Date.now());
};

/** A message goes when the person presses beside it. The buttons beneath drop presses that come too fast. */
export const putAway = async (page: Page) => {
  const outside = page.getByTestId('outside');
  await expect(outside, 'an earlier window has faded').toHaveCount(1);
  await outside.click({ position: { x: 20, y: 20 } });
  await page.waitForTimeout(1000);
};

/** The news of the day lies over the tabs, which nobody can reach as long. */
export const enter = async (page: Page) => {
  await expect(page.getByRole('tab', { name: 'หน้าหลัก', includeHidden: true })).toBeVisible();
  await putAway(page);
};

export const enterPin = async (page: Page, pin = '123456') => {
  for (const digit of pin) {
    await page.getByRole('button', { name: digit, exact: true }).filter({ visible: true }).tap();
  }
};

export const typePin = async (page: Page) => {
  await page.goto('/');
  await enterPin(page);
};

export const openTab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click();

/** From the start to the home screen. */
export const unlock = async (page: Page) => {
  await typePin(page);
  await enter(page);
};

/** The arrow takes two taps within a moment for one. */
export const back = async (page: Page) => {
  await page.getByTestId('back').filter({ visible: true }).last().click();
  await page.waitForTimeout(450);
};

/** One finger, slowly enough for the app to follow. */
export const drag = async (page: Page, from: { x: number; y: number }, by: { x?: number; y?: number }) => {
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    browser.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  for (let part = 0.05; part <= 1; part += 0.05) {
    await touch('touchMove', { x: from.x + (by.x ?? 0) * part, y: from.y + (by.y ?? 0) * part });
  }
  await touch('touchEnd');
};

export const inView = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

export const RECORDS = 'My Health';

/** From the start to the health records, behind their own PIN. */
export const openRecords = async (page: Page) => {
  await unlock(page);
  await openTab(page, 'ข้อมูลสุขภาพ');
  await enterPin(page);
  await expect(page.getByText(RECORDS)).toBeVisible();
};

export const typeDigits = async (page: Page, digits: string) => {
  for (const digit of digits) await pressOnce(page, digit);
};

/** From the person's details to the second PIN. */
export const beginDeletion = async (page: Page) => {
  const button = page.getByRole('button', { name: 'ลบบัญชี', disabled: false }).filter({ visible: true });
  await button.click();
  await expect(page.getByText('หากคุณลบบัญชี')).toBeInViewport();
  await button.last().click();
  await typeDigits(page, '123456');
  return button;
};

export const deleteAccount = async (page: Page) => {
  const button = await beginDeletion(page);
  await expect(page.getByRole('heading', { name: 'กรอกรหัส PIN อีกครั้งเพื่อยืนยัน' })).toBeVisible();
  await typeDigits(page, '123456');
  await page.getByRole('radio', { name: 'ไม่ได้ใช้อีกต่อไป' }).click();
  await button.last().click();
};

/** From the start to the profile. */
export const openProfile = async (page: Page) => {
  await page.goto('/');
  await typeDigits(page, '123456');
  await enter(page);
  await page.getByRole('tab', { name: 'โปรไฟล์' }).click();
  await expect(page.getByRole('button', { name: 'ครอบครัวของฉัน' })).toBeVisible();
};

export const askForCode = async (page: Page, phone: string) => {
  await press(page, th.phone);
  await page.getByRole('textbox', { name: 'เบอร์โทรศัพท์' }).fill(phone);
  await press(page, th.confirm);
  await shows(page, 'InputOTP');
};

export const enterCode = async (page: Page, code: string) => {
  await page.getByRole('textbox', { name: th.code }).fill(code);
  await press(page, th.confirm);
};

export const storedUser = (page: Page) => page.evaluate(() => localStorage.getItem('user_uuid'));

export const person = (sandbox: Sandbox, name: string) => sandbox.world().people.find((one) => one.name === name)!;

/** The first free time of the sheet that rises. A tap on a moving tile may miss it. */
export const chooseTime = async (page: Page): Promise<string> => {
  const time = page.getByRole('radio', { name: /^\d\d:\d\d$/, disabled: false }).first();
  const text = (await time.textContent())!;
  await expect(async () => {
    await time.click();
    await expect(time).toBeChecked({ timeout: 1000 });
  }).toPass();
  await press(page, th.confirm);
  // The sheet goes down, and with it its own button of the same name.
  await expect(time).toBeHidden();
  return text;
};

const TEN_YEARS = 10;
const BUDDHIST_ERA = 543;

/** Chooses the first of January, by ten years, year, month and day. */
export const chooseBirthYear = async (page: Page, year: number) => {
  await press(page, 'วันเกิด, เลือกวันเกิด');
  const shown = year + BUDDHIST_ERA;
  const decade = shown - (shown % TEN_YEARS);
  await press(page, `${decade}–${decade + TEN_YEARS - 1}`);
  await press(page, String(shown));
  await press(page, 'มกราคม');
  await page.getByRole('radio', { name: /\b1\b/ }).filter({ visible: true }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: th.confirm }).click();
};

/** On the screen in front: the others lie before it in the page. */
export const seen = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last();
export const sees = (page: Page, text: string | RegExp) => expect(seen(page, text)).toBeInViewport();

/** The fifteenth of next month, at the first free time. */
export const chooseNextMonth = async (page: Page): Promise<string> => {
  await press(page, 'เดือนถัดไป');
  await page.getByRole('radio', { name: / 15 / }).filter({ visible: true }).click();
  await page.getByRole('button', { name: 'เวลานัดหมาย', exact: true }).filter({ visible: true }).click();
  const time = await chooseTime(page);
  await sees(page, 'สรุปนัดหมาย');
  return time;
};

/** From the tab bar to the hospitals. */
export const beginBooking = async (page: Page) => {
  await unlock(page);
  await page.getByRole('tab', { name: 'นัดหมาย' }).tap();
  await press(page, 'ตนเอง');
  await shows(page, 'AppointmentStep2');
};

/** From the sign-in of the telemedicine build to its home screen. */
export const enterTelemedicine = async (page: Page) => {
  await page.goto('/');
  await askForCode(page, '0812345678');
  await enterCode(page, '123456');
  await shows(page, 'Promote');
  // One after the other: what the service offers, its introduction, the news of the day.
  await press(page, 'เข้าสู่หน้าหลัก');
  await page.getByRole('button', { name: /^Ombrix Powered/ }).click();
  await putAway(page);
  await page.getByLabel('Ombrix', { exact: true }).click();
  await shows(page, 'QarHome');
};

export const pressDoctor = async (page: Page, place = 0) => {
  const doctors = page.getByRole('button', { name: /พญ\.|นพ\./ }).filter({ visible: true });
  // A doctor's card takes two presses within a second for one, too.
  await page.waitForTimeout(DOUBLE_TAP_MS);
  await doctors.nth(place).click();
};

/** What the clinic sees of the patient, oldest first. */
export const presence = (sandbox: Sandbox) =>
  sandbox.broker
    .messages()
    .filter(({ topic }) => topic.endsWith('/client_status'))
    .map(({ text }) => text);

/** From the sign-in to the waiting room, where the clinic sees the patient. */
export const waitForDoctor = async (page: Page, sandbox: Sandbox) => {
  await enterTelemedicine(page);
  await pressDoctor(page);
  await shows(page, 'WaitingCall');
  await expect.poll(() => presence(sandbox)).toEqual(['ONLINE']);
};
