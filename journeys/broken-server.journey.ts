import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { askForCode, drag, enter, enterCode, enterPin, inView, openTab, person, press, shows, unlock } from './steps';

test.use({ scenario: 'adult' });

const signOut = async (page: Page) => {
  await openTab(page, 'โปรไฟล์');
  await press(page, 'ออกจากระบบ');
  await inView(page, 'คุณต้องการออกจากระบบหรือไม่ ?');
  await page.getByRole('button', { name: 'ออกจากระบบ' }).last().click();
  await shows(page, 'Login');
};

test('a server that says nothing keeps nobody out', async ({ page, sandbox }) => {
  // A browser keeps six requests to one address open, and the app's own code has to pass too.
  for (const path of ['config', 'users/me/accounts', 'users/me/consents/health']) {
    sandbox.refuse({ path: `/user-api/${path}`, delay: 60_000, cut: true });
  }
  await page.goto('/');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await shows(page, 'PinCode');
  await enterPin(page);
  await enter(page);
  // Her own record names the hospital.
  await inView(page, 'ซอร์วานา สุขุมวิท');
});

test('what was asked for one person never shows to the next', async ({ page, sandbox }) => {
  const [first, next] = [person(sandbox, 'adult').profile!, person(sandbox, 'parent').profile!];
  await unlock(page);
  // What she asks for now comes when somebody else is there.
  const late = ['/user-api/users/me', '/user-api/users/me/navigations'];
  for (const path of late) sandbox.refuse({ path, delay: 15_000, times: 1 });
  const asked = () => late.map((path) => sandbox.received(`GET ${path}`).length);
  const before = asked();
  await drag(page, { x: 200, y: 250 }, { y: 250 });
  await expect.poll(asked).toEqual(before.map((times) => times + 1));
  const answered = page.waitForTimeout(16_000);
  await signOut(page);

  await askForCode(page, next.mobile_no!);
  await enterCode(page, '123456');
  await enter(page);
  await inView(page, next.firstname!);
  await answered;
  await inView(page, next.firstname!);
  await expect(page.getByText(first.firstname!)).toHaveCount(0);
});

test('whoever signs out without a network is signed out, also after the next start', async ({ page, sandbox }) => {
  await unlock(page);
  sandbox.refuse({ path: '*', cut: true });
  await signOut(page);
  await page.goto('/');
  await shows(page, 'Login');
  expect(await page.evaluate(() => localStorage.getItem('user_uuid'))).toBeNull();

  sandbox.accept();
  await askForCode(page, person(sandbox, 'parent').profile!.mobile_no!);
  await enterCode(page, '123456');
  await enter(page);
});
