import type { PlatformDoctor } from '@/services/types/teleconsultation';

/** By the names of doctor and clinic in either language, and whether the clinic is open now. */
export const filterDoctors = (doctors: PlatformDoctor[], text: string, onlyOnline: boolean): PlatformDoctor[] => {
  const wanted = text.trim().toLowerCase();
  return doctors.filter(({ name, name_en, clinic }) => {
    if (onlyOnline && !clinic?.is_online) return false;
    return [name, name_en, clinic?.name, clinic?.name_en].some((one) => (one ?? '').toLowerCase().includes(wanted));
  });
};
