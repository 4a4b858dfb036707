import type { PlatformClinic, PlatformDoctor } from '@/services/types/teleconsultation';
import { CLINIC, clinics, clinicsOf } from './clinics';
import type { Hospital } from './hospitals';

type Source = (typeof clinics)[number];

const account = ({ id, name_th }: Hospital) => ({ id, name: name_th });

const clinicFrom = ({ id, name_th, name_en, image_uri, account: hospital }: Source): PlatformClinic => ({
  id,
  name: name_th,
  name_en,
  icon_uri: image_uri,
  image_uri,
  is_online: true,
  account: account(hospital),
});

/** The teleconsultation platform knows a few clinics of each hospital by the ids that they have there. */
const ONLINE = [CLINIC.internal, CLINIC.heart, CLINIC.skin, CLINIC.rehabilitation];

const sources = ['sv1', 'bm1', 'bm3'].flatMap((key) => ONLINE.map((index) => clinicsOf(key)[index]));

export const platformClinics: PlatformClinic[] = sources.map(clinicFrom);

export const platformDoctors: PlatformDoctor[] = sources.flatMap((source) =>
  source.doctors.slice(0, 2).map((doctor) => ({
    id: doctor.id,
    name: doctor.name_th,
    name_en: doctor.name_en,
    title: '',
    profile_picture_url: doctor.image_uri,
    account: source.account,
    clinic: clinicFrom(source),
    me: { like_at: null },
  })),
);
