/*
 * Builds the contact card of a hospital from its key. `contactOf` joins the hospital's record and
 * a common telephone number with the address from `drafts`, and adds a map and opening hours only
 * where such an address exists.
 */
import type { HospitalContact } from '@/services/types/home';
import { hospitalOf } from './hospitals';

/**
 * Returns a whole `iframe` element as a string and not a bare address, so `map_url` has to be
 * rendered as HTML.
 */
const map = (key: string): string =>
  `<iframe src="sandbox://pages/map/${key}" width="600" height="450" style="border:0;" allowfullscreen="" loading="lazy"></iframe>`;

/**
 * Keyed by hospital key; `bm2` has no entry, and its card ends after the telephone number.
 * Addresses run over two or three lines, and `sv2` breaks them with `\r\n` where the others use
 * `\n`, so code that splits them must accept both.
 */
const drafts: Record<string, Omit<HospitalContact, 'account' | 'map_url'>> = {
  sv1: {
    address_th: '88 ถนนสุขุมวิท แขวงคลองเตยเหนือ\nเขตวัฒนา กรุงเทพมหานคร 10110',
    address_en: '88 Sukhumvit Road, Khlong Toei Nuea\nWatthana, Bangkok 10110',
  },
  sv2: {
    address_th: '19 ถนนห้วยแก้ว ตำบลสุเทพ\r\nอำเภอเมืองเชียงใหม่ เชียงใหม่ 50200',
    address_en: '19 Huay Kaew Road, Suthep\r\nMueang Chiang Mai, Chiang Mai 50200',
  },
  sv3: {
    address_th: '240 ถนนพระราม ๙ แขวงห้วยขวาง\nเขตห้วยขวาง กรุงเทพมหานคร 10310',
    address_en: '240 Rama IX Road, Huai Khwang\nHuai Khwang, Bangkok 10310',
  },
  bm1: {
    address_th: '51/9 ถนนรัชดาภิเษก แขวงดินแดง\nเขตดินแดง กรุงเทพมหานคร 10400',
    address_en: '51/9 Ratchadaphisek Road, Din Daeng\nDin Daeng, Bangkok 10400',
  },
  bm3: {
    address_th:
      'อาคารศูนย์การแพทย์นานาชาติ ชั้น 1–6 เลขที่ 1234/56 ถนนเพชรเกษม ตำบลหัวหิน\nอำเภอหัวหิน ประจวบคีรีขันธ์ 77110\n(ตรงข้ามสถานีรถไฟหัวหิน)',
    address_en:
      'International Medical Center Building, floors 1 to 6, 1234/56 Phet Kasem Road, Hua Hin\nHua Hin, Prachuap Khiri Khan 77110\n(opposite Hua Hin railway station)',
  },
};

/** One hospital has nothing but its name. */
export const contactOf = (key: string): HospitalContact => ({
  account: hospitalOf(key),
  contact_number: '02-000-0000',
  ...(drafts[key] && {
    ...drafts[key],
    map_url: map(key),
    open_th: 'เปิดบริการตลอด 24 ชั่วโมง',
    open_en: 'Open 24 hours, every day',
  }),
});
