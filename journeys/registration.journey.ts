import type { Page } from '@playwright/test';
import { NEWCOMER } from '../sandbox/data/people';
import { expect, test } from './fixtures';
import {
  askForCode,
  chooseBirthYear,
  enter,
  enterCode,
  enterPin,
  openTab,
  person,
  press,
  putAway,
  RECORDS,
  shows,
  th,
  typeDigits,
} from './steps';

test.use({ scenario: 'new' });
// Nobody fills in so much elsewhere, and a busy machine is slow.
test.describe.configure({ timeout: 120_000 });

const visible = (page: Page, name: string) =>
  page.getByRole('textbox', { name, exact: true }).filter({ visible: true });

const acceptTerms = async (page: Page) => {
  await shows(page, 'ConSent');
  const accept = page.getByRole('button', { name: 'รับทราบและยินยอม' });
  await page.mouse.move(195, 420);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(accept).toBeEnabled({ timeout: 200 });
  }).toPass({ timeout: 10_000 });
  await accept.click();
};

const introduceOneself = async (page: Page, cid: string, birthYear: number) => {
  await shows(page, 'InputCidPassport');
  await visible(page, 'เลขบัตรประชาชน').fill(cid);
  await page.getByRole('radio', { name: 'ชาย', exact: true }).filter({ visible: true }).click();
  await chooseBirthYear(page, birthYear);
  await visible(page, 'ชื่อ').fill('มานะ');
  await visible(page, 'นามสกุล').fill('รักเรียน');
  await press(page, th.confirm);
};

const setPin = async (page: Page) => {
  await shows(page, 'PinCode');
  for (const digit of '654321654321') {
    await page.getByRole('button', { name: digit, exact: true }).filter({ visible: true }).tap();
  }
  await page.getByRole('button', { name: 'Don’t Allow' }).click();
  await expect(page.getByText('ตั้งค่ารหัส PIN สำเร็จ')).toBeVisible();
  await press(page, th.confirm);
};

const thisYear = new Date().getFullYear();

test('a new person links a hospital record, sets a PIN and enters', async ({ page, sandbox }) => {
  await page.goto('/');
  await askForCode(page, NEWCOMER.mobile_no);
  await enterCode(page, '123456');
  await acceptTerms(page);

  sandbox.refuse({ method: 'PUT', path: '/user-api/users/me/profile', status: 500, times: 1 });
  await introduceOneself(page, NEWCOMER.cid, thisYear - 29);
  await putAway(page);
  await expect(visible(page, 'นามสกุล')).toHaveValue('รักเรียน');
  await press(page, th.confirm);

  await shows(page, 'ChoseHospital');
  await press(page, 'ซอร์วานา สุขุมวิท');
  await press(page, th.confirm);
  await visible(page, 'เบอร์โทรศัพท์').fill('0890123450');
  await expect(page.getByRole('alert')).toContainText('ที่ให้ไว้กับโรงพยาบาล');
  await visible(page, 'เบอร์โทรศัพท์').fill(NEWCOMER.mobile_no);
  await press(page, th.confirm);
  await shows(page, 'ConfirmOTPLogin');

  // A code serves once: when the record cannot be loaded, only that is asked for again.
  sandbox.refuse({ method: 'GET', path: '/user-api/users/me', status: 500, times: 1 });
  await page.getByRole('textbox', { name: th.code }).filter({ visible: true }).fill('123456');
  await press(page, th.confirm);
  await putAway(page);
  await press(page, th.confirm);
  await shows(page, 'MarketingPolicy');
  expect(sandbox.received('POST /user-api/users/me/patients')).toHaveLength(1);

  for (const question of [0, 1]) {
    await page.getByText('ไม่ยินยอม', { exact: true }).filter({ visible: true }).nth(question).click();
  }
  await press(page, 'รับทราบและยินยอม');
  await shows(page, 'ConnectHospital');

  // The form beneath has been sent: nothing leads back to it.
  await press(page, 'เชื่อมต่อโรงพยาบาลอื่น');
  await shows(page, 'ChoseHospital');
  await expect(page.getByTestId('back').filter({ visible: true })).toHaveCount(0);
  await page.getByRole('tab', { name: 'รพ.Belmora' }).click();
  await press(page, 'เบลโมรา ภูเก็ต');
  await press(page, th.confirm);
  await shows(page, 'ConnectError');
  await page.getByText('ข้ามการเชื่อมต่อ').filter({ visible: true }).click();
  await shows(page, 'FormRegister');
  await press(page, th.confirm);
  await shows(page, 'SuccessRegister');
  await press(page, th.confirm);
  await setPin(page);
  await enter(page);
  await expect(page.getByText('มานะ').first()).toBeVisible();
  expect(sandbox.world().people.at(-1)).toMatchObject({
    pin: '654321',
    patients: [expect.any(Number)],
    consents: { marketing: { approved: [] } },
  });
});

test('a foreigner without a Thai phone number registers with a passport and enters', async ({ page, sandbox }) => {
  await page.goto('/');
  await press(page, 'เข้าสู่ระบบด้วยอีเมล');
  await visible(page, 'กรอกอีเมล').fill('mei@example.com');
  await press(page, th.confirm);
  await enterCode(page, '123456');
  await acceptTerms(page);

  await page.getByRole('radio', { name: 'เลขหนังสือเดินทาง' }).click();
  await visible(page, 'เลขหนังสือเดินทาง').fill('K1234567X');
  await visible(page, 'เบอร์โทรศัพท์').fill('+65 8123 4567');
  await page.getByRole('radio', { name: 'หญิง', exact: true }).filter({ visible: true }).click();
  await chooseBirthYear(page, thisYear - 41);
  await visible(page, 'ชื่อ').fill('Mei');
  await visible(page, 'นามสกุล').fill('Tan');
  await press(page, th.confirm);

  await shows(page, 'SearchData');
  await expect(page.getByText(/K1234567X/).last()).toBeVisible();
  await press(page, 'สมัครสมาชิก');
  await shows(page, 'FormRegister');
  await press(page, th.confirm);
  await shows(page, 'SuccessRegister');
  await press(page, th.confirm);
  await setPin(page);
  await enter(page);
  expect(sandbox.world().people.at(-1)).toMatchObject({
    pin: '654321',
    profile: { passport: 'K1234567X', mobile_no: '+6581234567', email: 'mei@example.com' },
  });
});

test('whoever leaves before the first PIN is set is asked for it at the next sign-in, not by the records', async ({
  page,
  sandbox,
}) => {
  const owner = person(sandbox, 'noPin');
  // Without a birth date the device would remember nobody.
  delete owner.profile!.birth_date;
  await page.goto('/');
  await askForCode(page, owner.profile!.mobile_no!);
  await enterCode(page, '123456');
  await shows(page, 'FormRegister');
  await chooseBirthYear(page, thisYear - 40);
  await press(page, th.confirm);
  await shows(page, 'SuccessRegister');
  await press(page, th.confirm);
  await setPin(page);
  await enter(page);

  await page.getByRole('tab', { name: 'ข้อมูลสุขภาพ' }).click();
  await enterPin(page, '654321');
  await expect(page.getByText(RECORDS)).toBeVisible();

  await openTab(page, 'โปรไฟล์');
  await press(page, 'ตั้งค่าบัญชี');
  await press(page, 'เปลี่ยน PIN');
  await typeDigits(page, '654321');
  await expect(page.getByRole('heading', { name: 'กรอกรหัส PIN ใหม่', exact: true })).toBeVisible();
});

test('a wrong digit in the citizen id is corrected, and the hospitals know the person after all', async ({ page }) => {
  await page.goto('/');
  await askForCode(page, NEWCOMER.mobile_no);
  await enterCode(page, '123456');
  await acceptTerms(page);
  await introduceOneself(
    page,
    NEWCOMER.cid.replace(/.$/, (digit) => `${(Number(digit) + 1) % 10}`),
    thisYear - 29,
  );
  await shows(page, 'SearchData');
  await press(page, 'สมัครสมาชิก');
  await shows(page, 'FormRegister');
  await visible(page, 'เลขบัตรประชาชน').fill(NEWCOMER.cid);
  await press(page, th.confirm);
  await shows(page, 'ChoseHospital');

  await press(page, 'ซอร์วานา สุขุมวิท');
  await press(page, th.confirm);
  await visible(page, 'เบอร์โทรศัพท์').fill(NEWCOMER.mobile_no);
  await press(page, th.confirm);
  await shows(page, 'ConfirmOTPLogin');
  await page.getByRole('textbox', { name: th.code }).filter({ visible: true }).fill('123456');
  await press(page, th.confirm);
  await shows(page, 'MarketingPolicy');
  for (const question of [0, 1]) {
    await page.getByText('ไม่ยินยอม', { exact: true }).filter({ visible: true }).nth(question).click();
  }
  await press(page, 'รับทราบและยินยอม');
  await press(page, 'เชื่อมต่อโรงพยาบาลอื่น');
  await shows(page, 'ChoseHospital');

  // The form has been sent: nobody fills it in twice.
  await page.getByText('ข้ามการเชื่อมต่อ').filter({ visible: true }).click();
  await shows(page, 'SuccessRegister');
});

test('a person aged 19 whom no hospital knows completes the profile, sets a PIN and enters', async ({
  page,
  sandbox,
}) => {
  await page.goto('/');
  await askForCode(page, '0890000019');
  await enterCode(page, '123456');
  await acceptTerms(page);
  await introduceOneself(page, '1100500999019', thisYear - 19);

  await shows(page, 'SearchData');
  await press(page, 'สมัครสมาชิก');
  await shows(page, 'FormRegister');
  await visible(page, 'อีเมล').fill('mana@example.com');
  await press(page, th.confirm);
  await shows(page, 'SuccessRegister');
  await press(page, th.confirm);
  await setPin(page);
  await enter(page);
  expect(sandbox.world().people.at(-1)).toMatchObject({
    pin: '654321',
    profile: { cid: '1100500999019', birth_date: `${thisYear - 19}-01-01`, email: 'mana@example.com' },
  });
});
