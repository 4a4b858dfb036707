/*
 * Describes which medicines were handed over at which visits. Each entry of `MEDICINE_VISITS`
 * pairs a medicine with a clinic position from `CLINIC` and an order number, and `medicineOf`
 * turns the medicine into the shape the app reads. That shape still lacks its doctor, whom the
 * caller has to add from the clinic named in the visit.
 */
import type { Medicine } from '@/services/types/health';
import { CLINIC } from './clinics';

type Texts = [th: string, en: string];

interface Draft {
  name: Texts;
  /** How much was handed over. */
  quantity: Medicine['quantity'];
  /**
   * Either language may be missing; `medicineOf` then gives null for it, as with the English
   * directions of `EYE_DROPS`.
   */
  memo: Partial<Texts>;
}

/**
 * Breaks its lines with `\r\n`, unlike the other medicines with `\n`, so a display has to cope
 * with both. It appears in two visits, and a change here shows in both.
 */
const AMLODIPINE: Draft = {
  name: ['แอมโลดิปีน 5 มิลลิกรัม (ยาลดความดันโลหิต)', 'Amlodipine 5 mg tablet (for high blood pressure)'],
  quantity: 90,
  memo: [
    'รับประทานครั้งละ <b>1 เม็ด</b> วันละ 1 ครั้ง\r\nหลังอาหารเช้า\r\nหากข้อเท้าบวมหรือเวียนศีรษะ โปรดปรึกษาแพทย์',
    'Take <b>1 tablet</b> once a day\r\nafter breakfast\r\nTell your doctor if your ankles swell or you feel dizzy',
  ],
};

const METFORMIN: Draft = {
  name: ['เมทฟอร์มิน 500 มิลลิกรัม (ยาเบาหวาน)', 'Metformin 500 mg tablet (for diabetes)'],
  quantity: 180,
  memo: [
    'รับประทานครั้งละ <b>1 เม็ด</b> วันละ 2 ครั้ง\nพร้อมอาหารเช้าและเย็น',
    'Take <b>1 tablet</b> twice a day\nwith breakfast and dinner',
  ],
};

const PARACETAMOL: Draft = {
  name: ['พาราเซตามอล 500 มิลลิกรัม (ยาลดไข้ บรรเทาปวด)', 'Paracetamol 500 mg tablet (for fever and pain)'],
  quantity: 20,
  memo: [
    'รับประทานครั้งละ <b>1 เม็ด</b> เมื่อมีไข้หรือปวด\nห่างกันอย่างน้อย 6 ชั่วโมง\nไม่เกินวันละ 4 เม็ด',
    'Take <b>1 tablet</b> when you have fever or pain\nat least 6 hours apart\nno more than 4 tablets a day',
  ],
};

/**
 * The quantity is text here and a number elsewhere; convert it before doing sums.
 */
const OMEPRAZOLE: Draft = {
  name: ['โอเมพราโซล 20 มิลลิกรัม (ยาลดกรดในกระเพาะอาหาร)', 'Omeprazole 20 mg capsule (for stomach acid)'],
  quantity: '14',
  memo: [
    'รับประทานครั้งละ <b>1 แคปซูล</b> วันละ 1 ครั้ง\nก่อนอาหารเช้า 30 นาที',
    'Take <b>1 capsule</b> once a day\n30 minutes before breakfast',
  ],
};

/** The pharmacy has written its directions in Thai alone. */
const EYE_DROPS: Draft = {
  name: ['น้ำตาเทียม ชนิดไม่มีสารกันเสีย', 'Artificial tears, preservative-free'],
  quantity: 2,
  memo: ['หยอดตาทั้งสองข้าง ครั้งละ <b>1 หยด</b> วันละ 4 ครั้ง\nเปิดใช้แล้วทิ้งภายใน 1 เดือน'],
};

const CEFTRIAXONE: Draft = {
  name: ['เซฟไตรอะโซน 1 กรัม ชนิดฉีด (ยาปฏิชีวนะ)', 'Ceftriaxone 1 g injection (antibiotic)'],
  quantity: 3,
  memo: ['พยาบาลฉีดเข้าหลอดเลือดดำ วันละ 1 ครั้ง', 'Given by the nurse into a vein, once a day'],
};

interface VisitDraft {
  /**
   * Counts back from today, so a larger number is further in the past. Two entries share day 214
   * and differ in their time.
   */
  days: number;
  time: string;
  /** The days of a stay in hospital. Without them it was a visit. */
  stay?: number;
  /**
   * Left out for the stay, whose medicines still name a clinic. On the visits, each medicine's
   * clinic is one of these.
   */
  clinics?: number[];
  /** Each with the clinic whose first doctor prescribed it, and its place in that doctor's order. */
  medicines: [medicine: Draft, clinic: number, order: string][];
}

/** From the oldest on. */
export const MEDICINE_VISITS: VisitDraft[] = [
  { days: 388, time: '09:40', clinics: [CLINIC.internal], medicines: [[AMLODIPINE, CLINIC.internal, '01']] },
  {
    days: 214,
    time: '07:15',
    stay: 3,
    medicines: [
      [CEFTRIAXONE, CLINIC.internal, '01'],
      [PARACETAMOL, CLINIC.internal, '01'],
    ],
  },
  // On the day of her admission she had seen a doctor as well.
  { days: 214, time: '14:30', clinics: [CLINIC.digestion], medicines: [[OMEPRAZOLE, CLINIC.digestion, '01']] },
  {
    days: 12,
    time: '10:20',
    clinics: [CLINIC.internal, CLINIC.heart],
    medicines: [
      [AMLODIPINE, CLINIC.heart, '02'],
      [METFORMIN, CLINIC.internal, '01'],
      [PARACETAMOL, CLINIC.internal, '01'],
      [EYE_DROPS, CLINIC.internal, '01'],
    ],
  },
];

/**
 * Uses `??`, so only a missing text becomes null and an empty one would stay as it is.
 */
export const medicineOf = ({ name, quantity, memo }: Draft): Omit<Medicine, 'doctor'> => ({
  stock: { name_th: name[0], name_en: name[1] },
  quantity,
  dose_memo_th: memo[0] ?? null,
  dose_memo_en: memo[1] ?? null,
});
