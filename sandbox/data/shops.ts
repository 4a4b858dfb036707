import type { Shop } from '@/services/types/home';

/** The groups' own shops. Some sell on several marketplaces. */
export const shops: Shop[] = [
  {
    id: 901,
    name_th: 'ร้านยาซอร์วานา ออนไลน์',
    name_en: 'Sorvana Pharmacy Online',
    detail_th: 'ยา วิตามิน และเวชภัณฑ์ ส่งถึงบ้าน',
    detail_en: 'Medicine, vitamins and supplies, sent to your home',
    image_uri: 'sandbox://files/hospital/sv1.png',
    link_uri: '',
    channels: [
      {
        id: 1,
        name_th: 'ซอร์วานา สุขุมวิท',
        name_en: 'Sorvana Sukhumvit',
        image_uri: 'sandbox://files/hospital/sv1.png',
        link_uri: 'sandbox://pages/offer/pharmacy-sv1',
      },
      {
        id: 2,
        name_th: 'ซอร์วานา เชียงใหม่',
        name_en: 'Sorvana Chiang Mai',
        image_uri: 'sandbox://files/hospital/sv2.png',
        link_uri: 'sandbox://pages/offer/pharmacy-sv2',
      },
    ],
  },
  {
    id: 902,
    name_th: 'เบลโมรา เวลเนส',
    name_en: 'Belmora Wellness',
    detail_th: 'แพ็กเกจตรวจสุขภาพและบัตรของขวัญ',
    detail_en: 'Check-up packages and gift cards',
    image_uri: 'sandbox://files/hospital/bm1.png',
    link_uri: 'sandbox://pages/offer/wellness',
    channels: [],
  },
  {
    id: 903,
    name_th: 'ร้านอุปกรณ์ดูแลผู้ป่วยและผู้สูงอายุที่บ้าน',
    name_en: 'Home care for patients and older people',
    detail_th: 'เตียง รถเข็น ไม้เท้า และที่นอนลม ให้เช่าและจำหน่าย พร้อมบริการติดตั้งถึงบ้าน',
    detail_en: 'Beds, wheelchairs, canes and air mattresses, for sale or for rent, set up in your home',
    image_uri: null,
    link_uri: 'sandbox://pages/offer/homecare',
  },
];
