import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { back, press, shows, unlock } from './steps';

test.use({ scenario: 'adult' });

const answerAll = async (page: Page, answer: string, questions: number) => {
  for (let question = 1; question <= questions; question += 1) {
    await expect(page.getByText(new RegExp(`^${question}\\. `)).filter({ visible: true })).toBeVisible();
    await page.getByRole('radio', { name: answer }).filter({ visible: true }).tap();
    await press(page, 'ถัดไป');
  }
};

test('a patient checks her stress, and books the clinic that the result recommends', async ({ page, sandbox }) => {
  await unlock(page);
  await press(page, 'เพิ่มเติม');
  await page.getByRole('button', { name: /^แบบประเมินสุขภาพ/ }).tap();
  await shows(page, 'HealthAssessment');

  await page.getByRole('textbox', { name: 'ค้นหาแบบประเมิน' }).fill('เครียด');
  await expect(page.getByRole('button', { name: 'ทำแบบประเมิน', exact: true })).toHaveCount(1);
  await press(page, 'ทำแบบประเมิน');
  await press(page, 'เริ่มทำแบบประเมิน');
  await answerAll(page, 'เป็นประจำ', 5);
  await shows(page, 'ResultsHealthAssessment');
  await expect(page.getByText('ท่านมีความเครียดสูง')).toBeVisible();
  expect(sandbox.received('POST /user-api/users/me/assessments')).toHaveLength(1);

  await page
    .getByRole('button', { name: /^นัดหมายแพทย์/ })
    .filter({ visible: true })
    .tap();
  await shows(page, 'SearchClinicAppointment');
});

test('a booking that asks questions first leads back to the clinics, or on to the doctors', async ({ page }) => {
  await unlock(page);
  await page.getByRole('tab', { name: 'นัดหมาย' }).tap();
  await page.getByRole('button', { name: 'ตนเอง' }).tap();
  await page.getByRole('button', { name: 'ซอร์วานา สุขุมวิท' }).filter({ visible: true }).tap();
  await shows(page, 'AppointmentStep5');

  await press(page, 'คลินิกหัวใจและหลอดเลือด');
  await press(page, 'เริ่มทำแบบประเมิน');
  await answerAll(page, 'ไม่ใช่', 2);
  await shows(page, 'ResultsHealthAssessment');
  await press(page, 'ถัดไป');
  await shows(page, 'AppointmentStep7');
  await expect(page.getByText('คลินิกหัวใจและหลอดเลือด').filter({ visible: true }).first()).toBeVisible();

  await back(page);
  await shows(page, 'ResultsHealthAssessment');
  await press(page, 'เลือกคลินิกอีกครั้ง');
  await shows(page, 'AppointmentStep5');
});
