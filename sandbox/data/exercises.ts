/*
 * Turns three drafts of exercise courses into two views of the same videos. `videos` holds the
 * full list of each category under its id as a string, and `categories` shows each category with
 * its total and its first few videos. The map has to be built first, because `categories` reads it
 * while the module loads.
 */
import type { FitVideo, FitVideoCategory } from '@/services/types/home';

interface Draft {
  id: number;
  name: [th: string, en: string];
  picture: string;
  videos: [th: string, en: string][];
}

/**
 * The place of a video in its list becomes part of its id, so new videos belong at the end.
 */
const drafts: Draft[] = [
  {
    id: 801,
    name: ['ยืดเหยียดทุกเช้า', 'Morning stretches'],
    picture: 'exercise',
    videos: [
      ['ปลุกร่างกายใน 5 นาที', 'Awake in five minutes'],
      ['คลายหลังและสะโพก', 'Loosen back and hips'],
    ],
  },
  {
    id: 802,
    name: ['เสริมความแข็งแรงและการทรงตัวสำหรับผู้สูงอายุ', 'Strength and balance for older people'],
    picture: 'bone',
    videos: [
      ['ลุกนั่งจากเก้าอี้อย่างปลอดภัย', 'Up from the chair, safely'],
      [
        'ยืนขาเดียวข้างเคาน์เตอร์ครัว ฝึกทรงตัววันละ 3 นาทีเพื่อป้องกันการหกล้ม',
        'On one leg beside the kitchen counter: three minutes a day that keep you from falling',
      ],
      ['เดินต่อส้นเท้า', 'Heel to toe'],
      ['ยกส้นเท้า เพิ่มแรงน่อง', 'Heel raises for strong calves'],
      ['บริหารต้นขาขณะนั่ง', 'Thighs, while you sit'],
      ['หมุนข้อเท้าคลายบวม', 'Ankle circles against swelling'],
      ['กางแขน เปิดอก หายใจลึก', 'Open your chest and breathe'],
      ['บีบลูกบอล เพิ่มแรงมือ', 'Squeeze a ball for a firm grip'],
      ['ก้าวขึ้นลงบันไดหนึ่งขั้น', 'One step up, one step down'],
      ['ยืดน่องกับผนัง', 'Calf stretch at the wall'],
      ['เต้นเบาๆ ตามเพลงโปรด', 'Sway to a song you love'],
      ['ผ่อนคลายก่อนนอน', 'Wind down before bed'],
    ],
  },
  {
    id: 803,
    name: ['หัวใจแข็งแรง', 'For your heart'],
    picture: 'heart',
    videos: [
      ['เดินเร็วอยู่กับที่ 10 นาที', 'A brisk walk on the spot, ten minutes'],
      ['คาร์ดิโอเบาๆ ไม่กระโดด', 'Gentle cardio without a jump'],
      ['หายใจช้า ลดความดัน', 'Slow breaths for calmer blood pressure'],
    ],
  },
];

/** How many a category brings along itself. */
const FEW = 2;

/**
 * Ids leave room for a hundred videos in a category: 802 has 80200 to 80211. The same number ends
 * the link.
 */
const videosOf = ({ id, picture, videos }: Draft): FitVideo[] =>
  videos.map(([name_th, name_en], index) => ({
    id: id * 100 + index,
    name_th,
    name_en,
    image_th_uri: `sandbox://files/cover/${picture}.png?width=360`,
    image_en_uri: `sandbox://files/cover/${picture}.png?width=360`,
    link_uri: `https://www.youtube.com/watch?v=Vitaro${id * 100 + index}`,
  }));

export const videos = new Map(drafts.map((draft) => [String(draft.id), videosOf(draft)]));

export const categories: FitVideoCategory[] = drafts.map(({ id, name: [name_th, name_en] }) => {
  // The lookup cannot miss, since the map was filled from these same drafts and with the same
  // `String(id)` key.
  const all = videos.get(String(id))!;
  // `videos_count` is the full number and not the length of `videos`: category 802 reports 12 but
  // carries 2.
  return { id, name_th, name_en, videos_count: all.length, videos: all.slice(0, FEW) };
});
