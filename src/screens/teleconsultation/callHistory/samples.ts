import type { TrackedRequest } from '@/components/Cards/tracking';
import type { Localised } from '@/services/types/core';

/** These stand in until a back end keeps the calls. They say that they are samples: nobody has had such a call. */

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
  account: { key: 'sv1', name: 'โรงพยาบาลตัวอย่าง' },
  clinic_name: 'คลินิกตัวอย่าง',
  doctor: { name_th: 'แพทย์ตัวอย่าง', name_en: 'Sample doctor' },
};

export const sampleCalls: CallHistoryRow[] = [
  { ...call, status: 'visit_end', is_medicine: true },
  { ...call, status: 'visit_lost', is_medicine: false },
  { ...call, status: 'visit_call', is_medicine: true },
];

export const sampleCall = (now: Date): CallDetailRecord => ({
  ...call,
  vn_an: 'ตัวอย่าง',
  coming_at: now,
  receive_date: now,
  medicine_details: [
    { name: 'ยาตัวอย่าง 1', qty: 1 },
    { name: 'ยาตัวอย่าง 2', qty: 1 },
  ],
});

export const sampleAdvice = 'คำแนะนำตัวอย่าง';

export const sampleDelivery: TrackedRequest = {
  type: 'cd',
  item_code: 'ตัวอย่าง',
  created_at: '2024-05-01T02:00:00.000Z',
  allocate_at: '2024-05-01T03:00:00.000Z',
  pickup_at: '2024-05-01T08:00:00.000Z',
  success_at: '2024-05-03T04:00:00.000Z',
  fail_at: null,
  cancelled_at: null,
};
