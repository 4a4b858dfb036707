/*
 * Follows consent within a family: what a mother sees of her son's records while he shares them,
 * and what a caregiver may see of hers. When the son stops sharing, stopSharing changes the answer
 * about him and makes the app ask again. The open records must then close by themselves, except
 * that a doctor's call in front goes on undisturbed and they are gone once it ends.
 */
import type { Page } from '@playwright/test';
import type { Sandbox } from '../sandbox';
import { authorise } from '../sandbox/signin/authorisations';
import { expect, test } from './fixtures';
import { openScreen } from './inside';
import { enterPin, inView, openProfile, person, press, shows } from './steps';

test.use({ scenario: 'parent', permissions: ['camera', 'microphone'] });

const SON = '/user-api/users/me/members/501';

/** He shares nothing any more, and the app comes back to the front. */
const stopSharing = async (page: Page, sandbox: Sandbox) => {
  const consent = { codes: [{ code: 'C41', is_approved: false }] };
  // With status 200 this is no failure but a replaced answer: the son's record now says that C41
  // is not approved.
  sandbox.refuse({ path: SON, status: 200, body: { success: true, data: { id: 501, consent } } });
  // The page was never really hidden; the bare event is enough to make the app ask for the son
  // again.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
};

const openFamily = async (page: Page) => {
  await openProfile(page);
  await press(page, 'ครอบครัวของฉัน');
  await shows(page, 'MyFamilyHome');
};

test("a mother opens her son's lab results, and nothing that he no longer shares", async ({ page, sandbox }) => {
  await openFamily(page);
  await page.getByRole('button', { name: /ภูผา/ }).click();
  await shows(page, 'InformationFamily');
  await inView(page, /^CU\d\d-/);
  await page.getByRole('button', { name: /^Lab Results/ }).click();
  await shows(page, 'LabResults');
  // Sharing may stop only after the labs were asked for, or the journey would not test records
  // already opened.
  await expect.poll(() => sandbox.received('/user-api/patients/9032/labs').length).toBeGreaterThan(0);

  await stopSharing(page, sandbox);
  await shows(page, 'InformationFamily');
  await inView(page, 'My Family Health');
  await expect(page.getByRole('button', { name: /^Lab Results/ }).filter({ visible: true })).toHaveCount(0);
});

test("a doctor's call goes on when the son stops sharing, and his records are gone after it", async ({
  page,
  sandbox,
}) => {
  await openFamily(page);
  // The tile and the sign-in for it belong to the telemedicine brand's build.
  const code = authorise(sandbox.world(), person(sandbox, 'parent'));
  // Answers the request for an authorisation with a code made in the sandbox, so it has to be in
  // place before QarHome opens.
  await page.route(/oauth.authorize/, (route) => route.fulfill({ json: { success: true, data: { code } } }));
  await openScreen(page, 'QarHome');
  await page
    .getByRole('button', { name: /พญ\.|นพ\./ })
    .first()
    .click();
  await shows(page, 'WaitingCall');
  await expect.poll(() => sandbox.broker.messages().length).toBeGreaterThan(0);
  // Resets the navigation, which takes the waiting screen away while the visit itself goes on.
  await openScreen(page, 'MyFamilyHome');
  await page.getByRole('button', { name: /ภูผา/ }).click();
  await page.getByRole('button', { name: /^Lab Results/ }).click();
  await shows(page, 'LabResults');

  await sandbox.moveVisit('PATIENT_CALLING');
  const meeting = page.frameLocator('iframe').last();
  await expect(meeting.getByText('Room visit-')).toBeVisible();
  // The son was asked for earlier too, so a count above this one is what shows a new request.
  // Without it the call could be checked before the app had asked again.
  const asked = sandbox.received(SON).length;
  await stopSharing(page, sandbox);
  await expect.poll(() => sandbox.received(SON).length).toBeGreaterThan(asked);
  await expect(meeting.getByText('Room visit-')).toBeVisible();
  await shows(page, 'ConfereceCall');

  await sandbox.moveVisit('PATIENT_FINISHED');
  await shows(page, 'VisitEnded');
  await press(page, 'ปิด');
  // Lab results stood open before the call, but closing the visit must lead to the son's overview,
  // for they are no longer shared.
  await shows(page, 'InformationFamily');
  await inView(page, 'My Family Health');
});

test('a caregiver may see the health records, and then no longer', async ({ page }) => {
  await openFamily(page);
  await page.getByRole('tab', { name: 'ผู้ดูแลของคุณ' }).click();
  await page.getByRole('button', { name: /พิมพ์พิศาพรรณรายณ์/ }).click();
  await press(page, 'ให้ความยินยอม');
  await press(page, 'รับทราบและยินยอม');
  await enterPin(page);
  await shows(page, 'InformationPermissionConsent');

  await press(page, 'ความยินยอมเปิดเผยข้อมูลสุขภาพแก่ครอบครัว');
  await page.getByRole('radio', { name: 'ไม่ยินยอม' }).click();
  await press(page, 'ยืนยัน');
  await shows(page, 'InformationPermissionConsent');
  // The same screen follows both answers, so the offer to give consent is what tells that it was
  // withdrawn.
  await inView(page, 'ให้ความยินยอม');
});
