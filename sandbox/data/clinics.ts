import type { Clinic, Doctor } from '@/services/types/appointment';
import { hospitals, type Hospital } from './hospitals';

type Names = [th: string, en: string];

const CLINICS: { names: Names; specialty: Names; picture: string }[] = [
  {
    names: ['คลินิกอายุรกรรม', 'Internal Medicine Clinic'],
    specialty: ['อายุรศาสตร์', 'Internal medicine'],
    picture: 'checkup',
  },
  { names: ['คลินิกหัวใจและหลอดเลือด', 'Heart Clinic'], specialty: ['อายุรศาสตร์โรคหัวใจ', 'Cardiology'], picture: 'heart' },
  { names: ['คลินิกกุมารเวชกรรม', 'Children’s Clinic'], specialty: ['กุมารเวชศาสตร์', 'Paediatrics'], picture: 'child' },
  { names: ['คลินิกกระดูกและข้อ', 'Bone and Joint Clinic'], specialty: ['ออร์โธปิดิกส์', 'Orthopaedics'], picture: 'bone' },
  { names: ['คลินิกทันตกรรม', 'Dental Clinic'], specialty: ['ทันตกรรมทั่วไป', 'Dentistry'], picture: 'dental' },
  { names: ['คลินิกจักษุ', 'Eye Clinic'], specialty: ['จักษุวิทยา', 'Ophthalmology'], picture: 'eye' },
];

/** Portraits with an even number show a woman. */
const WOMEN: Names[] = [
  ['พญ. อรอนงค์ เลิศวิริยะ', 'Orn-anong Lertwiriya, M.D.'],
  ['พญ. ศิริพร ชัยมงคล', 'Siriporn Chaimongkol, M.D.'],
  ['พญ. กมลชนก พิพัฒน์ธนากุลชัย', 'Kamolchanok Phiphatthanakunchai, M.D.'],
];
const MEN: Names[] = [
  ['นพ. ธีรพงษ์ วัฒนกิจ', 'Theeraphong Wattanakit, M.D.'],
  ['นพ. ปกรณ์ สุขสวัสดิ์', 'Pakorn Suksawat, M.D.'],
  ['นพ. เกียรติศักดิ์ อัครมหาเดชาวงศ์', 'Kiattisak Akkharamahadechawong, M.D.'],
];

const doctorsOf = (hospital: Hospital, clinicId: number, index: number): Doctor[] => {
  const { names, specialty, picture } = CLINICS[index];
  const clinic = {
    id: clinicId,
    name_th: names[0],
    name_en: names[1],
    image_uri: `sandbox://files/cover/${picture}.png?width=360`,
  };
  return [WOMEN, MEN].map((people, place) => {
    const id = clinicId * 10 + place;
    const [name_th, name_en] = people[(hospital.id + index) % people.length];
    return {
      id,
      name_th,
      name_en,
      image_uri: `sandbox://files/doctor/${id}.png`,
      clinic,
      specialty: { name_th: specialty[0], name_en: specialty[1], image_uri: clinic.image_uri },
      can_online_appointment: true,
    };
  });
};

export const clinics: (Clinic & { doctors: Doctor[]; account: Hospital })[] = hospitals.flatMap((hospital) =>
  CLINICS.map(({ names, picture }, index) => {
    const id = hospital.id * 10 + index;
    return {
      id,
      name_th: names[0],
      name_en: names[1],
      image_uri: `sandbox://files/cover/${picture}.png?width=360`,
      account: hospital,
      is_active: true,
      is_company_checkup: index === 0,
      is_not_specific_appointment: index !== 1,
      doctors: doctorsOf(hospital, id, index),
    };
  }),
);

export const doctors: Doctor[] = clinics.flatMap((clinic) => clinic.doctors);
