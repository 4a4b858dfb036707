import { randomBytes } from 'node:crypto';
import type { QarProfile } from '@/services/types/home';
import type { AuthorisationCode, OtpReference, SignInTokens } from '@/services/types/signIn';
import { ok, open, Refusal, type Routes } from '../routes';
import { socialLogin } from '../social';
import {
  kept,
  personWith,
  register,
  sendCode,
  spendCode,
  type Login,
  type Person,
  type Session,
  type World,
} from '../world';
import { authorise } from './authorisations';

/** The telemedicine brand's sign-in service keeps sessions of its own. */
const state = kept(() => ({ sessions: new Map<string, Session>(), refreshes: new Map<string, Person['uuid']>() }));

export const signinSession = (world: World, token: string): Session | undefined => state(world).sessions.get(token);

const issue = (world: World, uuid: Person['uuid'], provider: string): SignInTokens => {
  const tokens = {
    access_token: randomBytes(24).toString('base64url'),
    refresh_token: randomBytes(24).toString('base64url'),
  };
  state(world).sessions.set(tokens.access_token, { token: tokens.access_token, person: uuid, provider });
  state(world).refreshes.set(tokens.refresh_token, uuid);
  return tokens;
};

const loginOf = (world: World, body: Record<string, any>): Login => {
  if (body.provider === 'apple' || body.provider === 'google')
    return socialLogin(world, body.provider, body.access_token);
  const code = spendCode(world, body.ref_no, body.password);
  return { provider: code.provider as 'mobile_no' | 'email', id: code.to };
};

export const signin: Routes = {
  'POST /user-api/services/{key}/otps': open(({ world, body }) => {
    const to = body[body.provider];
    if (!['mobile_no', 'email'].includes(body.provider) || !to) throw new Refusal(400, 'BAD_REQUEST');
    return ok<OtpReference>({ ref_no: sendCode(world, { provider: body.provider, to }).ref_no });
  }),

  'POST /user-api/services/{key}/login': open(({ world, body }) => {
    const login = loginOf(world, body);
    const person = personWith(world, login.provider, login.id) ?? register(world, login);
    return ok<SignInTokens>(issue(world, person.uuid, body.provider));
  }),

  'POST /user-api/services/{key}/oauth/authorize': ({ world, person }) =>
    ok<AuthorisationCode>({ code: authorise(world, person) }),

  'POST /user-api/refresh': open(({ world, body }) => {
    const uuid = state(world).refreshes.get(body.refresh_token);
    if (!uuid) throw new Refusal(401, 'TOKEN_INVALID');
    state(world).refreshes.delete(body.refresh_token);
    return ok<SignInTokens>(issue(world, uuid, 'refresh'));
  }),

  'POST /user-api/logout': ({ world, session }) => {
    state(world).sessions.delete(session.token);
    return ok({});
  },

  'PUT /user-api/me/logins/pin': ({ person, body }) => {
    if (!/^\d{6}$/.test(body.new_password)) throw new Refusal(400, 'PIN_INVALID');
    person.pin = body.new_password;
    return ok({});
  },
  'POST /user-api/me/logins/pin': ({ person, body }) => {
    if (!person.pin || person.pin !== body.password) throw new Refusal(401, 'PIN_INVALID');
    return ok({});
  },

  'GET /user-api/users/me': ({ person }) =>
    ok<QarProfile>({
      uuid: person.uuid,
      ...person.profile,
      logins: person.logins.map(({ provider, id }) => ({ provider, provider_id: id })),
    }),
};
