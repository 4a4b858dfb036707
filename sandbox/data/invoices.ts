/*
 * Composes the bills of several test persons out of a few ready-made sets of charges. `item` makes
 * a line, `group` adds lines up, and `billsOf` puts the groups into drafts with a record, a time
 * and perhaps a status. The entries of `billsOf` are functions, so the times are worked out anew
 * at each call, while the sets of charges are built once and shared.
 */
import type { Invoice, InvoiceChargeGroup, InvoiceChargeItem } from '@/services/types/payment';
import { at, minutesAgo } from '../time';

type Status = NonNullable<Invoice['payment_status']>;

const statuses: Record<string, Status> = {
  payment_pending: { key: 'payment_pending', name_th: 'รอชำระเงิน', name_en: 'Awaiting payment' },
  paid: { key: 'paid', name_th: 'ชำระเงินแล้ว', name_en: 'Paid' },
  payment_cancelled: { key: 'payment_cancelled', name_th: 'ยกเลิกการชำระเงิน', name_en: 'Payment cancelled' },
  payment_failed: { key: 'payment_failed', name_th: 'ชำระเงินไม่สำเร็จ', name_en: 'Payment failed' },
};

/**
 * The key type widens to any string, so a misspelt status compiles and gives undefined.
 */
export const statusOf = (key: keyof typeof statuses): Status => statuses[key];

/**
 * `charge_amt` is the amount for the whole line and is never multiplied by `qty`. Thirty tablets
 * at 450.5 cost 450.5 together, and the nursing line of `childVisit` with a quantity of 0 still
 * charges 150.
 */
const item = (name: string, charge_amt: number, qty: number | string = 1, discount_amt = 0): InvoiceChargeItem => ({
  name,
  qty,
  charge_amt,
  discount_amt,
  net_amt: charge_amt - discount_amt,
});

/**
 * A missing amount counts as 0, and an amount given as text is turned into a number, so that `+`
 * adds and does not join strings.
 */
const sum = (rows: InvoiceChargeItem[], field: 'charge_amt' | 'discount_amt' | 'net_amt'): number =>
  rows.reduce((all, row) => all + Number(row[field] ?? 0), 0);

/**
 * `qty` counts the lines and not the units in them. The laboratory group of `heartVisit` has 2
 * lines, charges of 1800, discounts of 200 and 1600 net.
 */
const group = (
  name_th: string,
  name_en: string,
  description: InvoiceChargeItem[],
  is_show_description = true,
): InvoiceChargeGroup => ({
  name_th,
  name_en,
  name: name_en,
  qty: description.length,
  charge_amt: sum(description, 'charge_amt'),
  discount_amt: sum(description, 'discount_amt'),
  net_amt: sum(description, 'net_amt'),
  is_show_description,
  description,
});

/**
 * Comes to 3650.5 before and 3450.5 after discounts. The same array serves `adult`, `longNames`
 * and `father`, so changing it in place would alter the bills of all three.
 */
const heartVisit = [
  group('ค่าธรรมเนียมแพทย์', 'Doctor fee', [item('DOCTOR FEE - CARDIOLOGY', 1200)], false),
  group('ค่ายา', 'Medicines', [item('ATORVASTATIN 20 MG TAB', 450.5, 30), item('ASPIRIN 81 MG EC TAB', 200, 30)]),
  group('ค่าตรวจทางห้องปฏิบัติการ', 'Laboratory', [
    item('LIPID PROFILE', 1100, 1, 120),
    item('FASTING BLOOD SUGAR', 700, 1, 80),
  ]),
];

const childVisit = [
  group('ค่าธรรมเนียมแพทย์', 'Doctor fee', [item('DOCTOR FEE - PEDIATRICS', 800)], false),
  group('ค่ายา', 'Medicines', [item('PARACETAMOL SYRUP 60 ML', 330, 2)]),
  group('ค่าบริการพยาบาล', 'Nursing service', [item('NURSING SERVICE OPD', 150, 0)]),
];

/**
 * The largest bill here: 1340900.75 less 48450 leaves 1292450.75.
 */
const surgery = [
  group('ค่าห้องและค่าอาหารผู้ป่วยใน', 'Room and board for in-patients', [
    item('DELUXE ROOM WITH RELATIVE BED AND MEALS', 184500, 9, 18450),
  ]),
  group('ค่าห้องผ่าตัดและเครื่องมือแพทย์พิเศษ', 'Operating theatre and special equipment', [
    item('TOTAL KNEE REPLACEMENT, LEFT, ROBOTIC ASSISTED', 742000, 1, 30000),
    item('KNEE PROSTHESIS WITH CERAMIC COATING', 286400.75),
  ]),
  group('ค่าธรรมเนียมแพทย์', 'Doctor fee', [item('SURGEON AND ANAESTHETIST', 128000)], false),
];

/**
 * The fixed nursing fee comes on top, so `short(950)` makes a bill of 1100.
 */
const short = (amount: number) => [
  group('ค่าธรรมเนียมแพทย์', 'Doctor fee', [item('DOCTOR FEE', amount)], false),
  group('ค่าบริการพยาบาล', 'Nursing service', [item('NURSING SERVICE OPD', 150)], false),
];

const somchai = { name_th: 'นพ. สมชาย วัฒนกุล', name_en: 'Somchai Wattanakul, MD' };
const siriporn = {
  name_th: 'ศ. คลินิกเกียรติคุณ พญ. ศิริพรรณวดี อัครเศรณีพิทักษ์ธรรม',
  name_en: 'Clin. Prof. Emeritus Siriphanwadee Akkharasethaneephithaktham, MD',
};

/** A bill before it is known whose it is. */
export interface BillDraft {
  /**
   * Unique within one person's bills only: 70001 appears under both `adult` and `longNames`.
   */
  id: number;
  /** The hospital record of the patient. */
  record: number;
  created_at: string;
  /**
   * May be absent, as on bill 70001; the bills made by `earlier` set it each time.
   */
  status?: keyof typeof statuses;
  charges: InvoiceChargeGroup[];
  more?: Partial<Invoice>;
}

const medicine = {
  is_medicine: true,
  remark_medicine: {
    th: 'กรุณารับยาที่ห้องจ่ายยา ชั้น 1 หลังชำระเงิน',
    en: 'Please collect your medicine at the pharmacy on the 1st floor after payment',
  },
};

/**
 * Varies the bills by index, so `count` decides which cases occur. Index 2 is cancelled, 4 failed
 * and the rest paid; index 3 has no receipt number, and every fourth from 0 on names no doctor.
 * With a count of 2 all are paid. For `adult`, indexes 1, 4, 7 and so on belong to record 9002,
 * though their ids still start from 9001. The day argument goes -9, -26, -43.
 */
const earlier = (person: string, record: number, count: number): BillDraft[] =>
  Array.from({ length: count }, (_, index) => ({
    id: record * 100 + index,
    record: index % 3 === 1 && person === 'adult' ? 9002 : record,
    created_at: at(-9 - index * 17, `${String(8 + (index % 9)).padStart(2, '0')}:${index % 2 ? '20' : '45'}`),
    status: index === 2 ? 'payment_cancelled' : index === 4 ? 'payment_failed' : 'paid',
    charges: short(600 + index * 85),
    more: { detail: { doctor: index % 4 ? somchai : null }, ...(index === 3 && { receipt_no: null }) },
  }));

/** The bills of each person, by the person's name. */
export const billsOf: Record<string, () => BillDraft[]> = {
  adult: () => [
    {
      id: 70001,
      record: 9001,
      created_at: minutesAgo(35),
      charges: heartVisit,
      more: { ...medicine, vn_an: 'O0101-0871', detail: { doctor: somchai } },
    },
    { id: 70011, record: 9002, created_at: minutesAgo(20), charges: short(950), more: { detail: { doctor: somchai } } },
    ...earlier('adult', 9001, 23),
  ],
  longNames: () => [
    {
      id: 70001,
      record: 9011,
      created_at: minutesAgo(35),
      charges: heartVisit,
      more: { ...medicine, vn_an: 'O0101-0871', detail: { doctor: siriporn } },
    },
    {
      id: 70021,
      record: 9012,
      created_at: minutesAgo(90),
      charges: surgery,
      more: { type: 'ipd', vn_an: 'I0101-000871', detail: { doctor: siriporn } },
    },
    ...earlier('longNames', 9011, 3),
  ],
  parent: () => [
    {
      id: 70002,
      record: 9032,
      created_at: minutesAgo(80),
      charges: childVisit,
      more: { detail: { doctor: siriporn } },
    },
    { id: 70003, record: 9031, created_at: minutesAgo(95), status: 'paid', charges: short(700), more: medicine },
    ...earlier('parent', 9031, 2),
  ],
  // Four bills on four different records, some of which also occur under `parent` and `longNames`,
  // so a record does not tell whose list a bill is in.
  father: () => [
    { id: 70031, record: 9033, created_at: minutesAgo(15), charges: short(900), more: { detail: { doctor: somchai } } },
    {
      id: 70032,
      record: 9032,
      created_at: minutesAgo(25),
      charges: childVisit,
      more: { detail: { doctor: siriporn } },
    },
    { id: 70033, record: 9011, created_at: minutesAgo(40), charges: heartVisit, more: { detail: { doctor: somchai } } },
    { id: 70034, record: 9031, created_at: at(-5, '10:40'), status: 'paid', charges: short(700) },
  ],
};
