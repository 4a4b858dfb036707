import type { ServerConfig } from '@/services/types/core';
import { ok, open, type Routes } from '../routes';

const vital = (key: string, name_th: string, name_en: string, description_th: string, description_en: string) => ({
  key,
  name_th,
  name_en,
  description_th,
  description_en,
});

const vitals = [
  vital('bloodgrouptype', 'กรุ๊ปเลือด', 'BloodGroup', 'หมู่เลือดระบบ ABO', 'Your blood group in the ABO system.'),
  vital(
    'bmi',
    'ดัชนีมวลกาย',
    'BMI',
    'น้ำหนักเทียบกับส่วนสูง คนเอเชียควรอยู่ระหว่าง 18.5–22.9',
    'Your weight in relation to your height. For Asian adults 18.5 to 22.9 is healthy.',
  ),
  vital(
    'bp',
    'ความดันโลหิต',
    'Blood pressure',
    'แรงดันของเลือดในหลอดเลือดแดง ตัวบนขณะหัวใจบีบตัว ตัวล่างขณะหัวใจคลายตัว',
    'The pressure in your arteries while the heart beats, and while it rests.',
  ),
  vital('height', 'ส่วนสูง', 'Height', 'วัดขณะยืนตรงโดยไม่สวมรองเท้า', 'Measured standing, without shoes.'),
  vital('pulse', 'อัตราชีพจร', 'Pulse rate', 'จำนวนครั้งที่หัวใจเต้นในหนึ่งนาที', 'How often your heart beats in a minute.'),
  vital(
    'temperature',
    'อุณหภูมิร่างกาย',
    'Body temperature',
    'อุณหภูมิในวันที่ตรวจ',
    'Your temperature on the day of the visit.',
  ),
  vital('waist', 'รอบเอว', 'Waistline', 'วัดที่ระดับสะดือ', 'Measured at the navel.'),
  vital('weight', 'น้ำหนัก', 'Weight', 'ชั่งโดยไม่สวมรองเท้า', 'Measured without shoes.'),
];

export const config: Routes = {
  'GET /user-api/config': open(
    ({
      world: {
        config: { buildVersion, csat, googleSignIn },
      },
    }) =>
      ok<ServerConfig>({
        app_versions: {
          ios: { build_version: buildVersion, store_uri: 'sandbox://pages/store' },
          android: { build_version: buildVersion, store_uri: 'sandbox://pages/store' },
        },
        features: { google_signin: googleSignIn, csat, vaccine_suggestion: true, image_request: true },
        line_oa: { uri: 'sandbox://pages/line' },
        ombrix: { base_uri: 'sandbox://pages/ombrix' },
        metadata: { vital: vitals },
      }),
  ),
};
