const FILLER =
  'Lorem Ipsum is simply dummy text of the printing and typesetting industry. It has been the standard dummy text ' +
  'ever since an unknown printer took a galley of type and scrambled it to make a type specimen book.';

export const mockDataAccordion = [
  { id: 0, title: 'Hematology', body: FILLER },
  { id: 1, title: 'Blood Chemistry ', body: FILLER },
];

const listResult = [
  { id: 0, title: 'Glucose', valueNormal: '96.38', defaultValue: '50-100' },
  { id: 1, title: 'Uric Acid', valueNormal: '0.76', defaultValue: '2.9-6.8' },
  { id: 2, title: 'Creatinine', valueNormal: '0.96', defaultValue: '1.9-9.8' },
  { id: 3, title: 'BUN', valueNormal: '5', defaultValue: '8-18' },
];

export const mockXrayList = mockDataAccordion.map(({ id, title }) => ({ id, title, listResult }));

/** Newest first. */
export const checkups = [
  { visit_date: '2023-09-25', dbp: '75', sbp: '105' },
  { visit_date: '2023-07-15', dbp: '70', sbp: '122' },
  { visit_date: '2022-10-29', dbp: '78', sbp: '119' },
];

export const DOCTOR = {
  nameDoctor: 'นพ. สมชาย วงศ์สวัสดิ์',
  titleClinic: 'หู คอ จมูก',
  titleSkill: 'โสต ศอ นาสิกวิทยา',
};

export const labGroups = mockXrayList.map((group) => ({
  id: String(group.id),
  name: group.title,
  results: group.listResult.map(({ title, valueNormal, defaultValue }, i) => ({
    is_active: true,
    name_en: title,
    description_th: i ? undefined : 'ระดับน้ำตาลในเลือดหลังงดอาหาร',
    description_en: i ? undefined : 'Sugar in the blood of a person who has not eaten.',
    result_value: valueNormal,
    pass_result: [true, false, null, undefined][i],
    normal_result_value: defaultValue,
  })),
}));

export const radiologyReports = [
  {
    name_en: 'Chest PA upright',
    request_no: 'X-660925',
    request_date: '2023-09-25',
    result_detail: 'The heart is normal in size.\nNo active pulmonary infiltration.',
    result_doctor: 'Normal chest.',
  },
];

export const allergies = {
  allergies_info: [
    {
      title: { th: 'เพนิซิลลิน', en: 'Penicillin' },
      detail: { th: 'ผื่นทั่วตัว', en: 'Rash all over' },
      remark: { th: 'ตั้งแต่เด็ก', en: 'since childhood' },
    },
    { title: { en: 'Shrimp' } },
  ],
  side_effects_info: [{ title: { th: 'ไอแห้ง', en: 'Dry cough' } }],
};

const vaccine = {
  short_name: 'BCG',
  next_dose_no: 1,
  vaccine_detail: { name_th: 'วัคซีนป้องกันวัณโรค', name_en: 'Tuberculosis vaccine' },
};

export const suggestedVaccines = [{ id: 0, date: '2024-03-05', age: 54, list: [vaccine] }];

export const childVaccines = [
  { id: 0, listRangeTimes: [{ name_th: 'แรกเกิด', name_en: 'At birth', list: [vaccine, { short_name: 'HB' }] }] },
];

export const vaccineInformation = [
  { id: 0, title: 'vaccines.generalInformation', details: 'ป้องกันวัณโรค\nฉีดครั้งเดียว' },
  { id: 1, title: 'vaccines.sideEffects', details: '' },
];

export const qarAppointments = [
  {
    appointment_at: '2026-02-11T13:05:00',
    doctor: { name_th: 'นพ. สมชาย วงศ์สวัสดิ์', name_en: 'Dr. Somchai Wongsawat' },
    clinic: { name_th: 'อายุรกรรม', name_en: 'Internal medicine' },
    med_right: { name_th: 'ประกันสังคม', name_en: 'Social security' },
  },
  {},
];

const day = '2024-03-05T10:00:00';

export const requests = [
  { type: 'cd', created_at: day, item_code: 'CD-001' },
  { type: 'cd', created_at: day, allocate_at: day, pickup_at: day, item_code: 'CD-002' },
  { type: 'cd', created_at: day, allocate_at: day, pickup_at: day, success_at: day, item_code: 'CD-003' },
  { type: 'email', created_at: day, success_at: day },
  { type: 'email', created_at: day, cancelled_at: day },
];

/** The cards expect addresses, and draw a picture of the app just as well. */
const shipped = (picture: unknown) => picture as string;

export const PACKAGE_PICTURE = shipped(require('@/assets/images/mock/package1.png'));
export const DOCTOR_PICTURE = shipped(require('@/assets/images/mock/doctorAppointment.png'));
