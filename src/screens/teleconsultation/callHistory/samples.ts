import type { TrackedRequest } from '@/components/Cards/tracking';
import type { Localised } from '@/services/types/core';

/** These stand in until a back end keeps the calls. */

export interface CallHistoryRow {
  name: string;
  status: string;
  account: { image_uri?: string | null; key: string; name: string };
  clinic_name: string;
  doctor: Localised<'name'>;
  is_medicine: boolean;
}

export interface CallDetailRecord extends Omit<CallHistoryRow, 'status' | 'is_medicine'> {
  vn_an: string;
  coming_at: Date;
  receive_date: Date;
  medicine_details: { name: string; qty: number }[];
}

const call = {
  name: 'โทรเวชกรรม',
  account: { key: 'sv1', name: 'โรงพยาบาลซอร์วานา สุขุมวิท' },
  clinic_name: 'อายุรกรรม',
  doctor: { name_th: 'นพ. ธนกฤต วงศ์ไพบูลย์', name_en: 'Thanakrit Wongpaiboon, MD' },
};

export const sampleCalls: CallHistoryRow[] = [
  { ...call, status: 'visit_end', is_medicine: true },
  { ...call, status: 'visit_lost', is_medicine: false },
  { ...call, status: 'visit_call', is_medicine: true },
];

export const sampleCall = (now: Date): CallDetailRecord => ({
  ...call,
  vn_an: 'O01-67-000123',
  coming_at: now,
  receive_date: now,
  medicine_details: [
    { name: 'Paracetamol 500 mg', qty: 10 },
    { name: 'Cetirizine 10 mg', qty: 5 },
  ],
});

export const sampleAdvice = 'พักผ่อนให้เพียงพอ ดื่มน้ำมาก ๆ และรับประทานยาตามที่แพทย์สั่ง หากอาการไม่ดีขึ้นภายใน 3 วัน กรุณาติดต่อแพทย์';

export const sampleDelivery: TrackedRequest = {
  type: 'cd',
  item_code: 'EX123456789TH',
  created_at: '2024-05-01T02:00:00.000Z',
  allocate_at: '2024-05-01T03:00:00.000Z',
  pickup_at: '2024-05-01T08:00:00.000Z',
  success_at: '2024-05-03T04:00:00.000Z',
  fail_at: null,
  cancelled_at: null,
};
