/*
 * Defines the six hospitals on which the clinics, contacts and packages build. `hospital` expands
 * a key, an id and two pairs of names into a full record, and `hospitalOf` finds a record again by
 * its key.
 */
import type { HospitalAccount } from '@/services/types/core';

const hospital = (
  key: string,
  id: number,
  [name_th, nickname_th]: [string, string],
  [name_en, nickname_en]: [string, string],
) => {
  const logo = `sandbox://files/hospital/${key}.png`;
  // The group is the first two letters of the key, so `bm3` falls into `bm`. The cast silences the
  // compiler, so a new key must begin with a valid group.
  return {
    id,
    key,
    group: key.slice(0, 2) as HospitalAccount['group'],
    name_th,
    name_en,
    nickname_th,
    nickname_en,
    shortname_th: nickname_th,
    shortname_en: nickname_en,
    image_uri: logo,
    image_uri_th: logo,
    image_uri_en: logo,
    logo_uri: logo,
    logo_uri_th: logo,
    logo_uri_en: logo,
  };
};

export type Hospital = ReturnType<typeof hospital>;

/**
 * Keep the ids at three digits. Clinic ids derive from them, and a hospital 1011 would give its
 * first clinic 10110, which hospital 101 already uses.
 */
export const hospitals: Hospital[] = [
  hospital(
    'sv1',
    101,
    ['โรงพยาบาลซอร์วานา สุขุมวิท', 'ซอร์วานา สุขุมวิท'],
    ['Sorvana Hospital Sukhumvit', 'Sorvana Sukhumvit'],
  ),
  hospital(
    'sv2',
    102,
    ['โรงพยาบาลซอร์วานา เชียงใหม่', 'ซอร์วานา เชียงใหม่'],
    ['Sorvana Hospital Chiang Mai', 'Sorvana Chiang Mai'],
  ),
  hospital(
    'sv3',
    103,
    ['โรงพยาบาลเด็กและสตรีซอร์วานา พระราม ๙', 'ซอร์วานา เด็กและสตรี'],
    ["Sorvana Women's and Children's Hospital Rama IX", 'Sorvana Women & Children'],
  ),
  hospital('bm1', 201, ['โรงพยาบาลเบลโมรา รัชดา', 'เบลโมรา รัชดา'], ['Belmora Hospital Ratchada', 'Belmora Ratchada']),
  hospital('bm2', 202, ['โรงพยาบาลเบลโมรา ภูเก็ต', 'เบลโมรา ภูเก็ต'], ['Belmora Hospital Phuket', 'Belmora Phuket']),
  hospital(
    'bm3',
    203,
    ['ศูนย์การแพทย์นานาชาติเบลโมรา หัวหิน–ประจวบคีรีขันธ์', 'เบลโมรา หัวหิน–ประจวบฯ'],
    ['Belmora International Medical Center Hua Hin–Prachuap Khiri Khan', 'Belmora Hua Hin–Prachuap'],
  ),
];

/**
 * An unknown key yields undefined despite the return type, because `!` checks nothing at run time.
 */
export const hospitalOf = (key: string): Hospital => hospitals.find((one) => one.key === key)!;
