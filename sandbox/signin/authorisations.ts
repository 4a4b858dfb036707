import { randomBytes } from 'node:crypto';
import { Refusal } from '../routes';
import { kept, type Person, type World } from '../world';

const codes = kept(() => new Map<string, string>());

/** A code with which another back end recognises somebody who signed in here. */
export const authorise = (world: World, person: Person): string => {
  const code = randomBytes(12).toString('base64url');
  codes(world).set(code, person.uuid);
  return code;
};

export const authorised = (world: World, code: unknown): Person => {
  const uuid = codes(world).get(String(code));
  const person = world.people.find((one) => one.uuid === uuid);
  if (!person) throw new Refusal(401, 'CODE_INVALID');
  codes(world).delete(String(code));
  return person;
};
