/*
 * Answers for the teleconsultation platform: fixed lists of hospitals, clinics, doctors and
 * symptoms, a login of its own, and the visit routes spread in from visits.ts. Login trades a code
 * from the sign-in service for a random token; later calls carry that token as bearer, and
 * nuvexSession turns it back into a session that names the person.
 */
import { randomBytes } from 'node:crypto';
import type { ApiSuccess } from '@/services/types/core';
import type {
  PlatformClinic,
  PlatformDoctor,
  PlatformHospitals,
  PlatformSymptom,
  SiteConfig,
  UploadedPhoto,
} from '@/services/types/teleconsultation';
import { accountById } from '../accounts';
import { hospitals } from '../data/hospitals';
import { clinicsForSymptom, platformClinics, platformDoctors, platformSymptoms } from '../data/teleconsultation';
import { ok, open, paged, Refusal, type Routes } from '../routes';
import { authorised } from '../signin/authorisations';
import { kept, type Session, type World } from '../world';
import { visits } from './visits';

/**
 * Separate from world.sessions, which serves the health back end, so a token of one is unknown to
 * the other.
 */
const sessions = kept(() => new Map<string, Session>());

/**
 * Gives undefined for a token that was not handed out here, including the empty one that stands
 * for a missing header.
 */
export const nuvexSession = (world: World, token: string): Session | undefined => sessions(world).get(token);

/** The teleconsultation platform. */
export const nuvex: Routes = {
  'POST /patient-api/account_groups/{group}/login': open(({ world, body }): ApiSuccess<object> => {
    if (body.provider !== 'QAR_SSO') throw new Refusal(400, 'PROVIDER_INVALID');
    const person = authorised(world, body.code);
    // 24 bytes make 32 characters without padding, all of them fit for a header or a URL.
    const token = randomBytes(24).toString('base64url');
    sessions(world).set(token, { token, person: person.uuid, provider: 'QAR_SSO' });
    return ok({}, { token });
  }),

  'GET /patient-api/account_groups/{group}': () =>
    ok<PlatformHospitals>({
      account_groups: ['sv', 'bm'].map((id) => ({
        id,
        image_uri: hospitals.find(({ group }) => group === id)?.image_uri,
      })),
      accounts: hospitals.map(({ id, group, name_en, image_uri, name_th }) => ({
        id,
        name: name_en,
        image_uri,
        sitename_th: name_th,
        sitename_en: name_en,
        account_group_id: group,
      })),
    }),

  'GET /patient-api/account_groups/{group}/clinics': () => ok<PlatformClinic[]>(platformClinics),
  'GET /patient-api/account_groups/{group}/doctors': ({ query }) => paged<PlatformDoctor>(platformDoctors, query),
  'GET /patient-api/clinics/{clinicId}/doctors': ({ params, query }) =>
    paged<PlatformDoctor>(
      platformDoctors.filter(({ clinic }) => String(clinic?.id) === params.clinicId),
      query,
    ),
  'GET /patient-api/accounts/{accountId}/clinics': ({ params }) => {
    // Compares with the id of the account found rather than the path's string, which would never
    // strictly equal a numeric id.
    const { id } = accountById(params.accountId);
    return ok<PlatformClinic[]>(platformClinics.filter(({ account }) => account?.id === id));
  },
  'GET /patient-api/patients/me/appointments': () => ok([]),

  'GET /patient-api/accounts/{accountId}/config': ({ params }) => {
    // The result is dropped: the call is there to check the id, as the settings below are the same
    // for each account.
    accountById(params.accountId);
    // Both prefixes are placeholders that send in sandbox/index.ts replaces with the address the
    // request came in on. The first ends up as a ws address with the path /mqtt, which the upgrade
    // handler passes to the broker.
    return ok<SiteConfig>({
      endpoints: { mqtt_uri: 'sandbox-ws://mqtt', patient_uri: 'sandbox://pages/visits' },
      features: { can_upload_video: true },
    });
  },

  ...visits,

  'GET /patient-api/symptoms': () => ok<PlatformSymptom[]>(platformSymptoms),
  'GET /patient-api/symptoms/{symptomId}/clinics': ({ params }) =>
    ok<PlatformClinic[]>(clinicsForSymptom(Number(params.symptomId))),

  'POST /patient-api/photos': ({ body }) =>
    ok<UploadedPhoto[]>(
      Object.values(body).map((photo, index) => ({ id: `${Date.now()}-${index}`, name: photo.name, size: photo.size })),
    ),
};
