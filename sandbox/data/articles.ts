import type { Article } from '@/services/types/home';
import { hospitalOf } from '../data/hospitals';
import { day } from '../time';

interface Draft {
  id: number;
  hospital: string;
  picture: string;
  title: [th: string, en: string];
  paragraphs: [th: string[], en: string[]];
  highlight?: boolean;
}

const html = (paragraphs: string[]) => paragraphs.map((text) => `<p>${text}</p>`).join('\n');

const drafts: Draft[] = [
  {
    id: 301,
    hospital: 'sv1',
    picture: 'heart',
    highlight: true,
    title: ['ความดันโลหิตสูง ภัยเงียบที่วัดได้ที่บ้าน', 'High blood pressure: a silent risk that you can measure at home'],
    paragraphs: [
      [
        'ความดันโลหิตสูงมักไม่มีอาการ แต่เพิ่มความเสี่ยงต่อโรคหัวใจและโรคหลอดเลือดสมอง การวัดที่บ้านอย่างถูกวิธีช่วยให้แพทย์ปรับการรักษาได้แม่นยำขึ้น',
        '<b>วัดอย่างไรให้ถูกต้อง</b><br>นั่งพัก 5 นาที วางแขนระดับหัวใจ วัดตอนเช้าก่อนรับประทานยาและก่อนนอน แล้วจดค่าไว้ทุกครั้ง',
        'หากค่าที่วัดได้สูงกว่า 135/85 มม.ปรอทหลายวันติดต่อกัน ควรปรึกษาแพทย์',
      ],
      [
        'High blood pressure rarely hurts, yet it raises the risk of heart disease and stroke. Good readings from home help your doctor to adjust your treatment.',
        '<b>How to measure</b><br>Rest for five minutes, keep your arm at the height of your heart, measure in the morning before your medicine and again before you go to bed, and write each reading down.',
        'See a doctor if your readings stay above 135/85 mmHg for several days.',
      ],
    ],
  },
  {
    id: 302,
    hospital: 'sv1',
    picture: 'sleep',
    highlight: true,
    title: ['นอนหลับให้ดีขึ้นใน 2 สัปดาห์', 'Sleep better in two weeks'],
    paragraphs: [
      [
        'เข้านอนและตื่นนอนเวลาเดิมทุกวัน งดหน้าจอหนึ่งชั่วโมงก่อนนอน และให้ห้องนอนมืด เงียบ และเย็น',
        'หากยังนอนไม่หลับเกินสามคืนต่อสัปดาห์ แพทย์ช่วยหาสาเหตุได้',
      ],
      [
        'Go to bed and get up at the same time every day, put screens away an hour before, and keep the room dark, quiet and cool.',
        'If you still lie awake more than three nights a week, a doctor can look for the cause.',
      ],
    ],
  },
  {
    id: 303,
    hospital: 'bm1',
    picture: 'food',
    highlight: true,
    title: ['จานสุขภาพ 2:1:1 กินอิ่มโดยน้ำตาลไม่พุ่ง', 'The 2:1:1 plate: eat your fill without a sugar peak'],
    paragraphs: [
      ['แบ่งจานเป็นสี่ส่วน ผักสองส่วน ข้าวหนึ่งส่วน และโปรตีนหนึ่งส่วน เริ่มรับประทานจากผักก่อนเสมอ'],
      [
        'Divide your plate into four: two parts vegetables, one part rice and one part protein. Always start with the vegetables.',
      ],
    ],
  },
  {
    id: 304,
    hospital: 'sv3',
    picture: 'child',
    highlight: true,
    title: [
      'ลูกมีไข้ เมื่อไรควรพามาโรงพยาบาล และเมื่อไรดูแลที่บ้านได้อย่างปลอดภัย',
      'Your child has a fever: when to come to the hospital, and when home is the better place',
    ],
    paragraphs: [
      ['เช็ดตัวด้วยน้ำอุ่นและให้ดื่มน้ำบ่อยๆ พามาพบแพทย์ทันทีเมื่อเด็กซึม หายใจเร็ว ชัก หรืออายุต่ำกว่า 3 เดือน'],
      [
        'Cool the skin with lukewarm water and offer drinks often. Come at once if the child is drowsy, breathes fast, has a fit, or is younger than three months.',
      ],
    ],
  },
  {
    id: 305,
    hospital: 'bm1',
    picture: 'bone',
    title: ['ออฟฟิศซินโดรม: ยืดเหยียด 5 ท่าที่โต๊ะทำงาน', 'Five stretches for people who sit all day'],
    paragraphs: [
      ['ลุกขึ้นยืดทุก 50 นาที เริ่มจากคอ ไหล่ หลัง สะโพก และข้อมือ ค้างไว้ท่าละ 20 วินาที'],
      ['Get up every 50 minutes. Stretch your neck, shoulders, back, hips and wrists, twenty seconds each.'],
    ],
  },
  {
    id: 306,
    hospital: 'sv2',
    picture: 'lungs',
    title: ['ฝุ่น PM2.5 กับปอดของเรา', 'Fine dust and your lungs'],
    paragraphs: [
      ['ตรวจค่าฝุ่นก่อนออกกำลังกายกลางแจ้ง สวมหน้ากากที่แนบใบหน้า และใช้เครื่องฟอกอากาศในห้องนอน'],
      [
        'Look at the dust values before you exercise outside, wear a mask that fits closely, and clean the air in your bedroom.',
      ],
    ],
  },
  {
    id: 307,
    hospital: 'sv1',
    picture: 'eye',
    highlight: true,
    title: ['เบาหวานขึ้นตา ตรวจปีละครั้งป้องกันการมองเห็นได้', 'Diabetes and your eyes: one check a year protects your sight'],
    paragraphs: [
      ['ผู้ป่วยเบาหวานควรตรวจจอประสาทตาปีละครั้ง แม้ยังมองเห็นชัดเจน เพราะระยะแรกไม่มีอาการ'],
      [
        'People with diabetes should have their retina checked every year, even while they see well: the first stage gives no sign.',
      ],
    ],
  },
  {
    id: 308,
    hospital: 'sv1',
    picture: 'lungs',
    title: ['ไข้หวัดใหญ่หรือหวัดธรรมดา สังเกตอย่างไร', 'A cold or the flu? How to tell them apart'],
    paragraphs: [
      ['ไข้หวัดใหญ่มักเริ่มทันที มีไข้สูงและปวดเมื่อยทั้งตัว ผู้สูงอายุและผู้ที่มีโรคประจำตัวควรพบแพทย์ภายใน 48 ชั่วโมง'],
      [
        'The flu mostly begins at once, with a high fever and aching limbs. Older people and people with a long illness should see a doctor within 48 hours.',
      ],
    ],
  },
  {
    id: 309,
    hospital: 'sv1',
    picture: 'food',
    title: ['ลดเค็มวันละนิด ช่วยไตทำงานเบาลง', 'A little less salt every day helps your kidneys'],
    paragraphs: [
      ['ชิมก่อนปรุง ลดน้ำจิ้มและน้ำซุป และเลือกอาหารสดแทนอาหารแปรรูป เป้าหมายคือเกลือไม่เกินหนึ่งช้อนชาต่อวัน'],
      [
        'Taste before you season, leave some of the sauce and the soup, and choose fresh food. Aim for no more than one teaspoon of salt a day.',
      ],
    ],
  },
  {
    id: 310,
    hospital: 'sv1',
    picture: 'bone',
    title: ['ป้องกันการหกล้มในบ้านของผู้สูงอายุ', 'A home in which older people do not fall'],
    paragraphs: [
      ['ติดราวจับในห้องน้ำ เก็บพรมและสายไฟ เพิ่มแสงสว่างทางเดิน และสวมรองเท้าพื้นไม่ลื่น'],
      ['Put handrails into the bathroom, clear away rugs and cables, light the way at night and wear shoes that grip.'],
    ],
  },
  {
    id: 311,
    hospital: 'sv1',
    picture: 'dental',
    title: ['เหงือกเลือดออกบ่อย สัญญาณที่ไม่ควรมองข้าม', 'Bleeding gums are a sign worth heeding'],
    paragraphs: [
      ['แปรงฟันด้วยขนแปรงนุ่มวันละสองครั้ง ใช้ไหมขัดฟัน และพบทันตแพทย์ทุกหกเดือน'],
      ['Brush softly twice a day, clean between your teeth and see a dentist every six months.'],
    ],
  },
];

export const highlights = new Set(drafts.filter(({ highlight }) => highlight).map(({ id }) => id));

export const articles: Article[] = drafts.map(({ id, hospital, picture, title, paragraphs }, index) => ({
  id,
  title_th: title[0],
  title_en: title[1],
  content_th: html(paragraphs[0]),
  content_en: html(paragraphs[1]),
  cover_image_thumbnail_uri: `sandbox://files/cover/${picture}.png?width=360`,
  cover_image_medium_uri: `sandbox://files/cover/${picture}.png`,
  website_created_at: `${day(-4 * index - 2)}T03:00:00.000000Z`,
  account: hospitalOf(hospital),
}));
