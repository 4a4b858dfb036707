import { found, Refusal, type SignedInCall } from '../routes';
import type { HospitalRecord } from '../world';
import { membersOf } from './family';
import { ownRecord } from './patients';

/** What a hospital holds since earlier visits. It gives a number to whoever comes, not to whoever has only booked. */
export const since = <Item>({ hn }: HospitalRecord, visits: Item[]): Item[] => (hn ? visits : []);

/** The record that a path names: the person's own, or that of a member who shares it with this person. */
export const readableRecord = ({ world, person, params, query }: SignedInCall): HospitalRecord => {
  if (!query.member_id) return ownRecord(world, person, params.patientId);
  const member = membersOf(world, person).find(
    ({ id, has_current_family_consent }) => String(id) === query.member_id && has_current_family_consent,
  );
  if (String(member?.patient?.id) !== params.patientId) throw new Refusal(404, 'PATIENT_NOT_FOUND');
  return found(world.records.find(({ id }) => String(id) === params.patientId));
};
