import type { VaccineDetail } from '@/services/types/health';

type Texts = [th: string, en: string];

interface Draft {
  short: string;
  code: string;
  name: Texts;
  protects: Texts;
  doses: number;
  schedule: Texts;
  /** Weakened germs, which not everybody may get. */
  isLive?: boolean;
}

const DRAFTS: Draft[] = [
  {
    short: 'Influenza',
    code: 'V01',
    name: ['วัคซีนป้องกันไข้หวัดใหญ่', 'Influenza vaccine'],
    protects: ['ไข้หวัดใหญ่ 4 สายพันธุ์', 'four strains of influenza'],
    doses: 1,
    schedule: ['ฉีดเข้ากล้ามเนื้อ 1 เข็ม ทุกปี', 'One injection into the muscle every year'],
  },
  {
    short: 'Tdap/TdaP',
    code: 'V02',
    name: ['วัคซีนป้องกันคอตีบ บาดทะยัก และไอกรน', 'Tetanus, diphtheria and pertussis vaccine'],
    protects: ['โรคคอตีบ บาดทะยัก และไอกรน', 'tetanus, diphtheria and whooping cough'],
    doses: 1,
    schedule: ['ฉีดเข้ากล้ามเนื้อ 1 เข็ม กระตุ้นทุก 10 ปี', 'One injection into the muscle, again every 10 years'],
  },
  {
    short: 'HBV',
    code: 'V03',
    name: ['วัคซีนป้องกันไวรัสตับอักเสบบี', 'Hepatitis B vaccine'],
    protects: ['ไวรัสตับอักเสบบีและมะเร็งตับ', 'hepatitis B and the liver cancer that it causes'],
    doses: 3,
    schedule: ['ฉีดเข้ากล้ามเนื้อ 3 เข็ม เดือนที่ 0, 1 และ 6', 'Three injections: now, after 1 month and after 6 months'],
  },
  {
    short: 'HPV',
    code: 'V04',
    name: ['วัคซีนป้องกันเอชพีวี 9 สายพันธุ์', 'HPV vaccine, 9 types'],
    protects: ['มะเร็งปากมดลูกและหูดหงอนไก่', 'cervical cancer and genital warts'],
    doses: 3,
    schedule: ['ฉีดเข้ากล้ามเนื้อ 3 เข็ม เดือนที่ 0, 2 และ 6', 'Three injections: now, after 2 months and after 6 months'],
  },
  {
    short: 'PCV',
    code: 'V05',
    name: ['วัคซีนป้องกันโรคติดเชื้อนิวโมคอคคัส', 'Pneumococcal conjugate vaccine'],
    protects: ['ปอดอักเสบและเยื่อหุ้มสมองอักเสบจากเชื้อนิวโมคอคคัส', 'pneumonia and meningitis by pneumococci'],
    doses: 1,
    schedule: ['ฉีดเข้ากล้ามเนื้อ 1 เข็ม', 'One injection into the muscle'],
  },
  {
    short: 'Zoster',
    code: 'V06',
    name: ['วัคซีนป้องกันโรคงูสวัด', 'Shingles vaccine'],
    protects: ['งูสวัดและอาการปวดเส้นประสาทหลังเป็นงูสวัด', 'shingles and the nerve pain that may follow it'],
    doses: 2,
    schedule: ['ฉีดเข้ากล้ามเนื้อ 2 เข็ม ห่างกัน 2–6 เดือน', 'Two injections, 2 to 6 months apart'],
  },
  {
    short: 'BCG',
    code: 'V07',
    name: ['วัคซีนป้องกันวัณโรค', 'Tuberculosis vaccine (BCG)'],
    protects: ['วัณโรคชนิดรุนแรงในเด็ก', 'severe tuberculosis in children'],
    doses: 1,
    schedule: ['ฉีดเข้าในผิวหนัง 1 เข็ม แรกเกิด', 'One injection into the skin at birth'],
    isLive: true,
  },
  {
    short: 'DTaP',
    code: 'V08',
    name: ['วัคซีนป้องกันคอตีบ บาดทะยัก ไอกรน สำหรับเด็ก', 'Diphtheria, tetanus and pertussis vaccine for children'],
    protects: ['โรคคอตีบ บาดทะยัก และไอกรน', 'diphtheria, tetanus and whooping cough'],
    doses: 5,
    schedule: [
      'ฉีด 5 เข็ม อายุ 2, 4, 6, 18 เดือน และ 4–6 ปี',
      'Five injections, at 2, 4, 6 and 18 months and at 4 to 6 years',
    ],
  },
  {
    short: 'IPV',
    code: 'V09',
    name: ['วัคซีนป้องกันโปลิโอชนิดฉีด', 'Polio vaccine'],
    protects: ['โรคโปลิโอ', 'polio'],
    doses: 5,
    schedule: [
      'ฉีด 5 เข็ม อายุ 2, 4, 6, 18 เดือน และ 4–6 ปี',
      'Five injections, at 2, 4, 6 and 18 months and at 4 to 6 years',
    ],
  },
  {
    short: 'MMR',
    code: 'V10',
    name: ['วัคซีนป้องกันหัด คางทูม หัดเยอรมัน', 'Measles, mumps and rubella vaccine'],
    protects: ['โรคหัด คางทูม และหัดเยอรมัน', 'measles, mumps and rubella'],
    doses: 2,
    schedule: ['ฉีดใต้ผิวหนัง 2 เข็ม อายุ 9–12 เดือน และ 18 เดือน', 'Two injections, at 9 to 12 months and at 18 months'],
    isLive: true,
  },
  {
    short: 'JE',
    code: 'V11',
    name: ['วัคซีนป้องกันไข้สมองอักเสบเจอี', 'Japanese encephalitis vaccine'],
    protects: ['ไข้สมองอักเสบเจอีที่มียุงเป็นพาหะ', 'Japanese encephalitis, which mosquitoes carry'],
    doses: 2,
    schedule: ['ฉีดใต้ผิวหนัง 2 เข็ม ห่างกัน 1 ปี', 'Two injections, one year apart'],
    isLive: true,
  },
];

const NOT_FOR: Texts = [
  'ผู้ที่เคยแพ้วัคซีนนี้หรือส่วนประกอบของวัคซีนอย่างรุนแรง<br>เลื่อนการฉีดหากมีไข้สูง',
  'Anybody who has had a severe reaction to this vaccine or an ingredient.<br>Wait if you have a high fever.',
];
const LIVE_NOT_FOR: Texts = [
  `${NOT_FOR[0]}<br>หญิงตั้งครรภ์และผู้ที่มีภูมิคุ้มกันบกพร่อง`,
  `${NOT_FOR[1]}<br>Pregnant women and people with a weak immune system.`,
];

const detailOf = ({ code, name, protects, schedule, isLive }: Draft): VaccineDetail => {
  const prohibition = isLive ? LIVE_NOT_FOR : NOT_FOR;
  return {
    code,
    name_th: name[0],
    name_en: name[1],
    general_info_th: `ช่วยป้องกัน${protects[0]}`,
    general_info_en: `Protects against ${protects[1]}.`,
    indication_th: 'ผู้ที่ยังไม่เคยได้รับวัคซีน หรือได้รับยังไม่ครบ',
    indication_en: 'People who have not had it yet, or not all doses.',
    prohibition_th: prohibition[0],
    prohibition_en: prohibition[1],
    vaccinate_th: schedule[0],
    vaccinate_en: schedule[1],
    side_effect_th: 'ปวด บวม แดงบริเวณที่ฉีด มีไข้ต่ำ ๆ มักหายภายใน 2 วัน',
    side_effect_en: 'Pain, swelling and redness where it was given, or a light fever. Mostly gone within 2 days.',
    ingredient_th: isLive ? 'เชื้อที่ทำให้อ่อนฤทธิ์' : 'ส่วนของเชื้อที่ไม่ก่อโรค',
    // Nobody has translated these yet.
    ingredient_en: null,
  };
};

export const vaccines = DRAFTS.map((draft, index) => ({
  /** The id of its group. */
  id: 301 + index,
  short_name: draft.short,
  max_dose: draft.doses,
  detail: detailOf(draft),
}));

export type Vaccine = (typeof vaccines)[number];

export const vaccineNamed = (shortName: string): Vaccine =>
  vaccines.find(({ short_name }) => short_name === shortName)!;
