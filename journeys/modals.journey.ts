import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { reportPassword } from '../sandbox/documents';
import { expect, test } from './fixtures';
import { dispatch, openScreen, splashIsOver } from './inside';
import { chooseTime, openProfile, unlock } from './steps';

const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

const AT_THE_TOP = { position: { x: 195, y: 40 } };

test.describe('a guest at the health records', () => {
  const closings: [string, (page: Page) => Promise<void>][] = [
    ['a press beside it', (page) => page.mouse.click(195, 60)],
    ['the back button', (page) => page.keyboard.press('Escape')],
    [
      'a drag',
      async (page) => {
        const title = await page.getByText('คุณยังไม่มีบัญชีใน Vitaro').boundingBox();
        await page.mouse.move(195, title!.y);
        await page.mouse.down();
        await page.mouse.move(195, 840, { steps: 12 });
        await page.mouse.up();
      },
    ],
  ];
  for (const [name, close] of closings) {
    test(`is asked to sign in; the sheet closes by ${name} and comes again`, async ({ page }) => {
      await page.goto('/');
      await page.getByText('ข้ามการเข้าสู่ระบบ').click();
      // The hospitals' announcement comes first.
      await page.getByTestId('outside').click(AT_THE_TOP);

      const sheet = page.getByRole('button', { name: 'เข้าสู่ระบบหรือ สมัครสมาชิก' });
      for (let time = 0; time < 2; time += 1) {
        await page.getByRole('tab', { name: 'ข้อมูลสุขภาพ' }).click();
        await expect(sheet).toBeInViewport({ ratio: 1 });
        await page.waitForTimeout(300);
        await close(page);
        await expect(sheet).toBeHidden();
      }
    });
  }
});

test('whatever becomes of a request, nothing keeps waiting and the person is told', async ({ page, sandbox }) => {
  await page.goto('/');
  await press(page, 'เข้าสู่ระบบด้วยเบอร์โทรศัพท์');
  await page.getByRole('textbox').fill('0812345678');
  const ways = [
    { status: 500 },
    { status: 504, delay: 800, body: 'The hospital does not answer.' },
    { cut: true, delay: 800 },
  ];
  for (const way of ways) {
    sandbox.refuse({ method: 'POST', path: '/user-api/otps', ...way });
    await press(page, 'ยืนยัน');
    if (way.delay) await expect(page.getByTestId('loading')).toBeVisible();
    await expect(page.getByText('เกิดข้อผิดพลาด')).toBeVisible();
    await expect(page.getByTestId('loading')).toBeHidden();
    await page.getByTestId('outside').click(AT_THE_TOP);
    await expect(page.getByText('เกิดข้อผิดพลาด')).toBeHidden();
    // A second press within a second counts as a double one.
    await page.waitForTimeout(1000);
  }
});

test.describe('on any screen', () => {
  test.use({ scenario: 'adult' });

  const start = async (page: Page, sandbox: Sandbox) => {
    await page.goto('/');
    await splashIsOver(page, sandbox);
  };

  test('a sheet that is closed before it could rise comes at the next press', async ({ page, sandbox }) => {
    await start(page, sandbox);
    await openScreen(page, 'PDPA');
    const call = page.getByRole('button', { name: /Call Center/ });
    const open = { type: 'modal/openModalContact' };
    const close = { type: 'modal/closeModalContact' };
    await dispatch(page, open);
    await expect(call).toBeInViewport({ ratio: 1 });
    await dispatch(page, close);
    await expect(call).toBeHidden();

    await page.evaluate(
      async (actions) => {
        const { store } = (globalThis as any).inside();
        for (const action of actions) {
          store.dispatch(action);
          await new Promise((done) => setTimeout(done));
        }
      },
      [open, close],
    );
    await page.waitForTimeout(1000);
    await expect(call).toBeHidden();
    await dispatch(page, open);
    await expect(call).toBeInViewport({ ratio: 1 });
  });

  test('a trembling finger opens a sheet, and does not close it by its second tap', async ({ page }) => {
    await openProfile(page);
    const logOut = page.getByRole('button', { name: 'ออกจากระบบ' });
    await logOut.scrollIntoViewIfNeeded();
    const { x, y } = (await logOut.boundingBox())!;
    for (const shift of [20, 24]) {
      await page.touchscreen.tap(x + shift, y + shift);
      await page.waitForTimeout(120);
    }
    await page.waitForTimeout(1000);
    await expect(page.getByText('คุณต้องการออกจากระบบหรือไม่')).toBeInViewport();
  });

  test('a keyboard and a screen reader reach an open sheet and nothing else, and are back afterwards', async ({
    page,
    sandbox,
  }) => {
    await start(page, sandbox);
    await openScreen(page, 'Allergy');
    const opener = page.getByRole('button', { name: 'คำแนะนำ' });
    await opener.focus();
    await page.keyboard.press('Enter');
    await expect(page.getByRole('dialog')).toBeFocused();
    await expect(opener).toHaveCount(0);
    for (let time = 0; time < 4; time += 1) {
      await page.keyboard.press('Tab');
      const isBeneath = await page.evaluate(
        () =>
          !document.activeElement?.querySelector('[role=dialog]') && !document.activeElement?.closest('[role=dialog]'),
      );
      expect(isBeneath).toBe(false);
    }
    await page.getByRole('button', { name: 'ปิด' }).press('Enter');
    await expect(opener).toBeFocused();
  });

  const openReport = async (page: Page, file: string) => {
    const report = { name: '../รายงาน/2567', file_uri: `${new URL(page.url()).origin}/files/report/${file}.pdf` };
    await openScreen(page, 'AnnualHealthExamReport', {
      listReport: [{ key: 'sv1', patient: { checkup_reports: { 2024: report } } }],
    });
    await press(page, 'ดูผลตรวจ');
  };

  const firstPage = (page: Page) => page.getByRole('img', { name: /Blood pressure 118/ });

  test('a report opens, grows and is saved under a name that leads nowhere else', async ({ page, sandbox }) => {
    await start(page, sandbox);
    await openReport(page, 'open');
    await expect(firstPage(page)).toBeInViewport();
    const width = async () => (await firstPage(page).boundingBox())!.width;
    expect(await width()).toBe(390);
    await press(page, 'ขยาย');
    expect(await width()).toBe(585);

    const download = page.waitForEvent('download');
    await press(page, 'ดาวน์โหลด');
    expect((await download).suggestedFilename()).toBe('รายงาน 2567.pdf');

    sandbox.refuse({ path: '/report/open.pdf', status: 404 });
    await press(page, 'ดาวน์โหลด');
    await expect(page.getByText('เกิดข้อผิดพลาด')).toBeVisible();
    await page.getByTestId('outside').click(AT_THE_TOP);
    await page.getByTestId('back').filter({ visible: true }).last().click();
    await expect(firstPage(page)).toBeHidden();
  });

  test('a protected report asks for its password until it is right', async ({ page, sandbox }) => {
    await start(page, sandbox);
    await openReport(page, 'protected');
    const password = page.getByRole('textbox', { name: 'กรอกรหัสผ่านไฟล์' });
    const wrong = page.getByText('รหัสผ่านผิด');
    await password.fill('01012000');
    await press(page, 'ยืนยัน');
    await expect(wrong).toBeVisible();
    await expect(password).toHaveValue('');
    await expect(wrong).toBeHidden();
    await password.fill(reportPassword());
    await password.press('Enter');
    await expect(firstPage(page)).toBeInViewport();
    expect(sandbox.received('/report/protected.pdf')).toHaveLength(1);
  });

  test('a broken report is told, and another try shows it', async ({ page, sandbox }) => {
    await start(page, sandbox);
    sandbox.refuse({ path: '/report/open.pdf', status: 200, body: 'The report is being written.', times: 1 });
    await openReport(page, 'open');
    await expect(page.getByText('เกิดข้อผิดพลาดในการดึงข้อมูล')).toBeVisible();
    await press(page, 'ลองอีกครั้ง');
    await expect(firstPage(page)).toBeInViewport();
  });

  test("a doctor's free day of the next month is chosen, and a time of it", async ({ page, sandbox }) => {
    await unlock(page);
    await page.getByRole('tab', { name: 'นัดหมาย' }).click();
    await press(page, 'ตนเอง');
    await press(page, 'ซอร์วานา สุขุมวิท');
    await press(page, /^นพ\. ธีรพงษ์ .*อายุรกรรม/);
    await press(page, / \S+ 25\d\d$/);
    const days = '/user-api/doctors/*/datetables';
    const asked = sandbox.received(days).length;
    await press(page, 'เดือนถัดไป');
    await expect.poll(() => sandbox.received(days).length).toBe(asked + 1);
    await expect(page.getByTestId('loading')).toBeHidden();
    const free = page.getByRole('radio', { name: /^\S+ \d+ \S+ 25\d\d$/, disabled: false }).last();
    const day = (await free.getAttribute('aria-label'))!.replace(/^\S+ /, '');
    await free.click();
    await press(page, 'ยืนยัน');
    await expect(page.getByRole('button', { name: 'เดือนถัดไป' })).toBeHidden();

    await expect(page.getByRole('button', { name: day })).toBeInViewport();
    await press(page, 'เวลานัดหมาย');
    const time = await chooseTime(page);
    await expect(page.getByText(time, { exact: true })).toBeInViewport();
  });
});
