/*
 * Expands short drafts into the health packages on sale, with texts, prices, dates and items in
 * the shape of `Package`. `highlights` and `suggested` pick packages by id, and `clinicOf` goes
 * back to the draft to find where a package is used, since the finished package does not carry its
 * clinic. The packages are built once on loading, so their dates stay as they were then, unlike
 * those of the orders.
 */
import type { Package } from '@/services/types/package';
import { CLINIC, clinicsOf } from './clinics';
import { hospitalOf } from './hospitals';
import { day } from '../time';

interface Draft {
  /**
   * Item ids and orders build on this number, so changing it breaks the orders that name its
   * items.
   */
  id: number;
  /**
   * A hospital key such as `sv1`. It has to exist in `hospitals`, or the package ends up without
   * an account.
   */
  hospital: string;
  picture: string;
  title: [th: string, en: string];
  /**
   * The price of the first item; each further item costs 1500 more.
   */
  price: number;
  /**
   * The regular price of the first item, which grows by 1800 with each further item.
   */
  usual: number;
  items: [th: string, en: string][];
  highlight?: boolean;
  /** Where the visit is booked; the person chooses a clinic when it is absent. */
  clinic?: keyof typeof CLINIC;
  /** Sold at the usual price: the server then sends a sale price of zero. */
  noSale?: boolean;
  /**
   * Copied onto every item of the package. Without it the items' condition notes are undefined.
   */
  note?: [th: string, en: string];
}

/**
 * The order here is the order of `packages`. Items take their ids from their place, so add new
 * ones at the end of a package.
 */
const drafts: Draft[] = [
  {
    id: 401,
    hospital: 'sv1',
    picture: 'checkup',
    highlight: true,
    title: ['ตรวจสุขภาพประจำปี อายุ 30–49 ปี', 'Annual check-up, age 30 to 49'],
    price: 4900,
    usual: 7200,
    items: [
      ['โปรแกรมมาตรฐาน 18 รายการ', 'Standard, 18 tests'],
      ['โปรแกรมมาตรฐาน พร้อมอัลตราซาวด์ช่องท้อง', 'Standard with abdominal ultrasound'],
    ],
  },
  {
    id: 402,
    hospital: 'sv1',
    picture: 'heart',
    highlight: true,
    title: ['คัดกรองหัวใจ เดินสายพานพร้อมพบแพทย์เฉพาะทาง', 'Heart screening with treadmill test and specialist'],
    price: 6500,
    usual: 8900,
    items: [['ตรวจสมรรถภาพหัวใจขณะออกกำลังกาย', 'Exercise stress test']],
    clinic: 'heart',
    note: ['งดชา กาแฟ และบุหรี่ 12 ชั่วโมงก่อนตรวจ', 'No tea, coffee or smoking for 12 hours before the test'],
  },
  {
    id: 403,
    hospital: 'bm1',
    picture: 'vaccine',
    highlight: true,
    title: ['วัคซีนไข้หวัดใหญ่ 4 สายพันธุ์', 'Influenza vaccine, 4 strains'],
    price: 690,
    usual: 890,
    items: [
      ['1 เข็ม สำหรับผู้ใหญ่', 'One dose, adult'],
      ['1 เข็ม สำหรับเด็กอายุ 6 เดือนขึ้นไป', 'One dose, child from 6 months'],
    ],
  },
  {
    id: 404,
    hospital: 'bm1',
    picture: 'dental',
    highlight: true,
    title: ['ขูดหินปูนและขัดฟัน', 'Dental scaling and polishing'],
    price: 1200,
    usual: 1500,
    items: [['1 ครั้ง', 'One visit']],
  },
  {
    id: 405,
    hospital: 'sv3',
    picture: 'child',
    highlight: true,
    title: ['วัคซีนเด็กแรกเกิดถึง 1 ปี', 'Vaccines for the first year of life'],
    price: 12900,
    usual: 15400,
    items: [['ครบทุกเข็มตามกำหนด', 'Every dose on schedule']],
  },
  {
    id: 406,
    hospital: 'sv1',
    picture: 'eye',
    highlight: true,
    title: ['ตรวจตาและวัดสายตา', 'Eye examination'],
    price: 1500,
    usual: 1900,
    items: [['1 ครั้ง', 'One visit']],
  },
  {
    id: 407,
    hospital: 'sv1',
    picture: 'bone',
    highlight: true,
    title: ['ตรวจความหนาแน่นกระดูก', 'Bone density scan'],
    price: 2200,
    usual: 2800,
    items: [['1 ครั้ง', 'One visit']],
  },
  {
    id: 408,
    hospital: 'sv1',
    picture: 'women',
    title: ['คัดกรองมะเร็งเต้านม แมมโมแกรมพร้อมอัลตราซาวด์', 'Breast screening, mammogram with ultrasound'],
    price: 3890.5,
    usual: 4500,
    items: [['1 ครั้ง', 'One visit']],
    clinic: 'women',
  },
  {
    id: 409,
    hospital: 'sv1',
    picture: 'sleep',
    title: ['ตรวจการนอนหลับที่บ้าน', 'Sleep test at home'],
    price: 7900,
    usual: 7900,
    items: [['1 คืน', 'One night']],
    noSale: true,
    clinic: 'sleep',
  },
  {
    id: 410,
    hospital: 'sv1',
    picture: 'vaccine',
    title: ['วัคซีนงูสวัด', 'Shingles vaccine'],
    price: 6200,
    usual: 6900,
    items: [
      ['1 เข็ม', 'One dose'],
      ['2 เข็ม', 'Two doses'],
    ],
  },
  {
    id: 411,
    hospital: 'sv1',
    picture: 'skin',
    title: ['ตรวจไฝและมะเร็งผิวหนัง', 'Mole and skin cancer check'],
    price: 1800,
    usual: 2300,
    items: [['1 ครั้ง', 'One visit']],
  },
  {
    id: 412,
    hospital: 'sv1',
    picture: 'brain',
    title: ['คัดกรองความจำผู้สูงอายุ', 'Memory check for seniors'],
    price: 2500,
    usual: 3200,
    items: [['1 ครั้ง', 'One visit']],
  },
  {
    id: 413,
    hospital: 'bm3',
    picture: 'checkup',
    highlight: true,
    title: [
      'โปรแกรมตรวจสุขภาพผู้สูงอายุแบบครอบคลุมพร้อมคัดกรองมะเร็งและโรคหัวใจ สำหรับผู้ที่มีอายุตั้งแต่ 60 ปีขึ้นไป',
      'Comprehensive senior health check with cancer and heart screening for everybody aged 60 and over',
    ],
    price: 128900.75,
    usual: 156000,
    items: [
      [
        'โปรแกรมครอบคลุม 64 รายการ พร้อมตรวจคลื่นเสียงสะท้อนหัวใจและส่องกล้องลำไส้ใหญ่',
        'All 64 tests with echocardiogram and colonoscopy',
      ],
      ['โปรแกรมครอบคลุมสำหรับคู่สมรส ห้องพักส่วนตัว 1 คืน', 'The whole programme for a couple, private room for one night'],
    ],
    clinic: 'rehabilitation',
    note: [
      'งดอาหารและเครื่องดื่มทุกชนิดยกเว้นน้ำเปล่าอย่างน้อย 12 ชั่วโมง และต้องมีญาติมาด้วยในวันตรวจ',
      'Nothing to eat or drink but water for 12 hours, and a relative has to come along on the day',
    ],
  },
];

/** What the hospitals suggest to whoever is signed in. */
export const suggested = new Set([402, 403, 405, 407, 408, 410, 411, 412, 413]);

/**
 * Derived from the flag in the drafts, so it cannot name a package that does not exist.
 * `suggested` is written by hand and has to be kept in step. The two overlap: 402 is in both, 401
 * only highlighted and 408 only suggested.
 */
export const highlights = new Set(drafts.filter(({ highlight }) => highlight).map(({ id }) => id));

/**
 * The type makes `package_items` required, so that code using this list need not check for it.
 */
export const packages: (Package & Required<Pick<Package, 'package_items'>>)[] = drafts.map((draft) => {
  const { id, hospital, picture, title, price, usual, items, noSale, note } = draft;
  const cover = `sandbox://files/cover/${picture}.png`;
  // The shown price has two decimals only if the amount has a fraction: 4900 reads ฿4,900 and
  // 3890.5 reads ฿3,890.50. It covers the first item alone. Package 401 has items 4010 at 4900
  // instead of 7200 and 4011 at 6400 instead of 9000. For 409, `noSale` sets the sale price to 0
  // while `price` stays 7900, so a sale price of 0 must not be read as free.
  return {
    id,
    title_th: title[0],
    title_en: title[1],
    content_th: `<p>${items.map(([th]) => th).join('<br>')}</p><p>รวมค่าแพทย์และค่าบริการโรงพยาบาลแล้ว</p>`,
    content_en: `<p>${items.map(([, en]) => en).join('<br>')}</p><p>Doctor's fee and hospital service included.</p>`,
    remark_th: 'โปรดนัดหมายล่วงหน้าอย่างน้อย 1 วัน และงดอาหาร 8 ชั่วโมงหากมีการตรวจเลือด',
    remark_en: 'Please book at least one day ahead, and do not eat for 8 hours before a blood test.',
    // The server sends the price as it is to be read.
    real_price: `฿${price.toLocaleString('en', { minimumFractionDigits: price % 1 ? 2 : 0 })}`,
    cover_image_uri: cover,
    cover_image_large_uri: cover,
    cover_image_thumbnail_uri: `${cover}?width=360`,
    purchase_start_date: day(-30),
    purchase_end_date: day(60),
    usage_start_date: day(-30),
    usage_end_date: day(180),
    account: hospitalOf(hospital),
    package_items: items.map(([title_th, title_en], index) => ({
      id: id * 10 + index,
      title_th,
      title_en,
      condition_note_th: note?.[0],
      condition_note_en: note?.[1],
      sale_price: noSale ? 0 : price + index * 1500,
      regular_price: usual + index * 1800,
      price: price + index * 1500,
    })),
  };
});

/** The clinic of the package's hospital at which a buyer is seen. */
export const clinicOf = (packageId: Package['id']) => {
  // An id that no draft has makes this line throw, because undefined cannot be taken apart.
  const { clinic, hospital } = drafts.find(({ id }) => id === packageId)!;
  // Works because `clinicsOf` keeps the order of `CLINIC`. Package 402 asks for `heart` at `sv1`,
  // position 1, and gets clinic 1011. Package 404 names no clinic and gives null, even though its
  // picture is `dental`.
  return clinic ? clinicsOf(hospital)[CLINIC[clinic]] : null;
};
