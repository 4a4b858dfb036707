import type { Clinic } from '@/services/types/appointment';
import type { PlatformDoctor } from '@/services/types/teleconsultation';

/**
 * These stand in until a back end tells whom and where the person sees regularly. They say that they are samples:
 * nobody may take them for doctors or clinics of his or her own.
 */

export type SampleClinic = Clinic & { check?: boolean };

const clinic = { id: 9001, name: 'คลินิกตัวอย่าง', name_en: 'Sample clinic', is_online: false };

export const sampleRegularDoctors: PlatformDoctor[] = [1, 2, 3, 4].map((number) => ({
  id: 9100 + number,
  name: `แพทย์ตัวอย่าง ${number}`,
  name_en: `Sample doctor ${number}`,
  clinic,
}));

const sampleClinic = (id: number, number: number): SampleClinic => ({
  id,
  name_th: `คลินิกตัวอย่าง ${number}`,
  name_en: `Sample clinic ${number}`,
});

/** One clinic under three Thai names. */
export const sampleRegularClinics = [1, 2, 3].map((number) => ({
  ...sampleClinic(9200, number),
  name_en: 'Sample clinic',
}));

export const sampleClinicGrid = [1, 2, 3, 4, 5, 6, 7, 8, 9].map((number) => sampleClinic(9300 + number, number));
