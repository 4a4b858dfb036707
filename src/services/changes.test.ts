import { settings } from '@/utils/settings';
import { appointmentService } from './appointmentService';
import { consentService } from './consentService';
import { createKeychainStorage } from './createKeychainStorage';
import { doctorsService } from './doctorsService';
import { familyService } from './familyService';
import { ImageResultsService } from './ImageResultsService';
import { packageService } from './packageService';
import { patientService } from './patientService';
import { paymentService } from './paymentService';
import { forgetSession } from './session';
import { type BackEnd, startBackEnd } from './testing/backEnd';
import type { ApiResult } from './types/core';
import { userService } from './userService';
import { VaccinesService } from './VaccinesService';

jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'));

let backEnd: BackEnd;
beforeAll(async () => {
  backEnd = await startBackEnd();
  settings.api_url = backEnd.address;
});
afterAll(() => backEnd.stop());
beforeEach(async () => {
  backEnd.reset();
  await forgetSession();
  await createKeychainStorage().setItem('vt_token', 'session');
});

const code = { ref_no: 'r', password: '123456' };
const phone = (provider_id: string) => [{ provider: 'mobile_no', provider_id }];
const consent = (is_approved: boolean) => ({
  document: { consented_at: '2024-01-01' },
  codes: [
    { code: 'A', is_approved },
    { code: 'B', is_approved: true },
  ],
});
const REASON = { cancel_reason_key: 'K', cancel_reason_remark: '' };

/** What is asked for, what the server knows once it is done and as long as it is not, and which of two lists tells. */
test.each<[string, () => Promise<ApiResult>, unknown, unknown, where?: string]>([
  [
    'a new name',
    () => userService.UPDATE_USER_PROFILE({ firstname: 'Mali', email: '' }),
    { uuid: 'u', profile: { firstname: 'Mali', lastname: 'Dee', email: null } },
    { uuid: 'u', profile: { firstname: 'Malee' } },
  ],
  [
    'a linked phone number',
    () => userService.PUT_MY_LOGINS('mobile_no', code, '0812345678'),
    phone('+66812345678'),
    phone('0899999999'),
  ],
  ['a login taken away', () => userService.DELETE_MY_LOGINS('mobile_no'), [{ provider: 'email' }], phone('0812345678')],
  [
    'a changed address',
    () => userService.UPDATE_MY_ADDRESS(4, { firstname: 'Mali', postcode_id: 7 }),
    [{ id: 4, firstname: 'Mali', postcode: { id: 7 } }],
    [{ id: 5, firstname: 'Mali', postcode: { id: 7 } }],
  ],
  ['a deleted address', () => userService.DELETE_MY_ADDRESS(4), [{ id: 5 }], [{ id: 4 }]],
  [
    'another default hospital',
    () => patientService.UPDATE_MY_PATIENT(2, { is_default: true }),
    { uuid: 'u', patients: [{ id: 1 }, { id: 2, is_default: true }] },
    { uuid: 'u', patients: [{ id: 1, is_default: true }, { id: 2 }] },
  ],
  ['a caregiver removed', () => familyService.DELETE_MY_GIVER_BY_ID(5), [{ id: 6 }], [{ id: 5 }], '/givers'],
  ['a family member removed', () => familyService.DELETE_MY_MEMBER_BY_ID(5), [], [{ id: 5 }]],
  [
    'a consent taken back',
    () => consentService.PUT_CONSENTS('family', { giver_id: 6, codes: [{ code: 'A', is_approved: false }] }),
    consent(false),
    consent(true),
    'giver_id=6',
  ],
  [
    'a cancelled appointment',
    () => appointmentService.CANCEL_APPOINTMENT(1, 70, { ...REASON, member_id: 9 }),
    [{ appointment_id: 70, status: { key: 'CANCELLED' } }],
    [{ appointment_id: 71, status: { key: 'APPROVED' } }],
    'member_id=9',
  ],
  [
    'a confirmed appointment',
    () => appointmentService.CONFIRM_APPOINTMENT(1, 70, { member_id: 9 }),
    [{ appointment_id: 70, status: { key: 'CONFIRMED' } }],
    [{ appointment_id: 70, status: { key: 'APPROVED' } }],
  ],
  [
    'a cancelled order',
    () => packageService.DELETE_CANCEL_ORDER_PACKAGE_BY_ID(1, 8),
    { id: 8, status: { key: 'payment_cancelled' } },
    { id: 8, status: { key: 'paid' } },
  ],
  [
    'a favourite doctor',
    () => doctorsService.UPDATE_MY_DOCTOR_BY_ID(3, { like_at: '2024-01-01' }),
    { id: 3, me: { like_at: '2024-01-01T00:00:00Z' } },
    { id: 3, me: null },
  ],
  ['a vaccination deleted', () => VaccinesService.DELETE_VACCINE(1, 6), [{ history_id: 7 }, {}], [{ history_id: 6 }]],
  [
    'copies of pictures',
    () => ImageResultsService.POST_REQUEST_CD(1, { type: 'cd', address_id: 4 }),
    { type: 'cd', created_at: '2024-01-01' },
    { type: 'cd', created_at: '2023-01-01', success_at: '2023-01-09' },
  ],
  [
    'a receipt',
    () => paymentService.REQUEST_RECEIPT_BY_INVOICE_ID(2, { type: 'self' }),
    { allocate_at: '2024-01-01' },
    { allocate_at: '2023-01-01', pickup_at: '2023-01-02' },
  ],
  [
    'medicine received',
    () => paymentService.UPDATE_INVOICE_BY_ID(2, { is_receive_medicine: true }),
    { doctor_queues: [{ invoice_id: 3 }] },
    { doctor_queues: [{ invoice_id: 2 }] },
  ],
])('a lost answer about %s is found out', async (_, change, done, undone, where = '') => {
  const ask = async (data: unknown) => {
    backEnd.answerWith(({ method }) =>
      method === 'GET' ? { body: { success: true, data } } : { status: 502, body: {} },
    );
    return change();
  };
  expect(await ask(undone)).toMatchObject({ success: false, status: 502 });
  expect(await ask(done)).toMatchObject({ success: true });
  expect(backEnd.received.at(-1)?.url).toContain(where);
  // The second try has only looked.
  expect(backEnd.received.filter(({ method }) => method !== 'GET')).toHaveLength(1);
});
