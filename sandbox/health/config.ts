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
  vital('weight', 'น้ำหนัก', 'Weight', 'กิโลกรัม', 'kg'),
  vital('height', 'ส่วนสูง', 'Height', 'เซนติเมตร', 'cm'),
  vital('bmi', 'ดัชนีมวลกาย', 'BMI', 'กก./ตร.ม.', 'kg/m²'),
  vital('bp', 'ความดันโลหิต', 'Blood pressure', 'มม.ปรอท', 'mmHg'),
  vital('pulse', 'ชีพจร', 'Pulse', 'ครั้ง/นาที', 'beats/min'),
  vital('temperature', 'อุณหภูมิร่างกาย', 'Temperature', 'องศาเซลเซียส', '°C'),
  vital('respiration', 'อัตราการหายใจ', 'Respiration', 'ครั้ง/นาที', 'breaths/min'),
  vital('oxygen', 'ออกซิเจนในเลือด', 'Oxygen saturation', 'เปอร์เซ็นต์', '%'),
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
