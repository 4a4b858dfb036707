import type { SaveRequest } from './types';

const ENDINGS: Record<SaveRequest['type'], string> = { 'application/pdf': 'pdf' };

/** What ends a folder or an address, what file systems refuse, and signs that make a name read as another. */
const UNSAFE = /[\p{Cc}\p{Cf}\p{Cs}\p{Zl}\p{Zp}\\/:*?"<>|%#]/gu;

/** Thai letters take three bytes each, and a name may have 255. */
const LONGEST = 60;

export const fileName = ({ name, type }: Pick<SaveRequest, 'name' | 'type'>): { base: string; ending: string } => {
  const ending = ENDINGS[type];
  const clean = (name ?? '')
    .replace(UNSAFE, ' ')
    .replace(new RegExp(`\\.${ending}\\s*$`, 'i'), '')
    .replace(/\s+/g, ' ');
  const base = [...clean.replace(/^[. ]+/, '')].slice(0, LONGEST).join('');
  return { base: base.replace(/[. ]+$/, '') || 'document', ending };
};
