/*
 * Turns one nested table of complaints into a grouped list to choose from and a lookup from a
 * symptom to its clinics. Ids are not written down but come from the place in the table, and the
 * grouping and the lookup both rely on them. The clinics stay out of the grouped list and are
 * reached through clinicsFor.
 */
import type { Symptom, SymptomGroup } from '@/services/types/appointment';
import { CLINIC } from './clinics';

/**
 * Taken from the keys of CLINIC, so a clinic name in the table that does not exist there fails to
 * compile.
 */
type ClinicName = keyof typeof CLINIC;
type Names = [th: string, en: string];
/**
 * The order of the clinics is kept up to the result of clinicsFor. The list may be empty.
 */
type SymptomDraft = [names: Names, clinics: ClinicName[]];

/**
 * Order matters: moving or inserting a group or a symptom changes the ids after it, so new ones
 * are best added at the end. The picture is a plain string and a file name, which the compiler
 * does not check, and it need not match a clinic: the children's group uses the picture child and
 * the clinic children.
 */
const drafts: [names: Names, picture: string, symptoms: SymptomDraft[]][] = [
  [
    ['ไข้และอาการทั่วไป', 'Fever and general symptoms'],
    'checkup',
    [
      [['มีไข้ ปวดเมื่อยตามตัว', 'Fever and aching body'], ['internal']],
      [
        ['อ่อนเพลีย เหนื่อยง่าย', 'Tired all the time'],
        ['internal', 'heart', 'sleep'],
      ],
      [
        ['น้ำหนักลดโดยไม่ทราบสาเหตุ', 'Losing weight without a reason'],
        ['internal', 'digestion'],
      ],
      // No hospital of the group treats these: the app has to send the patient to the screening unit.
      [['ถูกสัตว์มีพิษกัดหรือต่อย', 'Bitten or stung by a venomous animal'], []],
    ],
  ],
  [
    ['หัวใจและทรวงอก', 'Heart and chest'],
    'heart',
    [
      [['เจ็บแน่นหน้าอก', 'Tightness in the chest'], ['heart']],
      [['ใจสั่น', 'Pounding heart'], ['heart']],
      [
        ['ไอเรื้อรัง', 'Cough that stays'],
        ['lungs', 'ear', 'internal'],
      ],
    ],
  ],
  [
    ['ศีรษะและระบบประสาท', 'Head and nerves'],
    'brain',
    [
      [['ปวดศีรษะ ไมเกรน', 'Headache or migraine'], ['brain']],
      [
        ['เวียนศีรษะ บ้านหมุน', 'Dizziness'],
        ['brain', 'ear'],
      ],
      [
        ['ชาปลายมือปลายเท้า', 'Numb hands or feet'],
        ['brain', 'bone'],
      ],
    ],
  ],
  [
    ['กระดูก ข้อ และกล้ามเนื้อ', 'Bones, joints and muscles'],
    'bone',
    [
      [
        ['ปวดหลัง ปวดเอว', 'Back pain'],
        ['bone', 'rehabilitation'],
      ],
      [
        ['ปวดเข่า', 'Knee pain'],
        ['bone', 'rehabilitation'],
      ],
      [['ออฟฟิศซินโดรม ปวดคอ บ่า ไหล่', 'Stiff neck and shoulders from office work'], ['rehabilitation']],
    ],
  ],
  [
    ['ท้องและระบบขับถ่าย', 'Stomach and digestion'],
    'food',
    [
      [
        ['ปวดท้อง', 'Stomach ache'],
        ['digestion', 'internal'],
      ],
      [['ท้องเสีย', 'Diarrhoea'], ['digestion']],
      [['กรดไหลย้อน แสบร้อนกลางอก', 'Heartburn'], ['digestion']],
    ],
  ],
  [
    ['ตา', 'Eyes'],
    'eye',
    [
      [['ตามัว มองเห็นไม่ชัด', 'Blurred sight'], ['eye']],
      [['ตาแดง เคืองตา', 'Red or itching eyes'], ['eye']],
    ],
  ],
  [
    ['หู คอ จมูก', 'Ears, nose and throat'],
    'ear',
    [
      [
        ['เจ็บคอ', 'Sore throat'],
        ['ear', 'internal'],
      ],
      [['คัดจมูก ภูมิแพ้', 'Blocked nose or allergy'], ['ear']],
    ],
  ],
  [
    ['ผิวหนัง ผม และเล็บ', 'Skin, hair and nails'],
    'skin',
    [
      [['ผื่นคัน', 'Itching rash'], ['skin']],
      [['ผมร่วง', 'Hair loss'], ['skin']],
    ],
  ],
  [
    ['สุขภาพผู้หญิง', 'Women’s health'],
    'women',
    [
      [['ประจำเดือนมาไม่ปกติ', 'Irregular periods'], ['women']],
      [['ฝากครรภ์', 'Care during pregnancy'], ['women']],
    ],
  ],
  [
    ['เด็ก', 'Children'],
    'child',
    [
      [['เด็กมีไข้', 'Child with a fever'], ['children']],
      [['พัฒนาการช้า', 'Slow development'], ['children']],
    ],
  ],
  [['ฟันและช่องปาก', 'Teeth and mouth'], 'dental', [[['ปวดฟัน', 'Toothache'], ['dental']]]],
  [
    ['การนอน', 'Sleep'],
    'sleep',
    [
      [
        ['นอนกรน หยุดหายใจขณะหลับ', 'Snoring or pauses in breathing'],
        ['sleep', 'ear'],
      ],
    ],
  ],
  [
    ['ทางเดินหายใจ', 'Breathing'],
    'lungs',
    [
      [
        ['หายใจลำบาก หอบเหนื่อย', 'Short of breath'],
        ['lungs', 'heart'],
      ],
    ],
  ],
];

/**
 * Gives groups and symptoms the same two name fields from a pair.
 */
const named = ([name_th, name_en]: Names) => ({ name_th, name_en });

/**
 * Flattens the groups into one list and stores the group in the hundreds of the id. Dizziness is
 * the second entry of the third group: (2 + 1) * 100 + 1 = 301. A group can hold at most 100
 * symptoms before its ids run into those of the next.
 */
const symptoms: (Symptom & { id: number; clinics: ClinicName[] })[] = drafts.flatMap(([, , entries], group) =>
  entries.map(([names, clinics], place) => ({ id: (group + 1) * 100 + place, ...named(names), clinics })),
);

/**
 * Finds the symptoms of a group by undoing the id: 301 / 100 rounded down is 3, the id of the
 * third group. The clinics field is taken off each symptom by destructuring, which makes a copy
 * and leaves the full entry in place for clinicsFor.
 */
export const symptomGroups: (SymptomGroup & { id: number })[] = drafts.map(([names, picture], group) => ({
  id: group + 1,
  ...named(names),
  image_uri: `sandbox://files/cover/${picture}.png?width=360`,
  symptoms: symptoms
    .filter(({ id }) => Math.floor(id / 100) === group + 1)
    .map(({ clinics: _, ...symptom }) => symptom),
}));

/** Places in a hospital's list of clinics. */
export const clinicsFor = (symptomId: string): number[] | undefined =>
  symptoms.find(({ id }) => String(id) === symptomId)?.clinics.map((name) => CLINIC[name]);
