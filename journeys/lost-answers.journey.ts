/*
 * Checks what the app tells a person when a request is carried out but its answer is lost, or when
 * a record changes behind an open screen. The sandbox is set up first, the page is then worked as
 * usual, and the wording on screen has to fit what happened in the sandbox. A refusal must be in
 * place before the press that sends its request.
 */
import type { Page } from '@playwright/test';
import { appointmentsIn } from '../sandbox/health/appointments';
import { OPEN_INVITATION } from '../sandbox/health/family';
import { expect, test } from './fixtures';
import {
  askForCode,
  deleteAccount,
  enter,
  enterCode,
  inView,
  openProfile,
  person,
  press,
  putAway,
  sees,
  shows,
  unlock,
} from './steps';

/** Nobody is told that something has failed which has happened, nor the other way round. */
test.use({ scenario: 'adult' });

test.describe('at the sign-in', () => {
  test.use({ scenario: 'signed-out' });

  test('a code whose answer was lost is not called wrong, and a new one lets the person in', async ({
    page,
    sandbox,
  }) => {
    await page.goto('/');
    await askForCode(page, '0812345678');
    // Lost once: the first entry uses the code up and shows a general error, while the second
    // entry of the same code gets a real answer, that it may have been used.
    sandbox.refuse({ path: '/user-api/login', lost: true, times: 1 });
    await enterCode(page, '123456');
    await inView(page, 'เกิดข้อผิดพลาดบางอย่าง');
    await putAway(page);
    await enterCode(page, '123456');
    await inView(page, 'รหัสนี้อาจถูกใช้ไปแล้ว กรุณาขอรหัสใหม่');
    await putAway(page);
    await page.getByText('ส่งอีกครั้ง').click();
    // The new code has the same digits, so the resend link must go out of use before they are
    // typed again.
    await expect(page.getByText('ส่งอีกครั้ง')).not.toHaveRole('link');
    await enterCode(page, '123456');
    await enter(page);
  });
});

test('an account that is deleted is told so, though the answer was lost', async ({ page, sandbox }) => {
  await openProfile(page);
  await press(page, 'HN ของฉัน');
  sandbox.refuse({ method: 'DELETE', path: '/user-api/users/me', lost: true });
  await deleteAccount(page);
  await shows(page, 'Login');
  // The account is gone in the sandbox as well, so the sign-in screen tells the truth.
  expect(person(sandbox, 'adult')).toBeUndefined();
});

const join = async (page: Page) => {
  await press(page, 'เพิ่มสมาชิก');
  await press(page, 'ถัดไป');
  await page.getByRole('textbox', { name: 'กรอกรหัสเชิญ 8 หลัก' }).fill(OPEN_INVITATION);
  await press(page, 'ยืนยัน');
  await page.getByRole('radio', { name: 'คู่สมรส' }).click();
  await press(page, 'ยืนยัน');
};

test('while nobody can look, the app says that it does not know; then it finds the family member', async ({
  page,
  sandbox,
}) => {
  await openProfile(page);
  await press(page, 'ครอบครัวของฉัน');
  await inView(page, 'ไม่พบข้อมูล');
  sandbox.refuse({ method: 'POST', path: '/user-api/users/me/members', delay: 4000, lost: true });
  await join(page);
  // The request must have arrived before the network is cut below, within the 4000 ms that its
  // answer is held back.
  await expect.poll(() => sandbox.received('POST /user-api/users/me/members').length).toBe(1);
  // The network goes while the answer is on its way.
  sandbox.refuse({ method: 'GET', path: '/user-api/users/me/members', cut: true });
  await inView(page, 'ยังไม่แน่ชัดว่าเชื่อมต่อกับสมาชิกครอบครัวสำเร็จหรือไม่');
  await putAway(page);
  sandbox.accept();
  await press(page, 'ยืนยัน');
  await inView(page, 'เชื่อมต่อข้อมูลสำเร็จ');
  // Confirming again looks the member up instead of sending the invitation twice, so the count
  // stays at one.
  expect(sandbox.received('POST /user-api/users/me/members')).toHaveLength(1);
});

test('an appointment that stands under a new number is not said to be cancelled', async ({ page, sandbox }) => {
  await unlock(page);
  await press(page, 'ประวัติ นัดหมาย');
  await page.getByRole('button', { name: '08:00' }).filter({ visible: true }).click();
  await shows(page, 'YourAppointment');
  await page
    .getByText(/^ยกเลิกนัดหมาย$/)
    .filter({ visible: true })
    .last()
    .click();
  await page.getByRole('radio', { name: 'อาการดีขึ้นแล้ว' }).click();
  // Renumbered after the screen has opened: the app still knows the appointment as 72004 while the
  // sandbox holds it as 79999.
  const moved = appointmentsIn(sandbox.world()).find(({ appointment_id }) => appointment_id === 72004)!;
  moved.appointment_id = 79999;
  await page.getByRole('button', { name: 'ยกเลิกนัดหมาย', exact: true }).click();
  await sees(page, 'ยกเลิกนัดหมายไม่สำเร็จ');
});
