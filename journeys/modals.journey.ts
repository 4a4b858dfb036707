import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { reportPassword } from '../sandbox/documents';
import { expect, test } from './fixtures';
import { dispatch, openScreen, splashIsOver } from './inside';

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

/**
 * No finished screen opens these yet. Until one does, they are reached through what the app's own modules export,
 * noted while each of them first runs.
 */
const noteModules = (): void => {
  const noted: Record<string, unknown>[] = [];
  let define: (...given: unknown[]) => void;
  const noting =
    (run: (...given: any[]) => void) =>
    (...given: any[]) => {
      run(...given);
      noted.push(given[4]);
    };
  Object.defineProperty(globalThis, '__d', {
    get: () => define,
    set: (real: typeof define) => {
      define = (run, ...rest) => real(noting(run as never), ...rest);
    },
  });
  const exported = (name: string, member: string) =>
    noted.map(({ exports }: any) => exports?.[name]).find((value) => value?.[member]);
  Object.assign(globalThis, { exported });
};

declare const exported: (name: string, member: string) => any;

test.describe('on any screen', () => {
  test.use({ scenario: 'adult' });

  const start = async (page: Page, sandbox: Sandbox) => {
    await page.addInitScript('globalThis.__name ??= (value) => value');
    await page.addInitScript(noteModules);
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

  const openReport = async (page: Page, name: string) => {
    await page.evaluate((file) => {
      const modal = exported('Modal', 'FilePdf');
      const { FilePdf } = modal;
      // The catalogue screen draws this one.
      modal.Default = () =>
        FilePdf({
          isModalPdf: true,
          setIsModalPdf: () => Object.assign(document, { title: 'closed' }),
          name: '../รายงาน/2567',
          fileUri: `${window.location.origin}/files/report/${file}.pdf`,
        });
    }, name);
    await openScreen(page, 'UI');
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
    await expect(page).toHaveTitle('closed');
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
    await press(page, 'กรุณาทำรายการอีกครั้ง');
    await expect(firstPage(page)).toBeInViewport();
  });

  test('a day of the next month and its time are chosen', async ({ page, sandbox }) => {
    await start(page, sandbox);
    await openScreen(page, 'PDPA');
    const days = '/user-api/doctors/3001/datetables';
    sandbox.refuse({ path: days, body: { success: true, data: { date_list: [] } } });
    await dispatch(page, { type: 'appointment/setSteps', payload: { item_7: { id: 3001 } } });
    await page.evaluate(() => {
      const bus = exported('Event', 'emit');
      const answers: unknown[] = [];
      Object.assign(globalThis, { answers });
      bus.on('SET_DATE_APPOINTMENT', (day: string) => {
        answers.push(day);
        const slot = { id: 1, time_from: '09:00', time_to: '09:30', is_available: true };
        bus.emit('OPEN_APPOINTMENT_TIME', {
          initialValue: {
            selectDay: day,
            timeZone: [{ id: 1, value: 'morning', active: true }],
            timeList: [{ time_of_day: 'morning', time_slots: [slot] }],
          },
        });
      });
      bus.on('SET_TIME_APPOINTMENT', ({ time_from }: { time_from: string }) => answers.push(time_from));
      bus.emit('OPEN_APPOINTMENT_CALENDAR', { initialValue: { dateTable: [] } });
    });

    await press(page, 'เดือนถัดไป');
    await expect(page.getByRole('button', { name: /(^| )1 /, exact: true })).toHaveAttribute('aria-selected', 'true');
    expect(sandbox.received(days)).toHaveLength(1);
    await press(page, /(^| )15 /);
    await press(page, 'ยืนยัน');
    await expect(page.getByRole('button', { name: 'เดือนถัดไป' })).toBeHidden();
    await page.getByRole('radio', { name: '09:00' }).click();
    await press(page, 'ยืนยัน');
    await expect(page.getByRole('radio', { name: '09:00' })).toBeHidden();
    const answers = await page.evaluate(() => (globalThis as any).answers);
    expect(answers).toEqual([expect.stringMatching(/^\d{4}-\d\d-15$/), '09:00']);
  });
});
