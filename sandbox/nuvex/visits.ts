/*
 * Takes a video visit from its clinic session to the meeting room. The patient first opens a
 * session, which registers a broker client with a password hash, and then creates a visit under
 * that client id. The clinic's side moves the visit on through moveVisit, and the room can be had
 * only while the state is PATIENT_CALLING.
 */
import { createHash, randomBytes } from 'node:crypto';
import type { ClinicSession, Visit, VisitRoom } from '@/services/types/teleconsultation';
import { platformClinics } from '../data/teleconsultation';
import { found, ok, Refusal, type Routes } from '../routes';
import { kept, type World } from '../world';

interface Client {
  clinic: string;
  person: string;
  /**
   * Lower-case hex, as digest writes it; the same hash in capitals would not match.
   */
  passwordHash: string;
}

interface OpenVisit {
  visit: Visit;
  client: string;
  person: string;
}

/**
 * Visits stay in the order of their creation: moveVisit takes the last as the latest, and new ids
 * are counted from the length.
 */
const state = kept(() => ({ clients: new Map<string, Client>(), visits: [] as OpenVisit[] }));

/** Whether the broker knows this client: the password is what the session's hash was made of. */
export const isVisitClient = (world: World, client: string, username?: string, password?: string): boolean =>
  username === client &&
  createHash('sha256')
    .update(password ?? '')
    .digest('hex') === state(world).clients.get(client)?.passwordHash;

/** The clinic moves a visit on, the latest one if none is named. Answers the topic under which the patient is told. */
export const moveVisit = (world: World, key: string, id?: number): string => {
  const { visits: open } = state(world);
  // An id of 0 counts as none and picks the latest visit.
  const { visit, client } = found(id ? open.find((one) => one.visit.id === id) : open.at(-1), 'VISIT_NOT_FOUND');
  visit.state = { key };
  return `clinics/${visit.clinic_id}/patients/${client}/visits/${visit.id}`;
};

/**
 * Somebody else's visit gives the same refusal as one that does not exist.
 */
const visitOf = (world: World, person: string, id: string): Visit =>
  found(
    state(world).visits.find((one) => one.person === person && String(one.visit.id) === id),
    'VISIT_NOT_FOUND',
  ).visit;

const clinicOf = (id: string) =>
  found(
    platformClinics.find((clinic) => String(clinic.id) === id),
    'CLINIC_NOT_FOUND',
  );

export const visits: Routes = {
  'POST /patient-api/clinics/{clinicId}/sessions': ({ world, person, params, body }) => {
    clinicOf(params.clinicId);
    // The length of a SHA-256 in hex. A missing hash is tested as the text "undefined" and refused
    // as well.
    if (!/^[0-9a-f]{64}$/.test(body.password_hash)) throw new Refusal(400, 'BAD_REQUEST');
    const client = randomBytes(6).toString('hex');
    state(world).clients.set(client, {
      clinic: params.clinicId,
      person: person.uuid,
      passwordHash: body.password_hash,
    });
    return ok<ClinicSession>({ mqtt: { client_id: client, username: client } });
  },

  'POST /patient-api/clinics/{clinicId}/visits': ({ world, person, params, body }) => {
    const clinic = clinicOf(params.clinicId);
    const client = state(world).clients.get(body.client_id);
    // An unknown client has no person and fails the first comparison. A client opened for one
    // clinic cannot start a visit at another.
    if (client?.person !== person.uuid || client.clinic !== params.clinicId) throw new Refusal(400, 'CLIENT_INVALID');
    if (body.type !== 'vdo') throw new Refusal(400, 'TYPE_INVALID');
    // The first visit is 9001, the third 9003. Removing entries from the list would let an id come
    // up twice.
    const visit: Visit = {
      id: 9001 + state(world).visits.length,
      fname: person.profile?.firstname,
      lname: person.profile?.lastname,
      clinic_id: clinic.id,
      state: { key: 'PATIENT_NEW' },
    };
    // Stores the same object that is answered, so a later change of state shows in the next GET.
    state(world).visits.push({ visit, client: body.client_id, person: person.uuid });
    return ok(visit);
  },

  'GET /patient-api/visits/{visitId}': ({ world, person, params }) => ok(visitOf(world, person.uuid, params.visitId)),

  'GET /patient-api/visits/{visitId}/visitrooms/current': ({ world, person, params }) => {
    const { id, state: now } = visitOf(world, person.uuid, params.visitId);
    if (now?.key !== 'PATIENT_CALLING') throw new Refusal(404, 'ROOM_NOT_FOUND');
    return ok<VisitRoom>({ vdo_setting: { orvo_uri: 'sandbox://pages/meeting', room_id: `visit-${id}` } });
  },
};
