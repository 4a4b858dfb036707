/*
 * Shows and changes the person behind the session: the profile, the ways to log in and the account
 * itself. Both profile routes pass the body through profileFrom and merge the result into what is
 * stored. A new login has to be proven first, by a one-time code or a social token, and is then
 * checked against the other people before it replaces the old one of its provider.
 */
import type { Profile, User } from '@/services/types/core';
import type { KnownUser } from '@/services/types/signIn';
import { found, ok, open, Refusal, type Call, type Routes } from '../routes';
import { spendCode, personWith, type Login, type Person, type World } from '../world';
import { socialLogin } from '../social';
import { maskedEmail, maskedMobile, patientsOf } from './patients';

/**
 * Only the existence of the PIN goes out, not its value. Absent parts become null because JSON
 * would drop undefined keys altogether.
 */
const userOf = (world: World, person: Person): User => ({
  uuid: person.uuid,
  has_pin: !!person.pin,
  profile: person.profile ?? null,
  patients: patientsOf(world, person),
  survey: person.survey ?? null,
});

/** Whoever has forgotten the PIN is shown enough to recognise a login, and no more. */
const maskedLogin = ({ provider, id }: Login) => ({
  provider,
  masked_mobile_no: provider === 'mobile_no' ? maskedMobile(id) : null,
  masked_email: provider === 'email' ? maskedEmail(id) : null,
});

const loginsOf = (person: Person) =>
  person.logins.map(({ provider, id }) => ({ provider, provider_id: id, provider_name: id, is_active: true }));

const PROFILE_FIELDS = [
  'firstname',
  'lastname',
  'cid',
  'passport',
  'mobile_no',
  'email',
  'birth_date',
  'gender',
  'preferred_language',
  'is_setting_biometric',
  'is_push_notification_enabled',
] as const satisfies (keyof Profile)[];

/**
 * Keyed by the person object itself, so a picture outlasts each replacement of person.profile but
 * would be lost if the person were replaced by a copy.
 */
const pictures = new WeakMap<Person, string>();

const profileFrom = (body: Call['body'], person: Person): Profile => {
  // Checked before the picture is stored, so that a refused request changes nothing.
  if (body.birth_date && Number.isNaN(Date.parse(body.birth_date))) throw new Refusal(400, 'BIRTH_DATE_INVALID');
  // Absent fields must not appear as undefined, or the merge would wipe stored values. Null does
  // pass: a body with only gender null clears the gender and keeps the name.
  const fields = PROFILE_FIELDS.filter((name) => body[name] !== undefined).map((name) => [name, body[name]]);
  if (body.profile_picture_base64) pictures.set(person, body.profile_picture_base64);
  const picture = pictures.get(person);
  return { ...Object.fromEntries(fields), ...(picture && { profile_picture_uri: picture }) };
};

const PROVIDERS = ['mobile_no', 'email', 'apple', 'google'] as const;

const provenLogin = (world: World, provider: string, body: Call['body']): Login => {
  if (provider === 'apple' || provider === 'google') return socialLogin(world, provider, body.access_token);
  const code = spendCode(world, body.ref_no, body.password);
  // A code sent to a phone number must not prove an email login, so the provider in the path has
  // to be the one the code was made for.
  if (code.provider !== provider) throw new Refusal(400, 'OTP_INVALID');
  return { provider: found(PROVIDERS.find((one) => one === provider)), id: code.to };
};

export const users: Routes = {
  'GET /user-api/users/me': ({ world, person }) => ok<User>(userOf(world, person)),

  'GET /user-api/users/{uuid}': open(({ world, params }) => {
    const person = found(
      world.people.find(({ uuid }) => uuid === params.uuid),
      'USER_NOT_FOUND',
    );
    return ok<KnownUser>({ is_active: person.active, has_pin: !!person.pin, logins: person.logins.map(maskedLogin) });
  }),

  'PUT /user-api/users/me/profile': ({ person, body }) => {
    // Looks at the body alone: the names and one document must be sent again even if the profile
    // already has them. PATCH has no such demand.
    if (!body.firstname || !body.lastname || !(body.cid || body.passport)) throw new Refusal(400, 'BAD_REQUEST');
    person.profile = { ...person.profile, ...profileFrom(body, person) };
    return ok<Profile>(person.profile);
  },

  'PATCH /user-api/users/me/profile': ({ person, body }) => {
    person.profile = { ...person.profile, ...profileFrom(body, person) };
    return ok<Profile>(person.profile);
  },

  'DELETE /user-api/users/me': ({ world, person }) => {
    world.people = world.people.filter((one) => one !== person);
    // Sessions refer to a person by uuid and would otherwise outlive the account. A Map allows
    // deletion while it is being iterated.
    for (const [token, session] of world.sessions) if (session.person === person.uuid) world.sessions.delete(token);
    return ok({});
  },

  'GET /user-api/users/me/logins': ({ person }) => ok(loginsOf(person)),

  'PUT /user-api/users/me/logins/{provider}': ({ world, person, params, body }) => {
    const login = provenLogin(world, params.provider, body);
    const owner = personWith(world, login.provider, login.id);
    // Proving the same login again is fine for its present owner; only somebody else's is refused.
    if (owner && owner !== person) throw new Refusal(400, 'PROVIDER_DUPLICATE');
    // Filtering first keeps one login per provider: a new mobile number takes the place of the old
    // one.
    person.logins = [...person.logins.filter(({ provider }) => provider !== login.provider), login];
    return ok(loginsOf(person));
  },

  'DELETE /user-api/users/me/logins/{provider}': ({ person, params }) => {
    // Counted before the provider is looked at, so a person with a single login is refused
    // whichever provider the path names.
    if (person.logins.length < 2) throw new Refusal(400, 'LAST_LOGIN');
    person.logins = person.logins.filter(({ provider }) => provider !== params.provider);
    return ok(loginsOf(person));
  },

  'GET /user-api/users/me/merge_logins': () => ok([]),
  'POST /user-api/users/me/merge_logins': () => ok({}),
};
