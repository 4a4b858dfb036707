import { settings } from '@/utils/settings';
import * as services from '.';
import { allergyServices } from './allergyServices';
import { createKeychainStorage } from './createKeychainStorage';
import { ImageResultsService } from './ImageResultsService';
import { notificationService } from './notificationService';
import { ombrixService } from './ombrixService';
import { packageService } from './packageService';
import { qarService } from './qarService';
import { type BackEnd, startBackEnd } from './testing/backEnd';

jest.mock('axios', () => jest.requireActual('axios/dist/node/axios.cjs'));
jest.mock('@/platform/analytics', () => ({ analytics: { setUserId: jest.fn(), setUserProperty: jest.fn() } }));
jest.mock('@/platform/crashReports', () => ({ crashReports: { setUserId: jest.fn(), setAttribute: jest.fn() } }));

let mockAddress = '';
jest.mock('@/constants/environment', () => ({ ombrixUrl: () => `${mockAddress}/tele` }));

const objects: Record<string, object> = {
  ...services,
  allergyServices,
  ImageResultsService,
  notificationService,
  packageService,
  qarService,
};

const BEARER: Record<string, string> = { health: 'session', signin: 'sign-in', tele: 'platform' };

const DEVICE = { fcm_token: 'push', device_code: 'device' };
const NAME = { firstname: 'Malee' };
const PAGE = { per_page: 10, offset: 0 };
const MEMBER = { member_id: 9 };

/** Service, then operation, arguments, and the request that must go out with its JSON body. */
type Row = [operation: string, args: unknown[], request: string, body?: unknown];

const CATALOGUE: Record<string, Row[]> = {
  LoginService: [
    [
      'POST_OTP',
      [{ provider: 'email', email: 'a@b.co' }],
      'POST health/user-api/otps',
      { provider: 'email', email: 'a@b.co' },
    ],
    [
      'POST_LOGIN',
      [{ provider: 'qar', code: 'c' }],
      'POST health/user-api/login',
      { provider: 'qar', code: 'c', ...DEVICE },
    ],
    ['POST_LOGOUT', [], 'POST health/user-api/logout', DEVICE],
    ['POST_LOGOUT_OTHER_TOKEN', [], 'POST health/user-api/logoutOtherToken', DEVICE],
    ['PUT_LOGIN_PIN', [{ new_password: '1' }], 'PUT health/user-api/users/me/logins/pin', { new_password: '1' }],
    ['POST_VERIFY_LOGIN', [{ password: '1' }], 'POST health/user-api/users/me/logins/pin', { password: '1' }],
    ['POST_VERIFY_RSA_LOGIN', [{ nounce: 'n' }], 'POST health/user-api/users/me/logins/rsa', { nounce: 'n' }],
    ['PUT_LOGIN_RSA', [{ public_key: null }], 'PUT health/user-api/users/me/logins/rsa', { public_key: null }],
    ['GET_MERGE', [{ ignored: 1 }], 'GET health/user-api/users/me/merge_logins'],
    ['POST_MERGE', [[{ provider: 'email' }]], 'POST health/user-api/users/me/merge_logins', [{ provider: 'email' }]],
  ],
  userService: [
    ['GET_USER', [], 'GET health/user-api/users/me'],
    ['GET_USER_UUID', ['u-1'], 'GET health/user-api/users/u-1'],
    ['CREATE_USER_PROFILE', [NAME], 'PUT health/user-api/users/me/profile', NAME],
    ['UPDATE_USER_PROFILE', [NAME], 'PATCH health/user-api/users/me/profile', NAME],
    [
      'DELETE_USER',
      [{ reason: 'ย้าย & away' }],
      `DELETE health/user-api/users/me?reason=${encodeURIComponent('ย้าย & away')}`,
    ],
    ['GET_NAVIGATIONS', [{ force: true }], 'GET health/user-api/users/me/navigations?force=true'],
    ['GET_MY_LOGINS', [], 'GET health/user-api/users/me/logins'],
    [
      'PUT_MY_LOGINS',
      ['apple', { access_token: 'a' }],
      'PUT health/user-api/users/me/logins/apple',
      { access_token: 'a' },
    ],
    ['DELETE_MY_LOGINS', ['email'], 'DELETE health/user-api/users/me/logins/email'],
    ['GET_MY_ADDRESS', [], 'GET health/user-api/users/me/addresses'],
    ['POST_MY_ADDRESS', [NAME], 'POST health/user-api/users/me/addresses', NAME],
    ['UPDATE_MY_ADDRESS', [4, NAME], 'PATCH health/user-api/users/me/addresses/4', NAME],
    ['DELETE_MY_ADDRESS', [4], 'DELETE health/user-api/users/me/addresses/4'],
    ['GET_PROVINCES', [], 'GET health/user-api/provinces'],
    ['GET_AMPHOES', [1, PAGE], 'GET health/user-api/provinces/1/amphoes?per_page=10&offset=0'],
    ['GET_TAMBONS', [2, PAGE], 'GET health/user-api/amphoes/2/tambons?per_page=10&offset=0'],
    ['GET_POSTCODES', [3, PAGE], 'GET health/user-api/tambons/3/postcodes?per_page=10&offset=0'],
    ['GET_OMBRIX_LOGIN_URL', [7, { lang: 'th' }], 'GET health/user-api/patients/7/ombrix?lang=th'],
  ],
  accountService: [
    ['GET_ACCOUNT_WITH_PATIENT', [{ force: false }], 'GET health/user-api/users/me/accounts?force=false'],
    ['GET_CLINICS_LIST_BY_ACCOUNT_KEY', ['sv1', PAGE], 'GET health/user-api/accounts/sv1/clinics?per_page=10&offset=0'],
    ['GET_ALL_CONFIG', [], 'GET health/user-api/config'],
  ],
  patientService: [
    ['ADD_MY_PATIENT', [{ ref_no: 'r' }], 'POST health/user-api/users/me/patients', { ref_no: 'r' }],
    ['MEMBER_CARD', [{ force: true }], 'GET health/user-api/users/me/membercard?force=true'],
    ['UPDATE_MY_PATIENT', [7, { is_default: true }], 'PATCH health/user-api/users/me/patients/7', { is_default: true }],
  ],
  MedicineService: [
    [
      'GET_MEDICINE_VISITS_LIST_BY_PATIENT_ID',
      [7, MEMBER],
      'GET health/user-api/patients/7/medicine_visits?member_id=9',
    ],
  ],
  LabResultsService: [
    ['GET_LAB_RESULTS_LIST_BY_ID', [7, {}], 'GET health/user-api/patients/7/labs'],
    ['GET_LAB_RESULTS_LIST_DETAILS', [7, 'k/1', MEMBER], 'GET health/user-api/patients/7/labs/k%2F1?member_id=9'],
    ['GET_LAB_COMPARE_BY_ID', [7, { force: true }], 'GET health/user-api/patients/7/labs_compared?force=true'],
  ],
  MyHealthService: [
    ['PATIENTS_ME_CHECK_UPS', [{ limit: 5 }], 'GET health/user-api/users/me/checkups?limit=5'],
    ['MEMBER_PATIENTS_CHECK_UPS', [7, { limit: 5 }], 'GET health/user-api/patients/7/checkups?limit=5'],
    ['CHECKUPS', [], 'GET health/user-api/users/me/checkups'],
    ['CHECK_UP_REPORT_DOCTOR_VITAL_SIGNS', [7, 'c1'], 'GET health/user-api/patients/7/checkups/c1'],
    ['CHECK_UP_REPORT_LABS', [7, 'c1', MEMBER], 'GET health/user-api/patients/7/checkups/c1/labs?member_id=9'],
    ['CHECK_UP_REPORT_XRAY', [7, 'c1', MEMBER], 'GET health/user-api/patients/7/checkups/c1/xrays?member_id=9'],
    ['CHECK_UP_REPORT_CHECK_LIST', [7], 'GET health/user-api/patients/7/checklist'],
    ['CHECK_UP_REPORT', [], 'GET health/user-api/users/me/checkup_reports'],
    ['GET_XRAY_BY_PATIENT_ID', [7, MEMBER], 'GET health/user-api/patients/7/xrays?member_id=9'],
    ['GET_IMAGE_BY_ACCESSION_NO', [7, 'a1', MEMBER], 'GET health/user-api/patients/7/xrays/a1/images?member_id=9'],
  ],
  VaccinesService: [
    ['GET_VACCINES_HISTORY', [7, MEMBER], 'GET health/user-api/patients/7/used_vaccines?member_id=9'],
    ['GET_VACCINES_SUGGESTION', [7, { esrd: false }], 'GET health/user-api/patients/7/suggestion_vaccines?esrd=false'],
    ['GET_VACCINE_GROUP_LIST', [7, { keyword: 'flu' }], 'GET health/user-api/patients/7/vaccine_groups?keyword=flu'],
    [
      'CREATE_HISTORY_VACCINE',
      [7, { note: 'a', dose_no: 2 }],
      'POST health/user-api/patients/7/history_vaccines?note=a&dose_no=2',
    ],
    ['UPDATE_HISTORY_VACCINE', [7, 5, {}], 'PATCH health/user-api/patients/7/history_vaccines/5'],
    ['GET_BUY_VACCINE', [7, { force: true }], 'GET health/user-api/patients/7/bought_vaccines?force=true'],
    ['DELETE_VACCINE', [7, 5], 'DELETE health/user-api/patients/7/history_vaccines/5'],
    [
      'GET_VACCINE_BY_STOCK_CODE',
      [7, { force: true }],
      'GET health/user-api/patients/7/ped_vaccines_detail?force=true',
    ],
  ],
  consentService: [
    ['GET_CONSENTS', ['family', { giver_id: 3 }], 'GET health/user-api/users/me/consents/family?giver_id=3'],
    ['PUT_CONSENTS', ['term', { codes: [] }], 'PUT health/user-api/users/me/consents/term', { codes: [] }],
    ['GET_MEMBER_CONSENTS', [7, 'health', MEMBER], 'GET health/user-api/patients/7/consents/health?member_id=9'],
  ],
  appointmentService: [
    ['GET_MY_APPOINTMENTS', [{ force: false }], 'GET health/user-api/users/me/appointments?force=false'],
    [
      'GET_MY_APPOINTMENTS_DETAIL_BY_ID',
      [8, { force: true }],
      'GET health/user-api/users/me/appointments/8?force=true',
    ],
    ['GET_PATIENT_APPOINTMENTS', [7, MEMBER], 'GET health/user-api/patients/7/appointments?member_id=9'],
    [
      'GET_FAMILY_APPOINTMENTS_DETAIL_BY_ID',
      [7, 8, MEMBER],
      'GET health/user-api/patients/7/appointments/8?member_id=9',
    ],
    ['GET_MEDRIGHT_BY_PATIENT_ID', [0], 'GET health/user-api/patients/0/med_rights'],
    ['CREATE_APPOINTMENT', [7, { clinic_id: 1 }], 'POST health/user-api/patients/7/appointments', { clinic_id: 1 }],
    ['CONFIRM_APPOINTMENT', [7, 8], 'PATCH health/user-api/patients/7/appointments/8', {}],
    ['CANCEL_APPOINTMENT', [7, 8, MEMBER], 'DELETE health/user-api/patients/7/appointments/8', MEMBER],
    ['CHANGE_APPOINTMENT', [7, 8, { date: 'd' }], 'PUT health/user-api/patients/7/appointments/8', { date: 'd' }],
    ['GET_CANCEL_REASONS', [], 'GET health/user-api/cancel_reasons'],
  ],
  clinicService: [
    ['GET_CLINIC_BY_ID', [1], 'GET health/user-api/clinics/1'],
    ['GET_CLINICS_LIST_BY_ACCOUNT_KEY', ['sv1'], 'GET health/user-api/accounts/sv1/clinics'],
    ['GET_DOCTORS_LIST_BY_CLINIC_ID', [1, PAGE], 'GET health/user-api/clinics/1/doctors?per_page=10&offset=0'],
    ['GET_SYMPTOM_GROUP_LIST', [PAGE], 'GET health/user-api/symptom_groups?per_page=10&offset=0'],
    ['GET_CLINICS_LIST_BY_SYMPTOM_ID', [2, PAGE], 'GET health/user-api/symptoms/2/clinics?per_page=10&offset=0'],
  ],
  doctorsService: [
    ['GET_DOCTOR_BY_ID', [6], 'GET health/user-api/doctors/6'],
    ['UPDATE_MY_DOCTOR_BY_ID', [6, { like_at: null }], 'PATCH health/user-api/doctors/6/users/me', { like_at: null }],
    [
      'GET_DOCTOR_DATETABLE_BY_DOCTOR_ID',
      [6, { begin_date: '2024-06-01' }],
      'GET health/user-api/doctors/6/datetables?begin_date=2024-06-01',
    ],
    ['GET_DOCTOR_NOT_SPECIFIED_DATETABLE_BY_CLINIC_ID', [1], 'GET health/user-api/clinics/1/doctor/datetables'],
    ['GET_DOCTOR_TIMETABLE_BY_DOCTOR_ID', [6, '2024-06-01'], 'GET health/user-api/doctors/6/timetables/2024-06-01'],
    [
      'GET_SSO_DOCTOR_TIMETABLE_BY_ACCOUNT_KEY',
      ['sv1', '2024-06-01'],
      'GET health/user-api/accounts/sv1/sso_doctor/timetables/2024-06-01',
    ],
    [
      'GET_DOCTOR_NOT_SPECIFIED_TIMETABLE_BY_ACCOUNT_KEY',
      ['sv1', '2024-06-01', true],
      'GET health/user-api/accounts/sv1/doctor/timetables/2024-06-01?force=true',
    ],
    [
      'GET_DOCTOR_NOT_SPECIFIED_TIMETABLE_BY_CLINIC_ID',
      [1, '2024-06-01'],
      'GET health/user-api/clinics/1/doctor/timetables/2024-06-01',
    ],
    ['GET_RECOMMEND_DOCTOR_BY_ACCOUNT_KEY', ['sv1'], 'GET health/user-api/accounts/sv1/recommend_doctor'],
    ['GET_PATIENT_DOCTOR_TOP_RANK', [7], 'GET health/user-api/patients/7/doctors/top/3?offset=0&force=true'],
    ['GET_PATIENT_CLINIC_TOP_RANK', [7], 'GET health/user-api/patients/7/clinics/top/3?offset=0&force=true'],
  ],
  contractCompanyService: [
    [
      'GET_MY_CONTRACT_COMPANY_LIST_BY_ACCOUNT_KEY',
      ['sv1', { is_active: true }],
      'GET health/user-api/accounts/sv1/contract_companies?is_active=true',
    ],
    ['GET_MY_CONTRACT_COMPANY_LIST', [7], 'GET health/user-api/patients/7/contract_companies'],
    ['GET_PACKAGE_BY_PATIENT_ID_CONTRACT_COMPANY', [7, 2], 'GET health/user-api/patients/7/contract_companies/2'],
  ],
  contractHospitalService: [['GET_CONTRACT_HOSPITAL', ['sv1'], 'GET health/user-api/accounts/sv1/contact']],
  dozEdaveService: [['GET_FIT_POINT', [7, { lang: 'en' }], 'GET health/user-api/patients/7/dozedave?lang=en']],
  bannerService: [
    ['GET_BANNER', ['sv1'], 'GET health/user-api/banners/?account_key=sv1'],
    ['GET_BANNER', [], 'GET health/user-api/banners'],
    ['GET_ANNOUNCEMENT_LIST', [{ lastseen_ts: '17' }], 'GET health/user-api/announcements?lastseen_ts=17'],
  ],
  allYouCanFitService: [
    ['GET_FIT_VIDEO', [{ keyword: 'run' }], 'GET health/user-api/fit_video_categories?keyword=run'],
    ['GET_FIT_VIDEO_LIST_BY_CATEGORY_ID', [1], 'GET health/user-api/fit_video_categories/1/videos'],
    ['LIKE_FIT_VIDEO', [2, { like_at: null }], 'PATCH health/user-api/fit_videos/2/users/me?like_at='],
    [
      'LIKE_FIT_VIDEO',
      [2, { like_at: '2024-06-01 08:00:00' }],
      'PATCH health/user-api/fit_videos/2/users/me?like_at=2024-06-01%2008%3A00%3A00',
    ],
  ],
  ECommerceService: [['GET_E_COMMERCES', [], 'GET health/user-api/ecommerces']],
  articleService: [
    ['GET_ARTICLE', [{ is_highlight: true }], 'GET health/user-api/articles?is_highlight=true'],
    ['GET_ARTICLE_BY_ID', ['../users/me'], 'GET health/user-api/articles/..%2Fusers%2Fme'],
    ['LIKE_ARTICALE_BY_ID', [3, { like_at: null }], 'PATCH health/user-api/articles/3', { like_at: null }],
  ],
  healthAssessmentService: [
    [
      'GET_ASSESSMENT_LIST_BY_ACCOUNT_KEY',
      ['sv1', { target: 'general' }],
      'GET health/user-api/accounts/sv1/assessments?target=general',
    ],
    [
      'GET_HISTORY_ASSESSMENT_BY_PATIENT_ID',
      [{ account_key: 'sv1' }],
      'GET health/user-api/users/me/assessments?account_key=sv1',
    ],
    ['GET_ASSESSMENT_BY_ID', [3], 'GET health/user-api/assessments/3'],
    ['CREATE_ASSESSMENT', [{ assessment_id: 3 }], 'POST health/user-api/users/me/assessments', { assessment_id: 3 }],
    ['GET_MY_ASSESSMENT_BY_ID', [5], 'GET health/user-api/users/me/assessments/5'],
    ['GET_HISTORY_ASSESSMENT', ['a&b'], 'GET health/user-api/users/me/assessments?account_key=a%26b'],
    ['GET_MY_ASSESSMENT_BY_ACCOUNT_ID_AND_CLINIC_ID', ['sv1', {}], 'GET health/user-api/accounts/sv1/assessments/'],
  ],
  csatService: [
    ['GET_SURVEY_FEATURES_LIST', [], 'GET health/user-api/csat/features'],
    ['GET_SURVEY_QUESTIONS_LIST', [], 'GET health/user-api/csat/questions'],
    ['POST_SAVE_SURVEY', [{ is_answer: null }], 'POST health/user-api/csat', { is_answer: null }],
    ['DELETE_CANCEL_SURVEY', [{ survey_uuid: 's' }], 'DELETE health/user-api/csat?survey_uuid=s'],
  ],
  notificationService: [
    ['GET_MY_NOTIFICATIONS', [PAGE], 'GET health/user-api/users/me/notifications?per_page=10&offset=0'],
    ['UPDATE_MARK_READ_MY_NOTIFICATION_BY_ID', [3], 'PATCH health/user-api/users/me/notifications/3'],
    [
      'GET_COUNT_MY_NOTIFICATIONS',
      [{ mark_as_read: 'all' }],
      'GET health/user-api/users/me/notification_count?mark_as_read=all',
    ],
  ],
  familyService: [
    ['CREATE_MY_GIVER', [7, { giver_cid: '1' }], 'POST health/user-api/patients/7/givers', { giver_cid: '1' }],
    ['GET_MY_GIVERS_LIST', [], 'GET health/user-api/users/me/givers'],
    ['GET_MY_MEMBERS_LIST', [], 'GET health/user-api/users/me/members'],
    ['GET_MY_GIVER_BY_ID', [3], 'GET health/user-api/users/me/givers/3'],
    ['GET_MY_MEMBER_BY_ID', [9], 'GET health/user-api/users/me/members/9'],
    ['GET_RELATION_TYPES', [], 'GET health/user-api/relation_types'],
    ['CREATE_MY_MEMBER', [{ code: 'AB12CD34' }], 'POST health/user-api/users/me/members', { code: 'AB12CD34' }],
    ['DELETE_MY_GIVER_BY_ID', [3], 'DELETE health/user-api/users/me/givers/3'],
    ['DELETE_MY_MEMBER_BY_ID', [9], 'DELETE health/user-api/users/me/members/9'],
  ],
  paymentService: [
    ['GET_PAYMENT_OPTIONS_LIST', [], 'GET health/user-api/payment_options'],
    ['GET_INVOICE_STATUS_LIST', [], 'GET health/user-api/invoice_statuses'],
    ['GET_REQUEST_RECEIPT_TYPE_LIST', [], 'GET health/user-api/request_receipt_types'],
    ['GET_PATIENTS_INVOICE_LIST', [7, MEMBER], 'GET health/user-api/patients/7/invoices?member_id=9'],
    ['GET_INVOICE_LIST', [{ period_type: 'today' }], 'GET health/user-api/invoices?period_type=today'],
    ['GET_INVOICE_BY_ID', [2, MEMBER], 'GET health/user-api/invoices/2?member_id=9'],
    [
      'UPDATE_INVOICE_BY_ID',
      [2, { is_receive_medicine: true }],
      'PATCH health/user-api/invoices/2',
      { is_receive_medicine: true },
    ],
    ['GET_MY_CURRENT_INVOICE_REQUEST', [2], 'GET health/user-api/invoices/2/receipts/current'],
    ['CHECK_INVIOCE_READY_TO_PAY_BY_ID', [2], 'GET health/user-api/invoices/2/check'],
    ['CREATE_PAYMENT_BY_INVOICE_ID', [2, { lang: 'th' }], 'POST health/user-api/invoices/2/payments', { lang: 'th' }],
    ['GET_PAYMENT_STATUS_BY_ID', [4], 'GET health/user-api/payments/4'],
    [
      'REQUEST_RECEIPT_BY_INVOICE_ID',
      [2, { type: 'self' }],
      'POST health/user-api/invoices/2/receipts',
      { type: 'self' },
    ],
  ],
  packageService: [
    ['GET_LIST_PACKAGES', [{ account_key: undefined }], 'GET health/user-api/packages'],
    ['GET_PACKAGE_BY_ID', [3], 'GET health/user-api/packages/3'],
    ['LIKE_PACKAGE_BY_ID', [3, { like_at: null }], 'PATCH health/user-api/packages/3', { like_at: null }],
    ['GET_LIST_PACKAGES_FOR_ME', [PAGE], 'GET health/user-api/users/me/packages?per_page=10&offset=0'],
    ['GET_HISTORY_PACKAGES', [{ force: true }], 'GET health/user-api/users/me/packages/orders?force=true&force=true'],
    [
      'PATCH_CHECKOUT_PACKAGE',
      [7, 5, { is_repay: true }],
      'PATCH health/user-api/patients/7/packages/checkorder/5',
      { is_repay: true },
    ],
    ['CHECKOUT_PACKAGE', [7, { packages: [] }], 'POST health/user-api/patients/7/packages/checkout', { packages: [] }],
    ['PATCH_ORDER_BY_ID', [7, 5, NAME], 'PATCH health/user-api/patients/7/packages/checkorder/5', NAME],
    ['GET_ORDER_BY_ID', [7, 5], 'GET health/user-api/patients/7/packages/checkorder/5'],
    ['DELETE_CANCEL_ORDER_PACKAGE_BY_ID', [7, 5], 'DELETE health/user-api/patients/7/packages/checkorder/5'],
  ],
  ImageResultsService: [
    ['POST_REQUEST_CD', [7, { type: 'cd' }], 'POST health/user-api/patients/7/image_request', { type: 'cd' }],
    ['GET_MY_CURRENT_IMAGE_REQUEST', [7], 'GET health/user-api/patients/7/image_requests/current'],
  ],
  allergyServices: [['GET_ALLERGY', [7, { force: false }], 'GET health/user-api/patients/7/allergies?force=false']],
  ombrixService: [
    ['GET_CLINIC_BY_ACCOUNT_GROUP', [], 'GET tele/patient-api/account_groups/sbg/clinics'],
    [
      'GET_DOCTORS_LIST_BY_ACCOUNTGROUP_KEY',
      ['sbg', { is_online: true }],
      'GET tele/patient-api/account_groups/sbg/doctors?is_online=true',
    ],
    ['GET_DOCTORS_LIST', [1, PAGE], 'GET tele/patient-api/clinics/1/doctors?per_page=10&offset=0'],
    [
      'GET_ACCOUNT_GROUP_HOSPITAL',
      ['sbg', { latitude: 13.7, longitude: 100.5 }],
      'GET tele/patient-api/account_groups/sbg?latitude=13.7&longitude=100.5',
    ],
    ['POST_ACCOUNT_LOGIN', ['sbg', { code: 'c' }], 'POST tele/patient-api/account_groups/sbg/login', { code: 'c' }],
    ['GET_ACCOUNT_SITE_SETTING', [2], 'GET tele/patient-api/accounts/2/config'],
    [
      'POST_CLINICS_SESSION',
      [1, { password_hash: 'h' }],
      'POST tele/patient-api/clinics/1/sessions',
      { password_hash: 'h' },
    ],
    ['POST_NEW_VISIT', [1, { type: 'vdo' }], 'POST tele/patient-api/clinics/1/visits', { type: 'vdo' }],
    ['GET_VISIT_DETAIL', [3], 'GET tele/patient-api/visits/3'],
    ['GET_VISIT_CURRENT_ROOM', [3], 'GET tele/patient-api/visits/3/visitrooms/current'],
    ['GET_SYMPTOM_LIST', [], 'GET tele/patient-api/symptoms'],
    ['GET_CLINICS_LIST_BY_SYMPTOM_ID', [4], 'GET tele/patient-api/symptoms/4/clinics'],
    [
      'GET_CLINICS_LIST_BY_ACCOUNT_KEY',
      [2, { lang: 'th' }, 'OMBRIX', 'platform'],
      'GET tele/patient-api/accounts/2/clinics?lang=th',
    ],
    ['GET_MY_UPCOMMING_APPOINTMENT', ['OMBRIX', 'platform'], 'GET tele/patient-api/patients/me/appointments'],
  ],
  qarService: [
    [
      'POST_GENERATE_AUTH',
      [{ scope: 'profile' }],
      'POST signin/user-api/services/vitaro/oauth/authorize?scope=profile',
    ],
    [
      'POST_GENERATE_AUTH',
      [{ scope: 'profile' }, NAME, 'ombrix'],
      'POST signin/user-api/services/ombrix/oauth/authorize?scope=profile',
      NAME,
    ],
    ['POST_OTP', [{ lang: 'th' }], 'POST signin/user-api/services/vitaro/otps', { lang: 'th' }],
    [
      'POST_LOGIN',
      [{ provider: 'email' }],
      'POST signin/user-api/services/vitaro/login',
      { provider: 'email', ...DEVICE },
    ],
    ['POST_REFRESH', [{ refresh_token: 'r' }], 'POST signin/user-api/refresh', { refresh_token: 'r' }],
    ['POST_LOGOUT', [], 'POST signin/user-api/logout', DEVICE],
    ['PUT_LOGIN_PIN', [{ password: '1' }], 'PUT signin/user-api/me/logins/pin', { password: '1' }],
    ['POST_VERIFY_LOGIN', [{ password: '1' }], 'POST signin/user-api/me/logins/pin', { password: '1' }],
    ['GET_PROFILE', [], 'GET signin/user-api/users/me'],
  ],
};

let backEnd: BackEnd;

beforeAll(async () => {
  backEnd = await startBackEnd();
  mockAddress = backEnd.address;
  settings.qar_url = `${backEnd.address}/signin`;
  settings.api_url = `${backEnd.address}/health`;
  Object.assign(settings, DEVICE);
});
afterAll(() => backEnd.stop());

beforeEach(async () => {
  backEnd.reset();
  const store = createKeychainStorage();
  await store.setItem('vt_token', BEARER.health);
  await store.setItem('qar_token', BEARER.signin);
  await store.setItem('Nuvex_token', BEARER.tele);
});

const rows = Object.entries(CATALOGUE).flatMap(([service, entries]) =>
  entries.map(([operation, args, request, body]) => ({ service, operation, args, request, body })),
);

it.each(rows)('$service.$operation sends $request', async ({ service, operation, args, request, body }) => {
  await (objects[service] as Record<string, (...given: unknown[]) => unknown>)[operation](...args);

  expect(backEnd.received).toHaveLength(1);
  const [sent] = backEnd.received;
  expect(`${sent.method} ${sent.url.slice(1)}`).toBe(request);
  expect(sent.body ? JSON.parse(sent.body) : undefined).toEqual(body);
  if (body) expect(sent.headers['content-type']).toBe('application/json');
  expect(sent.headers['user-agent']).toBe('VitaroApp');
  expect(sent.headers.authorization).toBe(`Bearer ${BEARER[sent.url.split('/')[1]]}`);
});

it('sends the pictures of a visit as a form, with the token of the platform and its progress', async () => {
  const form = new FormData();
  ['a', 'b', 'c'].forEach((picture, index) => form.append(`photo_files[${index}]`, picture));
  const progress: number[] = [];
  await ombrixService.POST_TEMP_PHOTOS(form, (percent) => progress.push(percent));

  const [sent] = backEnd.received;
  expect(`${sent.method} ${sent.url}`).toBe('POST /tele/patient-api/photos');
  expect(sent.headers['content-type']).toMatch(/^multipart\/form-data/);
  expect(sent.headers['user-agent']).not.toBe('VitaroApp');
  expect(sent.headers.authorization).toBe('Bearer platform');
  const names = Array.from(sent.body.matchAll(/name="(.*?)"/g), ([, name]) => name);
  expect(names).toEqual(['photo_files[0]', 'photo_files[1]', 'photo_files[2]']);
  expect(progress.at(-1)).toBe(100);
});

it('has the picture of the telemedicine home at hand', () => {
  expect(qarService.GET_BGHOME().data.data[0].image).toBeTruthy();
  expect(backEnd.received).toHaveLength(0);
});
