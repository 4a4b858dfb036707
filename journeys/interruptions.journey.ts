/*
 * Drives the app through a message or a doctor's call that arrives while the PIN pad covers the
 * records. Both must come in front of the pad, and a message must not open what the pad guards.
 * Each journey checks the locked state with expectLocked before the interruption it is about, then
 * looks at what stands in front and what lies beneath.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { expect, test } from './fixtures';
import { back, enterPin, inView, openTab, press, RECORDS, shows, unlock, waitForDoctor } from './steps';

const TAB = 'ข้อมูลสุขภาพ';
const PIN_PAD = 'กรุณากรอกรหัส PIN';

const expectLocked = async (page: Page) => {
  await inView(page, PIN_PAD);
  // Hidden elements count here too, so the records may not even be drawn beneath the pad.
  await expect(page.getByText(RECORDS)).toHaveCount(0);
};

const readMessage = async (page: Page, sandbox: Sandbox) => {
  const data = { click_action: 'OPEN_APPOINTMENT', click_id: '72002' };
  await sandbox.push({ notification: { title: 'นัดหมายใหม่' }, data });
  await page.getByRole('alert').filter({ hasText: 'นัดหมายใหม่' }).getByRole('button').first().click();
  await shows(page, 'YourAppointment');
};

test.describe('at the PIN pad of the records', () => {
  test.use({ scenario: 'adult' });

  test('a pressed message shows what it is about, and the records stay locked', async ({ page, sandbox }) => {
    await unlock(page);
    await openTab(page, TAB);
    await expectLocked(page);

    await readMessage(page, sandbox);
    // Unlike the records in expectLocked, the pad may stay in the page as long as it is out of
    // sight.
    await expect(page.getByText(PIN_PAD).filter({ visible: true })).toHaveCount(0);

    await back(page);
    await expectLocked(page);
    await enterPin(page);
    await inView(page, RECORDS);
  });

  test('a message that is read while the PIN is being checked costs no second one', async ({ page, sandbox }) => {
    await unlock(page);
    await openTab(page, TAB);
    await expectLocked(page);
    sandbox.refuse({ path: '/user-api/users/me/logins/pin', delay: 4000 });
    await enterPin(page);
    // Awaiting this at once would hold the journey until the PIN is answered; the 4000 ms delay
    // leaves room to read the message first.
    const answer = page.waitForResponse('**/users/me/logins/pin');
    await readMessage(page, sandbox);
    await answer;
    await back(page);
    await inView(page, RECORDS);
    await expect(page.getByText(PIN_PAD).filter({ visible: true })).toHaveCount(0);
  });
});

test.describe('a patient who waits for the doctor', () => {
  test.use({ scenario: 'telemedicine', permissions: ['camera', 'microphone'] });

  test('sees the call, whatever stood open', async ({ page, sandbox }) => {
    await waitForDoctor(page, sandbox);

    // Leads away from the waiting room, so that the call has to find the patient at a locked tab.
    await sandbox.push({ notification: { title: 'ข่าวใหม่' }, data: { click_action: 'OPEN_HOME' } });
    await page.getByRole('alert').filter({ hasText: 'ข่าวใหม่' }).getByRole('button').first().click();
    await openTab(page, TAB);
    await expectLocked(page);
    await sandbox.moveVisit('PATIENT_CALLING');
    await shows(page, 'ConfereceCall');
    await expect(page.getByText(PIN_PAD).filter({ visible: true })).toHaveCount(0);
    const meeting = page.frameLocator('iframe').last();
    await expect(meeting.getByText('Room visit-')).toBeVisible();
    // Pressed in the app but read inside the frame: the button has to reach the meeting itself.
    await press(page, 'ปิดไมโครโฟน');
    await expect(meeting.getByText('Microphone muted')).toBeVisible();
  });
});
