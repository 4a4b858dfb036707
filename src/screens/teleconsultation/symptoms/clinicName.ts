import type { Language } from '@/constants/languages';
import type { PlatformClinic } from '@/services/types/teleconsultation';

/** The platform's Thai names have no language in their field. */
export const clinicName = (clinic: PlatformClinic | undefined, language: Language): string =>
  (language === 'th' ? clinic?.name : clinic?.name_en) || clinic?.name || clinic?.name_en || '-';
