/*
 * Holds one history of test values and shapes it into the answers for lab results, vital signs and
 * reports. A position called at, with 0 for the latest, picks the value, and it wraps around when
 * a history is shorter. labGroups and labResults read the same tests and judge them with isNormal,
 * but they write the range and the unit differently. Because the position is shared, the values,
 * vital signs and summaries of one examination fit together.
 */
import type { LabGroups, LabValue } from '@/services/types/health';

type Words = [th: string, en: string];

/**
 * One lab test with its whole history, from which a single value is taken per examination.
 */
interface Test {
  code: string;
  name: string;
  about: Words;
  /**
   * Empty for a test without a unit; the functions below then leave it out or send null.
   */
  unit: string;
  /** The normal range, or the one normal answer. */
  normal: [low: number, high: number] | string;
  /** What was found over the years, the newest first. */
  found: (number | string)[];
}

/**
 * Takes the fields by position to keep the table short. Code and name are both strings, so
 * swapping them would still compile.
 */
const test = (
  code: string,
  name: string,
  about: Words,
  unit: string,
  normal: Test['normal'],
  found: Test['found'],
): Test => ({ code, name, about, unit, normal, found });

/**
 * Histories may differ in length, but none may be empty, as the position is taken modulo the
 * length. Values at the same place belong to the same examination: at 2, haemoglobin is 11.6 and
 * haematocrit 35, both below their ranges.
 */
const tests: Record<string, Test[]> = {
  HEMATOLOGY: [
    test(
      'HB',
      'Hemoglobin',
      [
        'โปรตีนในเม็ดเลือดแดงที่พาออกซิเจนไปทั่วร่างกาย ค่าต่ำอาจหมายถึงภาวะโลหิตจาง',
        'Carries oxygen in the blood. A low value can mean anaemia.',
      ],
      'g/dL',
      [12, 16],
      [12.9, 12.4, 11.6, 11.3, 12.1, 12.6],
    ),
    test(
      'HCT',
      'Hematocrit',
      ['สัดส่วนของเม็ดเลือดแดงในเลือด', 'The share of red cells in the blood.'],
      '%',
      [36, 47],
      [39, 38, 35, 34.2, 37, 38.5],
    ),
    test(
      'WBC',
      'White blood cell count',
      ['เม็ดเลือดขาวช่วยต่อสู้กับการติดเชื้อ', 'White cells fight infections.'],
      '10³/µL',
      [4.5, 10],
      [6.2, 7.1, 5.9, 11.4, 6.8, 6.4],
    ),
    test(
      'PLT',
      'Platelet count',
      ['เกล็ดเลือดช่วยให้เลือดหยุดไหล', 'Platelets stop a bleeding.'],
      '10³/µL',
      [150, 400],
      [248, 262, 255, 301, 244, 239],
    ),
  ],
  'BLOOD CHEMISTRY': [
    test(
      'FBS',
      'Fasting blood sugar',
      [
        'น้ำตาลในเลือดหลังงดอาหาร ใช้คัดกรองเบาหวาน',
        'Sugar in the blood after a night without food. It shows the risk of diabetes.',
      ],
      'mg/dL',
      [70, 99],
      [96, 104, 108, 101, 94, 91],
    ),
    test(
      'HBA1C',
      'HbA1c',
      ['ค่าน้ำตาลสะสมเฉลี่ยในช่วง 3 เดือน', 'The average blood sugar of the last three months.'],
      '%',
      [4, 5.6],
      [5.5, 5.8, 5.9, 5.7, 5.4, 5.3],
    ),
    test(
      'LDL',
      'LDL cholesterol',
      ['ไขมันที่สะสมในผนังหลอดเลือด ควรอยู่ในระดับต่ำ', 'The fat that settles in the arteries. Lower is better.'],
      'mg/dL',
      [0, 129],
      [141, 156, 168, 149, 127, 121],
    ),
    test(
      'HDL',
      'HDL cholesterol',
      ['ไขมันที่ช่วยปกป้องหลอดเลือด ควรอยู่ในระดับสูง', 'The fat that protects the arteries. Higher is better.'],
      'mg/dL',
      [40, 90],
      [58, 55, 52, 54, 60, 61],
    ),
    test(
      'TG',
      'Triglyceride',
      ['ไขมันจากอาหารที่ร่างกายเก็บไว้ใช้', 'Fat from food that the body stores.'],
      'mg/dL',
      [0, 149],
      [118, 162, 187, 171, 122, 109],
    ),
    test(
      'CR',
      'Creatinine',
      ['บอกการทำงานของไต', 'Shows how well the kidneys work.'],
      'mg/dL',
      [0.5, 1.1],
      [0.78, 0.81, 0.76, 0.8, 0.74, 0.75],
    ),
    test(
      'EGFR',
      'Estimated glomerular filtration rate (CKD-EPI)',
      ['อัตราการกรองของไต คำนวณจากค่าครีเอตินิน อายุ และเพศ', 'How fast the kidneys clean the blood.'],
      'mL/min/1.73 m²',
      [90, 140],
      [98, 96, 101, 97, 104, 103],
    ),
    test('ALT', 'ALT (SGPT)', ['เอนไซม์ตับ', 'An enzyme of the liver.'], 'U/L', [0, 35], [24, 31, 42, 38, 22, 20]),
  ],
  'URINE ANALYSIS': [
    test('UCOL', 'Color', ['สีของปัสสาวะ', 'The colour of the urine.'], '', 'Yellow', ['Yellow']),
    test('UPRO', 'Protein', ['ปกติไม่พบโปรตีนในปัสสาวะ', 'Healthy kidneys let no protein through.'], '', 'Negative', [
      'Negative',
      'Negative',
      'Trace',
      'Negative',
    ]),
    test(
      'USG',
      'Specific gravity',
      ['ความเข้มข้นของปัสสาวะ', 'How concentrated the urine is.'],
      '',
      [1.005, 1.03],
      [1.015, 1.02, 1.018, 1.012],
    ),
    test('URBC', 'Red blood cells', ['เม็ดเลือดแดงในปัสสาวะ', 'Red cells in the urine.'], '/HPF', '0-1', [
      '0-1',
      '0-1',
      '3-5',
      '0-1',
    ]),
  ],
  IMMUNOLOGY: [
    test('HBSAG', 'HBsAg', ['การติดเชื้อไวรัสตับอักเสบบี', 'An infection with hepatitis B.'], '', 'Negative', ['Negative']),
    test(
      'TSH',
      'Thyroid stimulating hormone',
      ['ฮอร์โมนที่ควบคุมต่อมไทรอยด์', 'The hormone that steers the thyroid.'],
      'µIU/mL',
      [0.4, 4.2],
      [2.1, 2.4, 4.9, 2.2],
    ),
  ],
};

/**
 * Keeps the order in which the groups are written above. It is also the default choice of
 * labGroups.
 */
export const LAB_GROUPS = Object.keys(tests);

/**
 * Returns null for a test that has no right or wrong, which is different from false for an
 * abnormal value.
 */
const isNormal = ({ normal }: Test, value: number | string): boolean | null => {
  // Nobody judges a colour.
  if (normal === 'Yellow') return null;
  // A text must match exactly, so Trace fails against Negative. Both ends of a range count as
  // normal: with 70 to 99 for blood sugar, 99 would pass, 96 passes and 101 fails.
  return typeof normal === 'string' ? value === normal : Number(value) >= normal[0] && Number(value) <= normal[1];
};

/**
 * Puts range and unit into one text, such as 12-16 g/dL.
 */
const rangeOf = ({ normal, unit }: Test): string => {
  // A lower bound of 0 is falsy and leads to the short form: LDL with 0 and 129 becomes <=129.
  const range = typeof normal === 'string' ? normal : normal[0] ? normal.join('-') : `<=${normal[1]}`;
  // Dropping empty parts avoids a trailing space when there is no unit, so the colour test gives
  // just Yellow.
  return [range, unit].filter(Boolean).join(' ');
};

/** The values of one examination; `at` counts back from the latest. */
export const labGroups = (at: number, groups = LAB_GROUPS, result_date?: string): LabGroups =>
  Object.fromEntries(
    groups.map((group) => [
      group,
      tests[group].map((one): LabValue => {
        // Wraps around by the length of this one test. At 4, haemoglobin with six values gives
        // 12.1, while urine protein with four starts again at its first. A negative position would
        // find nothing and end up as the text undefined.
        const value = one.found[at % one.found.length];
        return {
          code: one.code,
          name_en: one.name,
          description_th: one.about[0],
          description_en: one.about[1],
          is_active: true,
          result_value: String(value),
          pass_result: isNormal(one, value),
          normal_result_value: rangeOf(one),
          ...(result_date && { result_date }),
        };
      }),
    ]),
  );

/** The same values as a single lab request tells them: with units of their own. */
export const labResults = (at: number, groups: string[]) =>
  groups.flatMap((group) =>
    tests[group].map((one) => {
      // The same pick as in labGroups, so both tell the same value for one position. Here the
      // range keeps a lower bound of 0, as in 0 - 129, and carries no unit.
      const value = one.found[at % one.found.length];
      return {
        results: {
          lab_name: one.name,
          result_value: String(value),
          result_unit_name: one.unit || null,
          result_pass: isNormal(one, value),
          normal_result_value: typeof one.normal === 'string' ? one.normal : one.normal.join(' - '),
        },
      };
    }),
  );

/**
 * Takes the same position as labGroups. Blood group and height stay fixed, and everything comes
 * out as text.
 */
export const vitalsAt = (at: number): Record<string, string> => {
  // Wraps by the number of values given. Lists that belong together need the same length and
  // order: sbp and dbp form pairs, and bmi follows from weight and the height of 162 cm, as 61.4 /
  // 1.62² gives 23.4. Whoever changes a weight has to change the bmi at the same place.
  const pick = (...values: (number | string)[]) => String(values[at % values.length]);
  return {
    bloodgrouptype: 'B',
    bmi: pick(23.4, 23.9, 24.6, 24.2, 23.1, 22.8),
    sbp: pick(118, 127, 136, 131, 121, 116),
    dbp: pick(76, 82, 88, 85, 78, 74),
    height: '162',
    pulse: pick(72, 78, 81, 76, 70, 69),
    temperature: pick(36.6, 36.5, 36.8, 36.7),
    // Not every visit measures it.
    waist: pick(78, '', 82, 80),
    weight: pick(61.4, 62.7, 64.5, 63.5, 60.6, 59.8),
  };
};

/**
 * Each text suits the values at its own position. The first speaks of a raised LDL that has
 * improved, which is 141 after 156; the third of mild anaemia and raised blood pressure, which is
 * 11.6 and 136/88. The line breaks differ on purpose of the data: the first text uses \r\n, the
 * others \n.
 */
export const summaries = [
  'ผลตรวจโดยรวมอยู่ในเกณฑ์ดี\r\nไขมัน LDL สูงกว่าเกณฑ์เล็กน้อย แต่ดีขึ้นจากปีก่อน แนะนำให้ลดของทอดและออกกำลังกาย 150 นาทีต่อสัปดาห์\r\nนัดตรวจไขมันซ้ำในอีก 6 เดือน',
  'น้ำตาลในเลือดและไขมันสูงกว่าเกณฑ์\nแนะนำให้ควบคุมอาหาร ลดน้ำหนัก 2–3 กิโลกรัม และตรวจซ้ำในอีก 3 เดือน',
  'พบภาวะโลหิตจางเล็กน้อยและความดันโลหิตค่อนข้างสูง\nแนะนำพบอายุรแพทย์เพื่อตรวจเพิ่มเติม',
];

/**
 * The text goes in as it is, so it has to be valid HTML already.
 */
const paragraph = (text: string) => `<p>${text}</p>`;

/**
 * Built once when the module loads, so all importers share this object. The finding is in English
 * and the doctor's note in Thai.
 */
export const chestXray = {
  name_en: 'CHEST PA UPRIGHT',
  result_detail: paragraph(
    'Heart size is normal. No active pulmonary infiltration. No pleural effusion. Bony thorax is intact.',
  ),
  result_doctor: paragraph('ปอดและหัวใจปกติ'),
};

export const breastScreen = {
  name_en: 'MAMMOGRAM WITH ULTRASOUND BOTH BREASTS',
  result_detail: paragraph(
    'Heterogeneously dense breasts. A 0.6 cm simple cyst at the left upper outer quadrant. No suspicious microcalcification. BI-RADS 2: benign findings.',
  ),
  result_doctor: paragraph('พบถุงน้ำขนาดเล็กที่เต้านมซ้าย ไม่เป็นอันตราย ตรวจซ้ำในอีก 1 ปี'),
};
