import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, test } from './fixtures';
import { stored } from './inside';
import {
  back,
  enterTelemedicine,
  inView,
  presence,
  press,
  pressDoctor,
  putAway,
  shows,
  typePin,
  waitForDoctor,
} from './steps';

test.use({ scenario: 'telemedicine', permissions: ['camera', 'microphone'] });

const ENDED = 'การปรึกษาแพทย์สิ้นสุดแล้ว';

/** The first request for a visit fails, which is told; the next one leads to the waiting room. */
const tryTwice = async (page: Page, sandbox: Sandbox) => {
  await pressDoctor(page);
  await inView(page, 'กรุณาทำรายการอีกครั้ง');
  await putAway(page);
  await pressDoctor(page);
  await shows(page, 'WaitingCall');
  await expect.poll(() => presence(sandbox)).toEqual(['ONLINE']);
};

test('a patient waits for the doctor, is called and is done when the doctor is', async ({ page, sandbox }) => {
  await enterTelemedicine(page);

  sandbox.refuse({ method: 'POST', path: '/patient-api/clinics/*/visits', status: 500, times: 1 });
  await tryTwice(page, sandbox);

  await press(page, 'เริ่มรับคำปรึกษา');
  await shows(page, 'QarTeleSeachClinic');
  // The platform refuses its token. That is told, signs nobody out, and the next try finds the room.
  const refused = { path: '/patient-api/*', status: 401, error_code: 'TOKEN_INVALID' };
  sandbox.refuse(refused);
  await sandbox.moveVisit('PATIENT_CALLING');
  await shows(page, 'ConfereceCall');
  await inView(page, 'เกิดข้อผิดพลาดในการดึงข้อมูล');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  sandbox.accept();
  await press(page, 'ลองอีกครั้ง');
  const meeting = page.frameLocator('iframe').last();
  await expect(meeting.getByText('Room visit-')).toBeVisible();
  await press(page, 'ปิดไมโครโฟน');
  await expect(page.getByRole('button', { name: 'ปิดไมโครโฟน', pressed: true })).toBeVisible();
  await expect(meeting.getByText('Microphone muted')).toBeVisible();

  // In the middle of the call it changes nothing.
  const asked = sandbox.received('GET /patient-api/visits/*').length;
  sandbox.refuse(refused);
  await sandbox.moveVisit('PATIENT_CALLING');
  await expect.poll(() => sandbox.received('GET /patient-api/visits/*').length).toBeGreaterThan(asked);
  await expect(meeting.getByText('Microphone muted')).toBeVisible();
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  sandbox.accept();

  // The doctor finishes while the patient reads a message: there is no meeting to come back to.
  await sandbox.push({ notification: { title: 'นัดหมายใหม่' }, data: { click_action: 'OPEN_FAMILY_MEMBER' } });
  await page.getByRole('alert').filter({ hasText: 'นัดหมายใหม่' }).getByRole('button').first().click();
  await shows(page, 'MyFamilyHome');
  await expect(meeting.getByText('Room visit-')).toHaveCount(1);
  await sandbox.moveVisit('PATIENT_FINISHED');
  await expect(meeting.getByText('Room visit-')).toHaveCount(0);
  await inView(page, ENDED);
  // What lies around the sheet closes it, too.
  await page.getByRole('button', { name: 'ปิด', exact: true }).last().click();
  await back(page);
  await shows(page, 'QarHome');
  await expect.poll(() => presence(sandbox)).toEqual(['ONLINE', 'OFFLINE', 'ONLINE', 'OFFLINE']);
  expect((await stored(page, 'rootReducer')).user.ombrixVisit).toBeTruthy();
});

const roomOf = (page: Page) => page.frameLocator('iframe').last();
const roomIn = (page: Page) => roomOf(page).getByText(/^Room visit-/);

/** A phone in the pocket: the app stands still, and its connection breaks off. */
const sleep = async (page: Page, sandbox: Sandbox, isAsleep: boolean) => {
  sandbox.broker.setReachable(!isAsleep);
  await page.evaluate(
    (state) => {
      Object.defineProperty(document, 'visibilityState', { value: state, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    },
    isAsleep ? 'hidden' : 'visible',
  );
};

test('a patient whom the nurse has put on hold meets the doctor, who called while the phone slept', async ({
  page,
  sandbox,
}) => {
  await waitForDoctor(page, sandbox);
  await sandbox.moveVisit('PATIENT_CALLING');
  await expect(roomIn(page)).toBeVisible();
  await press(page, 'ปิดกล้อง');
  await expect(roomOf(page).getByText('Camera off')).toBeVisible();

  // Who waits is neither seen nor heard.
  await sandbox.moveVisit('PATIENT_HOLDING');
  await shows(page, 'QarTeleSeachClinic');
  await expect(roomIn(page)).toHaveCount(0);

  await sleep(page, sandbox, true);
  await inView(page, /^ขาดการเชื่อมต่อ/);
  await sandbox.moveVisit('PATIENT_CALLING');
  await sleep(page, sandbox, false);
  await shows(page, 'ConfereceCall');
  await expect(roomIn(page)).toBeVisible();
  await expect(roomOf(page).getByText('Camera off')).toBeVisible();

  // Nothing but a press leads back whoever has left, wherever that led.
  await page.keyboard.press('Escape');
  await press(page, 'ใช่');
  await shows(page, 'QarTeleSeachClinic');
  const asked = sandbox.received('GET /patient-api/visits/*').length;
  await sleep(page, sandbox, true);
  await sleep(page, sandbox, false);
  await expect.poll(() => sandbox.received('GET /patient-api/visits/*').length).toBeGreaterThan(asked + 1);
  await back(page);
  await page.getByRole('button', { name: /กลับเข้าสาย$/ }).click();
  await expect(roomIn(page)).toBeVisible();

  // The doctor ends the visit, and no question about it stays behind.
  await page.keyboard.press('Escape');
  await inView(page, 'ต้องการออกจากการปรึกษาแพทย์หรือไม่');
  await sandbox.moveVisit('PATIENT_FINISHED');
  await shows(page, 'VisitEnded');
  await expect(page.getByText('ต้องการออกจากการปรึกษาแพทย์หรือไม่')).toHaveCount(0);
  await press(page, 'ปิด');
  await shows(page, 'QarHome');
  await expect.poll(() => presence(sandbox).at(-1)).toBe('OFFLINE');
});

test('on a network that comes and goes, each call leads to its own doctor', async ({ page, sandbox }) => {
  await enterTelemedicine(page);
  // The clinic opens a visit of which the phone never hears; the next press opens another one.
  sandbox.refuse({ method: 'POST', path: '/patient-api/clinics/*/visits', lost: true, times: 1 });
  await tryTwice(page, sandbox);

  // The network fails in the very moment of the call. The clinic waits for nobody who cannot come.
  sandbox.refuse({ path: '/patient-api/visits/*', cut: true });
  await sandbox.moveVisit('PATIENT_CALLING', 9001);
  await inView(page, 'เกิดข้อผิดพลาดในการดึงข้อมูล');
  await expect.poll(() => presence(sandbox)).toEqual(['ONLINE', 'OFFLINE']);
  await back(page);
  await shows(page, 'WaitingCall');
  sandbox.accept();
  await page.getByRole('button', { name: /กลับเข้าสาย$/ }).click();
  await expect(page.frameLocator('iframe').last().getByText('Room visit-9001')).toBeVisible();
  await expect.poll(() => presence(sandbox)).toEqual(['ONLINE', 'OFFLINE', 'ONLINE']);

  // In the middle of the call neither a broken connection nor a lost answer ends it.
  sandbox.refuse({ path: '/patient-api/visits/*', cut: true });
  sandbox.broker.setReachable(false);
  sandbox.broker.setReachable(true);
  await expect.poll(() => presence(sandbox).at(-1)).toBe('ONLINE');
  await sandbox.moveVisit('PATIENT_CALLING', 9001);
  await expect(roomIn(page)).toBeVisible();
  sandbox.accept();

  // The end of one visit leaves the other one open.
  await sandbox.moveVisit('PATIENT_FINISHED', 9001);
  await shows(page, 'QarTeleSeachClinic');
  await sandbox.moveVisit('PATIENT_CALLING', 9002);
  await expect(page.frameLocator('iframe').last().getByText('Room visit-9002')).toBeVisible();
  await sandbox.moveVisit('PATIENT_FINISHED', 9002);
  await shows(page, 'VisitEnded');
});

test('a visit is there again after the phone has ended the app', async ({ page, sandbox }) => {
  await waitForDoctor(page, sandbox);
  await typePin(page);
  await shows(page, 'QarTeleSeachClinic');
  await expect.poll(() => presence(sandbox).at(-1)).toBe('ONLINE');
  await sandbox.moveVisit('PATIENT_CALLING');
  await expect(roomIn(page)).toBeVisible();

  // Nobody is led before the camera by a start.
  await typePin(page);
  await page.getByRole('button', { name: /กลับเข้าสาย$/ }).click();
  await expect(roomIn(page)).toBeVisible();

  // The doctor finishes while the app is closed.
  await page.goto('about:blank');
  await sandbox.moveVisit('PATIENT_FINISHED');
  await typePin(page);
  await shows(page, 'VisitEnded');
});

test('whoever goes back while waiting keeps the place in the queue, unless another doctor is wanted', async ({
  page,
  sandbox,
}) => {
  const visits = () => sandbox.received('POST /patient-api/clinics/*/visits').length;
  await waitForDoctor(page, sandbox);
  await back(page);
  await page.getByRole('button', { name: /กลับไปห้องรอ$/ }).click();
  await shows(page, 'WaitingCall');

  await back(page);
  await pressDoctor(page);
  await shows(page, 'WaitingCall');

  await back(page);
  await pressDoctor(page, 1);
  await press(page, 'รอต่อ');
  expect(visits()).toBe(1);
  await pressDoctor(page, 1);
  await press(page, 'ส่งคำขอใหม่');
  await expect.poll(visits).toBe(2);
  await shows(page, 'WaitingCall');

  // Whoever waits no longer is out of reach for the clinic, and not asked again.
  await press(page, 'เลิกรอ');
  await press(page, 'ใช่');
  await shows(page, 'QarHome');
  await expect.poll(() => presence(sandbox).at(-1)).toBe('OFFLINE');
  await expect(page.getByText('คุณกำลังรอพบแพทย์')).toHaveCount(0);
});
