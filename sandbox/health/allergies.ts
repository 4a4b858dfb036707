import type { Allergies, Allergy } from '@/services/types/health';
import { ok, type Routes } from '../routes';
import { at } from '../time';
import { readableRecord } from './readable';

type Texts = [th: string, en?: string];

const words = ([th, en]: Texts) => ({ th, ...(en && { en }) });

const entry = (days: number, title: Texts, detail: Texts, remark: Texts): Allergy => ({
  title: words(title),
  detail: words(detail),
  remark: words(remark),
  make_at: at(-days, '10:00'),
});

const KNOWN: Allergies = {
  allergies_info: [
    entry(
      900,
      ['เพนิซิลลิน (Penicillin) และอะม็อกซีซิลลิน (Amoxicillin)', 'Penicillin and amoxicillin'],
      ['ผื่นลมพิษทั่วตัว หน้าบวม หายใจลำบาก', 'Hives all over the body, swollen face, difficulty breathing'],
      ['แพ้รุนแรง ห้ามใช้ยากลุ่มนี้', 'Severe: never take medicines of this group'],
    ),
    // Written down at a desk where nobody translates.
    entry(410, ['อาหารทะเล (กุ้ง ปู)'], ['คันปาก ริมฝีปากบวม'], ['ผู้ป่วยแจ้งเอง']),
  ],
  side_effects_info: [
    entry(300, ['ไอบูโพรเฟน (Ibuprofen)', 'Ibuprofen'], ['ปวดแสบท้อง คลื่นไส้', 'Burning stomach pain, nausea'], ['', '']),
  ],
  precautions_medicines_info: [
    entry(
      300,
      ['ยาแก้ปวดลดอักเสบกลุ่ม NSAIDs', 'Anti-inflammatory painkillers (NSAIDs)'],
      ['เคยมีเลือดออกในกระเพาะอาหาร', 'Has had a bleeding stomach'],
      ['ปรึกษาแพทย์ก่อนใช้', 'Ask a doctor first'],
    ),
  ],
};

const NONE: Allergies = { allergies_info: [], side_effects_info: [], precautions_medicines_info: [] };

/** Who is allergic to something, by identity. */
const ALLERGIC = ['1100500123451', '1100500123469'];

export const allergies: Routes = {
  'GET /user-api/patients/{patientId}/allergies': (call) =>
    ok<Allergies>(ALLERGIC.includes(readableRecord(call).identity) ? KNOWN : NONE),
};
