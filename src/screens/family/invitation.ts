import { lettersAndDigitsOf } from '@/components/Inputs/mask';
import type { GiverInvitation } from '@/services/types/family';
import type { ChosenRelation } from './params';

/** How many letters and digits an invitation code has. */
export const CODE_LENGTH = 8;

/** What is left of a typed or pasted text: letters are capitals, and signs between them don't count. */
export const typedCode = (text: string): string => lettersAndDigitsOf(text).slice(0, CODE_LENGTH);

export type Identity = 'cid' | 'passport';

export interface CaregiverForm {
  firstname: string;
  lastname: string;
  identity: Identity;
  /** The number of the chosen identity. */
  number: string;
  relation?: ChosenRelation;
}

export const isComplete = ({ firstname, lastname, identity, number, relation }: CaregiverForm): boolean =>
  !!firstname && !!lastname && !!relation && (identity === 'cid' ? number.length === 13 : number.length >= 6);

export const invitationOf = ({ firstname, lastname, identity, number, relation }: CaregiverForm): GiverInvitation => ({
  [`giver_${identity}` as const]: number,
  giver_firstname: firstname,
  giver_lastname: lastname,
  ...(relation && { giver_relation_type: relation.type }),
  ...(relation?.type === 'other' && { giver_relation_other: relation.relationOther }),
});
