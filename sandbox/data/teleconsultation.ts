import type { PlatformClinic, PlatformDoctor, PlatformSymptom } from '@/services/types/teleconsultation';
import { CLINIC, clinics, clinicsOf } from './clinics';
import type { Hospital } from './hospitals';

type Source = (typeof clinics)[number];

const account = ({ id, name_th }: Hospital) => ({ id, name: name_th });

const clinicFrom = ({ id, name_th, name_en, image_uri, account: hospital }: Source): PlatformClinic => ({
  id,
  name: name_th,
  name_en,
  icon_uri: image_uri,
  image_uri,
  is_online: true,
  account: account(hospital),
});

/** The teleconsultation platform knows a few clinics of each hospital by the ids that they have there. */
const ONLINE = [CLINIC.internal, CLINIC.heart, CLINIC.skin, CLINIC.rehabilitation];

const sources = ['sv1', 'bm1', 'bm3'].flatMap((key) => ONLINE.map((index) => clinicsOf(key)[index]));

export const platformClinics: PlatformClinic[] = sources.map(clinicFrom);

export const platformDoctors: PlatformDoctor[] = sources.flatMap((source) =>
  source.doctors.slice(0, 2).map((doctor) => ({
    id: doctor.id,
    name: doctor.name_th,
    name_en: doctor.name_en,
    title: '',
    profile_picture_url: doctor.image_uri,
    account: source.account,
    clinic: clinicFrom(source),
    me: { like_at: null },
  })),
);

const symptom = (
  id: number,
  name_th: string,
  name_en: string,
  associates: PlatformSymptom[] = [],
): PlatformSymptom => ({
  id,
  name_th,
  name_en,
  associates,
});

/** The second digit of a companion symptom is the place of the clinic in `ONLINE` that treats it. */
export const platformSymptoms: PlatformSymptom[] = [
  symptom(1, 'ไข้ ตัวร้อน', 'Fever', [
    symptom(101, 'ไอ มีเสมหะ', 'Cough with phlegm'),
    symptom(102, 'ปวดเมื่อยตามตัว', 'Aching muscles'),
  ]),
  symptom(2, 'เจ็บหน้าอก', 'Chest pain', [
    symptom(111, 'เหนื่อยง่ายเมื่อเดินขึ้นบันไดหรือออกแรงเพียงเล็กน้อย', 'Out of breath after climbing a few stairs'),
    symptom(112, 'ใจสั่น', 'Palpitations'),
  ]),
  symptom(3, 'ผื่นคันตามผิวหนัง', 'Itchy rash', [symptom(121, 'ผิวแห้งลอก', 'Dry, peeling skin')]),
  symptom(4, 'ปวดหลัง', 'Back pain', [symptom(131, 'ปวดร้าวลงขา', 'Pain down the leg')]),
  symptom(5, 'นอนไม่หลับ', 'Trouble sleeping'),
];

/** Fever with aching muscles may be treated by two clinics of one hospital. */
export const clinicsForSymptom = (id: number): PlatformClinic[] => {
  const places = id === 102 ? [0, 3] : [Math.floor((id % 100) / 10)];
  return platformClinics.filter((_, index) => places.includes(index % ONLINE.length));
};
