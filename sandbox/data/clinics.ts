/*
 * Crosses fourteen clinic templates with the hospitals to build two flat lists, `clinics` and
 * `doctors`, once when the module loads. Each clinic gets an id from its hospital and its
 * template's position, and `doctorsOf` then staffs it; `doctors` only flattens those staff lists.
 * The position in `CLINICS` holds everything together, since it feeds the ids, the choice of
 * doctors' names and the numbers in `CLINIC`.
 */
import type { Clinic, Doctor } from '@/services/types/appointment';
import { hospitals, type Hospital } from './hospitals';

type Names = [th: string, en: string];

interface Draft {
  names: Names;
  specialty: Names;
  picture: string;
  /** How many doctors see patients there; two where nothing else is said. */
  staff?: number;
}

/**
 * `CLINIC` repeats these positions by hand and the ids are computed from them. A clinic inserted
 * in the middle would shift the ids of those after it, so add new ones at the end and extend
 * `CLINIC` to match.
 */
const CLINICS: Draft[] = [
  {
    names: ['คลินิกอายุรกรรม', 'Internal Medicine Clinic'],
    specialty: ['อายุรศาสตร์', 'Internal medicine'],
    picture: 'checkup',
    staff: 10,
  },
  {
    names: ['คลินิกหัวใจและหลอดเลือด', 'Heart Clinic'],
    specialty: ['อายุรศาสตร์โรคหัวใจ', 'Cardiology'],
    picture: 'heart',
    staff: 3,
  },
  { names: ['คลินิกกุมารเวชกรรม', 'Children’s Clinic'], specialty: ['กุมารเวชศาสตร์', 'Paediatrics'], picture: 'child' },
  { names: ['คลินิกกระดูกและข้อ', 'Bone and Joint Clinic'], specialty: ['ออร์โธปิดิกส์', 'Orthopaedics'], picture: 'bone' },
  { names: ['คลินิกทันตกรรม', 'Dental Clinic'], specialty: ['ทันตกรรมทั่วไป', 'Dentistry'], picture: 'dental' },
  { names: ['คลินิกจักษุ', 'Eye Clinic'], specialty: ['จักษุวิทยา', 'Ophthalmology'], picture: 'eye' },
  {
    names: ['คลินิกหู คอ จมูก', 'Ear, Nose and Throat Clinic'],
    specialty: ['โสต ศอ นาสิกวิทยา', 'Otolaryngology'],
    picture: 'ear',
  },
  { names: ['คลินิกผิวหนัง', 'Skin Clinic'], specialty: ['ตจวิทยา', 'Dermatology'], picture: 'skin' },
  {
    names: ['คลินิกสูตินรีเวช', 'Women’s Health Clinic'],
    specialty: ['สูติศาสตร์และนรีเวชวิทยา', 'Obstetrics and gynaecology'],
    picture: 'women',
  },
  {
    names: ['คลินิกระบบประสาทและสมอง', 'Brain and Nerve Clinic'],
    specialty: ['ประสาทวิทยา', 'Neurology'],
    picture: 'brain',
  },
  {
    names: ['คลินิกทางเดินอาหารและตับ', 'Digestive and Liver Clinic'],
    specialty: ['อายุรศาสตร์โรคระบบทางเดินอาหาร', 'Gastroenterology'],
    picture: 'food',
  },
  {
    names: ['คลินิกปอดและระบบทางเดินหายใจ', 'Lung Clinic'],
    specialty: ['อายุรศาสตร์โรคระบบการหายใจ', 'Pulmonology'],
    picture: 'lungs',
  },
  {
    names: ['คลินิกเวชศาสตร์ฟื้นฟูและกายภาพบำบัด', 'Rehabilitation and Physiotherapy Clinic'],
    specialty: ['เวชศาสตร์ฟื้นฟู', 'Rehabilitation medicine'],
    picture: 'exercise',
  },
  { names: ['คลินิกการนอนหลับ', 'Sleep Clinic'], specialty: ['เวชศาสตร์การนอนหลับ', 'Sleep medicine'], picture: 'sleep' },
];

/** Places in the list above, for what speaks of one clinic at every hospital. */
export const CLINIC = {
  internal: 0,
  heart: 1,
  children: 2,
  bone: 3,
  dental: 4,
  eye: 5,
  ear: 6,
  skin: 7,
  women: 8,
  brain: 9,
  digestion: 10,
  lungs: 11,
  rehabilitation: 12,
  sleep: 13,
} as const;

/** Portraits with an even number show a woman. */
const WOMEN: Names[] = [
  ['พญ. อรอนงค์ เลิศวิริยะ', 'Orn-anong Lertwiriya, M.D.'],
  ['พญ. ศิริพร ชัยมงคล', 'Siriporn Chaimongkol, M.D.'],
  ['พญ. กมลชนก พิพัฒน์ธนากุลชัย', 'Kamolchanok Phiphatthanakunchai, M.D.'],
  ['พญ. ดารณี ศรีวัฒนา', 'Daranee Sriwattana, M.D.'],
  ['พญ. วิภาวี ตันติกุล', 'Wipawee Tantikul, M.D.'],
];
const MEN: Names[] = [
  ['นพ. ธีรพงษ์ วัฒนกิจ', 'Theeraphong Wattanakit, M.D.'],
  ['นพ. ปกรณ์ สุขสวัสดิ์', 'Pakorn Suksawat, M.D.'],
  ['นพ. เกียรติศักดิ์ อัครมหาเดชาวงศ์', 'Kiattisak Akkharamahadechawong, M.D.'],
  ['นพ. สุรชัย เจริญผล', 'Surachai Charoenphon, M.D.'],
  ['นพ. อนุชา บุญรอด', 'Anucha Boonrod, M.D.'],
];

/** Up to ten of a hospital's clinics have the shorter ids. */
const idOf = (hospital: Hospital, index: number): number => hospital.id * (index < 10 ? 10 : 100) + index;

const doctorsOf = (hospital: Hospital, clinicId: number, index: number): Doctor[] => {
  // Ten, three and twelve times the default two make 37 doctors at each hospital.
  const { names, specialty, picture, staff = 2 } = CLINICS[index];
  // A short form of the clinic without its `doctors`, so that a doctor does not lead back to the
  // list he stands in and the data has no cycle. The doctors of one clinic share this one object.
  const clinic = {
    id: clinicId,
    name_th: names[0],
    name_en: names[1],
    image_uri: `sandbox://files/cover/${picture}.png?width=360`,
  };
  return Array.from({ length: staff }, (_, place) => {
    // The place takes the last digit, so a clinic can have at most ten doctors before ids run into
    // the next clinic. Heart clinic 1011 has doctors 10110 to 10112. A doctor and a clinic may
    // carry the same number, as 10110 does, so look each up in its own list.
    const id = clinicId * 10 + place;
    // An even place gives an even id, because the clinic's part is a multiple of ten. This keeps
    // the names in step with the portraits.
    const people = place % 2 ? MEN : WOMEN;
    // Places 0 and 1 share one index, 2 and 3 the next, so ten doctors use up both lists of five
    // without a repeat. At hospital 101, clinic 0, place 3 gives (101 + 0 + 1) % 5 = 2, the third
    // of `MEN`.
    const [name_th, name_en] = people[(hospital.id + index + (place >> 1)) % people.length];
    return {
      id,
      name_th,
      name_en,
      image_uri: `sandbox://files/doctor/${id}.png`,
      clinic,
      specialty: { name_th: specialty[0], name_en: specialty[1], image_uri: clinic.image_uri },
      // The third doctor of a clinic takes bookings at the clinic's desk alone.
      can_online_appointment: place !== 2,
      works: [
        { workplace: hospital.name_th, position: `แพทย์ประจำ${names[0]}`, start_year: 2561 + place },
        { workplace: 'โรงพยาบาลศิริวัฒน์', position: 'แพทย์ประจำบ้าน', start_year: 2557, end_year: 2560 + place },
      ],
      studies: [
        { education: `วุฒิบัตร ${specialty[0]}`, institution: 'แพทยสภา' },
        { education: 'แพทยศาสตรบัณฑิต', institution: 'มหาวิทยาลัยวิทยเวช' },
      ],
    };
  });
};

export const clinics: (Clinic & { id: number; doctors: Doctor[]; account: Hospital })[] = hospitals.flatMap(
  (hospital) =>
    CLINICS.map(({ names, picture }, index) => {
      // Hospital 101 gets 1010 to 1019 for its first ten clinics and 10110 to 10113 for the other
      // four.
      const id = idOf(hospital, index);
      return {
        id,
        name_th: names[0],
        name_en: names[1],
        image_uri: `sandbox://files/cover/${picture}.png?width=360`,
        account: hospital,
        is_active: true,
        is_company_checkup: index === CLINIC.internal,
        is_not_specific_appointment: index !== CLINIC.heart,
        doctors: doctorsOf(hospital, id, index),
      };
    }),
);

export const doctors: Doctor[] = clinics.flatMap((clinic) => clinic.doctors);

/** The clinics of one hospital, in the order of `CLINIC`. */
export const clinicsOf = (accountKey: string) => clinics.filter(({ account }) => account.key === accountKey);
