import { found, Refusal, type SignedInCall } from '../routes';
import type { HospitalRecord } from '../world';
import { membersOf } from './family';
import { ownRecord } from './patients';

/** The record that a path names: the person's own, or that of the member whom the query names. */
export const readableRecord = ({ world, person, params, query }: SignedInCall): HospitalRecord => {
  if (!query.member_id) return ownRecord(world, person, params.patientId);
  const member = membersOf(world, person).find(({ id }) => String(id) === query.member_id);
  if (String(member?.patient?.id) !== params.patientId) throw new Refusal(404, 'PATIENT_NOT_FOUND');
  return found(world.records.find(({ id }) => String(id) === params.patientId));
};
