import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, test } from './fixtures';
import { currentRoute } from './inside';
import {
  askForCode,
  back,
  enter,
  enterCode,
  openTab,
  person,
  press,
  putAway,
  RECORDS,
  shows,
  storedUser,
  th,
  unlock,
} from './steps';

test.use({ scenario: 'adult' });

const WRONG_PIN = 'รหัส PIN ของคุณไม่ถูกต้อง';
const FORGOT = /ลืมรหัส PIN/;

const typePin = async (page: Page, digits: string) => {
  for (const digit of digits) {
    await page.getByRole('button', { name: digit, exact: true }).filter({ visible: true }).tap();
  }
};

/** Proves by the phone number who is there, and sets another PIN. */
const replacePin = async (page: Page, { profile }: ReturnType<typeof person>) => {
  await page.getByText(FORGOT).click();
  await page.getByRole('radio', { name: /เบอร์โทรศัพท์/ }).click();
  await press(page, th.confirm);
  await page.getByRole('textbox', { name: 'เบอร์โทรศัพท์' }).fill(profile!.mobile_no!);
  await press(page, th.confirm);
  await enterCode(page, '123456');
  await shows(page, 'PinCode');
  await typePin(page, '654321654321');
};

/** Everything that the device keeps in the open, and the names of what it keeps sealed. */
const kept = (page: Page) =>
  page.evaluate(async () => {
    const opening = indexedDB.open('vitaro-secure', 1);
    await new Promise((resolve) => (opening.onsuccess = resolve));
    const database = opening.result;
    const sealed = database.objectStoreNames.contains('entries')
      ? await new Promise<IDBValidKey[]>((resolve) => {
          const keys = database.transaction('entries').objectStore('entries').getAllKeys();
          keys.onsuccess = () => resolve(keys.result);
        })
      : [];
    database.close();
    return { open: JSON.stringify(localStorage), sealed };
  });

test('the PIN lets its person in; a lost network takes no attempt, a wrong PIN does', async ({ page, sandbox }) => {
  await page.goto('/');
  await typePin(page, '111111');
  await expect(page.getByText(WRONG_PIN)).toBeVisible();
  await typePin(page, '222222');
  await expect(page.getByText(WRONG_PIN)).toBeVisible();

  sandbox.refuse({ path: '/user-api/login', cut: true });
  await typePin(page, '123456');
  await expect(page.getByText('เกิดข้อผิดพลาดบางอย่าง')).toBeVisible();
  await putAway(page);
  sandbox.accept();

  await typePin(page, '123456');
  await enter(page);
});

test('the PIN lets its person in also where the phone is full', async ({ page }) => {
  await page.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('No room is left', 'QuotaExceededError');
    };
  });
  await unlock(page);
});

test('three wrong PINs end in the login, and the next person finds nothing of the first', async ({ page, sandbox }) => {
  const [first, next] = [person(sandbox, 'adult'), person(sandbox, 'parent')];
  await page.goto('/sandbox/start?next=&signed-in');
  await page.getByText('Ready').waitFor();
  expect(await kept(page)).toEqual({ open: expect.stringContaining(first.uuid), sealed: ['vt_token'] });

  await page.goto('/');
  for (const pin of ['111111', '222222', '333333']) {
    await typePin(page, pin);
    await expect(page.getByText(WRONG_PIN)).toBeVisible();
  }
  await shows(page, 'Login');
  await expect.poll(() => sandbox.world().sessions.size).toBe(0);
  await expect.poll(async () => (await kept(page)).sealed).toEqual([]);
  expect((await kept(page)).open).not.toContain(first.uuid);
  expect(sandbox.received('POST /user-api/login')).toHaveLength(3);

  next.profile!.preferred_language = 'en';
  await askForCode(page, next.profile!.mobile_no!);
  await enterCode(page, '123456');
  await expect(page.getByRole('tab', { name: 'Home', exact: true, includeHidden: true })).toBeVisible();
  await expect(page.getByText(next.profile!.firstname!).first()).toBeVisible();
  await expect(page.getByText(first.profile!.firstname!)).toHaveCount(0);
  expect((await kept(page)).open).not.toContain(first.uuid);
  expect(await storedUser(page)).toBe(next.uuid);
});

test('whoever has forgotten the PIN and signs in with a code sets a new one there', async ({ page, sandbox }) => {
  await page.goto('/');
  for (const pin of ['111111', '222222', '333333']) {
    await typePin(page, pin);
    await expect(page.getByText(WRONG_PIN)).toBeVisible();
  }
  await shows(page, 'Login');
  await askForCode(page, person(sandbox, 'adult').profile!.mobile_no!);
  await enterCode(page, '123456');
  await shows(page, 'PinCode');
  await typePin(page, '654321654321');
  await press(page, th.confirm);
  await press(page, 'ไม่ต้องการ');
  await enter(page);
  expect(person(sandbox, 'adult').pin).toBe('654321');
});

test('whoever closes the app over a wrong PIN has no more tries than anybody else', async ({ page, sandbox }) => {
  await page.goto('/');
  await typePin(page, '111111');
  await expect(page.getByText(WRONG_PIN)).toBeVisible();
  await page.goto('/');
  await typePin(page, '222222');
  await expect(page.getByText(WRONG_PIN)).toBeVisible();
  await page.goto('/');
  sandbox.refuse({ path: '/user-api/login', delay: 1000 });
  await typePin(page, '333333');
  await expect.poll(() => sandbox.received('POST /user-api/login').length).toBe(3);
  await page.goto('/');
  await shows(page, 'Login');
});

/** From the start to the question whether a finger may take the place of the PIN. */
const wishForFinger = async (page: Page, sandbox: Sandbox) => {
  const adult = person(sandbox, 'adult');
  adult.profile!.is_setting_biometric = true;
  const answer = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await page.goto('/');
  await typePin(page, '123456');
  return { adult, answer };
};

test('the sensor lets its person in; cancelled, the PIN remains; refused, the sign-in ends', async ({
  page,
  sandbox,
}) => {
  const { adult, answer } = await wishForFinger(page, sandbox);
  await answer('Allow');
  await answer('Confirm');
  await expect.poll(() => Object.keys(adult.keys)).toHaveLength(1);

  await page.goto('/');
  await answer('Confirm');
  await enter(page);

  await page.goto('/');
  await answer('Cancel');
  await shows(page, 'PinCode');
  await press(page, 'TouchID');

  adult.keys = {};
  await answer('Confirm');
  await expect(page.getByText(WRONG_PIN)).toBeVisible();
  await shows(page, 'Login');
});

test('whoever holds the open app adds no finger without the PIN, though it leads through the start again', async ({
  page,
  sandbox,
}) => {
  const { adult, answer } = await wishForFinger(page, sandbox);
  await answer('Don’t Allow');
  await enter(page);

  await openTab(page, 'โปรไฟล์');
  await press(page, 'HN ของฉัน');
  await press(page, 'เชื่อมต่อข้อมูล');
  await page.getByText('ข้ามการเชื่อมต่อ').click();
  await answer('Allow');
  await enter(page);
  await expect(page.getByText('กรุณากรอกรหัส PIN')).toBeVisible();
  expect(adult.keys).toEqual({});
  await typePin(page, '123456');
  await answer('Confirm');
  await expect.poll(() => Object.keys(adult.keys)).toHaveLength(1);
});

test('a stranger’s account replaces no forgotten PIN; one’s own does', async ({ page, sandbox }) => {
  test.slow();
  await page.goto('/');
  await page.getByText(FORGOT).click();
  const proveWith = async (account: string) => {
    await page.getByRole('radio', { name: /Google/ }).click();
    await press(page, th.confirm);
    await page.getByRole('button', { name: account }).click();
  };
  await proveWith('orathai@example.com');
  await expect(page.getByText(/ไม่สามารถยืนยันตัวตน/)).toBeVisible();
  expect(sandbox.world().sessions.size).toBe(0);
  expect((await kept(page)).sealed).toEqual([]);

  await page.goto('/');
  await typePin(page, '123456');
  await enter(page);

  await page.goto('/');
  await page.getByText(FORGOT).click();
  await proveWith('nattaporn@example.com');
  await shows(page, 'PinCode');
  await typePin(page, '654321654321');
  await press(page, th.confirm);
  // The other devices of somebody whose PIN was known to others.
  await press(page, 'ต้องการ');
  await enter(page);
  expect([...sandbox.world().sessions.values()].map(({ provider }) => provider)).toEqual(['google']);

  await page.goto('/');
  await typePin(page, '654321');
  await enter(page);
});

test('whoever can’t open the records with a forgotten PIN sets a new one from there', async ({ page, sandbox }) => {
  await unlock(page);
  await openTab(page, 'ข้อมูลสุขภาพ');
  await replacePin(page, person(sandbox, 'adult'));
  await press(page, th.confirm);
  await press(page, 'ไม่ต้องการ');
  await enter(page);
  await openTab(page, 'ข้อมูลสุขภาพ');
  await typePin(page, '654321');
  await expect(page.getByText(RECORDS)).toBeVisible();
});

for (const { scenario, who, signInOpens } of [
  { scenario: 'adult', who: 'adult', signInOpens: 'PreHome' },
  { scenario: 'just-registered', who: 'justRegistered', signInOpens: 'ChoseHospital' },
] as const) {
  test.describe(`a forgotten PIN (${scenario})`, () => {
    test.use({ scenario });

    test('is replaced after a code by phone, and leaves no mark on the next sign-in', async ({ page, sandbox }) => {
      await page.goto('/sandbox/start?next=&language=th');
      await page.getByText('Ready').waitFor();
      await page.goto('/');
      await replacePin(page, person(sandbox, who));
      await press(page, th.confirm);
      await press(page, 'ไม่ต้องการ');
      await enter(page);
      expect(person(sandbox, who).pin).toBe('654321');

      sandbox.endSessions();
      await sandbox.push({ notification: { title: 'นัดหมาย', body: 'พรุ่งนี้' }, data: {} });
      await page.getByRole('button', { name: 'OK' }).click();
      await askForCode(page, person(sandbox, who).profile!.mobile_no!);
      await enterCode(page, '123456');
      await shows(page, signInOpens);
    });
  });
}

test.describe('a first PIN without a session', () => {
  test.use({ scenario: 'no-pin' });

  test('asks who is there, again and again, until it is proved', async ({ page, sandbox }) => {
    const owner = person(sandbox, 'noPin');
    await page.goto('/');
    await typePin(page, '654321654321');
    await shows(page, 'ListAccountsForgetPin');
    await back(page);
    await replacePin(page, owner);
    await expect(page.getByText('ตั้งค่ารหัส PIN สำเร็จ')).toBeVisible();
    expect(owner.pin).toBe('654321');
  });
});

test.describe('a version that may no longer run', () => {
  test.use({ scenario: 'update-needed' });

  test('is stopped, though the server says so when somebody is in the app already', async ({ page, sandbox }) => {
    sandbox.refuse({ path: '/user-api/config', delay: 20_000 });
    await page.goto('/');
    await shows(page, 'PinCode');
    await typePin(page, '123456');
    await expect(page.getByRole('tab', { name: 'หน้าหลัก', includeHidden: true })).toBeVisible();
    await expect.poll(() => currentRoute(page), { timeout: 30_000 }).toBe('ForceUpdate');
  });
});
