import type { Package } from '@/services/types/package';
import { hospitalOf } from './hospitals';
import { day } from '../time';

interface Draft {
  id: number;
  hospital: string;
  picture: string;
  title: [th: string, en: string];
  price: number;
  usual: number;
  items: [th: string, en: string][];
  highlight?: boolean;
}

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
];

export const highlights = new Set(drafts.filter(({ highlight }) => highlight).map(({ id }) => id));

export const packages: Package[] = drafts.map(({ id, hospital, picture, title, price, usual, items }) => {
  const cover = `sandbox://files/cover/${picture}.png`;
  return {
    id,
    title_th: title[0],
    title_en: title[1],
    content_th: `<p>${items.map(([th]) => th).join('<br>')}</p><p>รวมค่าแพทย์และค่าบริการโรงพยาบาลแล้ว</p>`,
    content_en: `<p>${items.map(([, en]) => en).join('<br>')}</p><p>Doctor's fee and hospital service included.</p>`,
    remark_th: 'โปรดนัดหมายล่วงหน้าอย่างน้อย 1 วัน และงดอาหาร 8 ชั่วโมงหากมีการตรวจเลือด',
    remark_en: 'Please book at least one day ahead, and do not eat for 8 hours before a blood test.',
    // The server sends the price as it is to be read.
    real_price: `฿${price.toLocaleString('en')}`,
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
      sale_price: price + index * 1500,
      regular_price: usual + index * 1800,
      price: price + index * 1500,
    })),
  };
});
