/*
 * Signs people in and out and manages the PIN and device keys they can sign in with. Login first
 * works out who is asking, by a method chosen from the provider in the body, then checks that the
 * user is active, and only then starts a session. One-time codes must be requested before they can
 * be spent there. Sessions live in the world, while PINs and public keys are kept on the person.
 */
import { ok, open, Refusal, type Call, type Routes } from '../routes';
import { isSigned, readNonce } from '../signatures';
import { personWith, register, sendCode, spendCode, startSession, type Login, type Person, type World } from '../world';
import { socialLogin } from '../social';
import { authorised } from '../signin/authorisations';

/**
 * These are both the accepted providers and the names of the body fields that hold the contact.
 */
const CONTACTS = ['mobile_no', 'email'];

const refused = (code = 'LOGIN_FAILED') => new Refusal(401, code);

/** The first sign-in with a phone number, an address or an account makes a new user. */
const personOf = (world: World, login: Login): Person =>
  personWith(world, login.provider, login.id) ?? register(world, login);

/**
 * The nonce names the user and the device, which select the stored public key; the signature must
 * then match the nonce under that key. An unknown user, a device without a key and a wrong
 * signature all give the same error.
 */
const withKey = (world: World, { nounce, signature }: Call['body']): Person => {
  const { user, device } = readNonce(nounce);
  const person = world.people.find(({ uuid }) => uuid === user);
  const key = person?.keys[device];
  if (!person || !key || !isSigned(nounce, signature, key)) throw refused('SIGNATURE_INVALID');
  return person;
};

const previousGeneration = (world: World, token: unknown): Person => {
  const person = world.people.find(({ name }) => token === `previous:${name}`);
  if (!person) throw refused();
  return person;
};

/**
 * Only the contact and social providers can create a user, through personOf; the PIN, the key and
 * the previous token need a person who already exists.
 */
const identify = (world: World, body: Call['body']): Person => {
  switch (body.provider) {
    case 'mobile_no':
    case 'email': {
      const code = spendCode(world, body.ref_no, body.password);
      // A code sent by email cannot be used as a phone login. The identity is taken from where the
      // code was sent, not from the login body.
      if (code.provider !== body.provider) throw refused();
      return personOf(world, { provider: body.provider, id: code.to });
    }
    case 'apple':
    case 'google':
      return personOf(world, socialLogin(world, body.provider, body.access_token));
    case 'qar':
      return authorised(world, body.code);
    case 'vt2':
      return previousGeneration(world, body.token);
    case 'pin': {
      const person = world.people.find(({ uuid }) => uuid === body.user_uuid);
      // A user without a PIN is refused in the same way as an unknown user or a wrong PIN.
      if (!person?.pin || person.pin !== body.password) throw refused('PIN_INVALID');
      return person;
    }
    case 'rsa':
      return withKey(world, body);
    default:
      throw new Refusal(400, 'PROVIDER_INVALID');
  }
};

const SIX_DIGITS = /^\d{6}$/;

export const login: Routes = {
  'POST /user-api/otps': open(({ world, body }) => {
    // Checking the provider first limits which body field can be read by name in the second half.
    if (!CONTACTS.includes(body.provider) || !body[body.provider]) throw new Refusal(400, 'BAD_REQUEST');
    const to: string = body[body.provider];
    if (body.patient_id !== undefined) {
      const record = world.records.find(({ id }) => id === Number(body.patient_id));
      const held = body.provider === 'email' ? record?.email : record?.mobile_no;
      // When a patient is named, the contact must equal the one on the hospital record, ignoring
      // case. An unknown patient and a record without that contact give the same error.
      if (!held || held.toLowerCase() !== to.toLowerCase()) throw new Refusal(400, 'PATIENT_NOT_FOUND');
    }
    const { ref_no } = sendCode(world, { provider: body.provider, to, patient_id: body.patient_id });
    return ok({ ref_no });
  }),

  'POST /user-api/login': open(({ world, body }) => {
    const person = identify(world, body);
    // Must stay ahead of startSession, or an inactive user would be left with a working session.
    if (!person.active) throw refused('LOGIN_USER_INACTIVE');
    const { provider, device_code, fcm_token } = body;
    const session = startSession(world, person, { provider, device_code, fcm_token });
    return ok({ uuid: person.uuid }, { token: session.token });
  }),

  'POST /user-api/logout': ({ world, session }) => {
    world.sessions.delete(session.token);
    return ok({});
  },

  'POST /user-api/logoutOtherToken': ({ world, session, person }) => {
    for (const [token, other] of world.sessions) {
      // A session refers to its person by uuid. The token in use is spared, so the caller stays
      // signed in.
      if (other.person === person.uuid && token !== session.token) world.sessions.delete(token);
    }
    return ok({});
  },

  'PUT /user-api/users/me/logins/pin': ({ body, person, session }) => {
    if (!SIX_DIGITS.test(body.new_password)) throw new Refusal(400, 'PIN_INVALID');
    // A forgotten PIN may be replaced by whoever has just proved the identity in another way.
    const proved = body.old_password === undefined ? session.provider !== 'pin' : body.old_password === person.pin;
    // The proof counts only when a PIN already exists; a first PIN needs none. A session begun
    // with the PIN must send the old one, while one begun by email, for example, may leave it out.
    if (person.pin && !proved) throw new Refusal(400, 'PIN_INVALID');
    person.pin = body.new_password;
    return ok({ has_pin: true });
  },

  'POST /user-api/users/me/logins/pin': ({ body, person }) => {
    if (!person.pin || body.password !== person.pin) throw refused('PIN_INVALID');
    return ok({});
  },

  'PUT /user-api/users/me/logins/rsa': ({ body, person, session }) => {
    const { device } = readNonce(body.nounce);
    // The device named in the nonce comes first, and the session's device code is the fallback.
    // withKey looks keys up by the nonce's device.
    const name = device || session.device_code || '';
    if (body.public_key === null || body.public_key === undefined) {
      delete person.keys[name];
      return ok({});
    }
    // The signature is checked with the new key itself, which shows that the device holds the
    // matching private key before the public one is stored.
    if (!isSigned(body.nounce, body.signature, body.public_key)) throw new Refusal(400, 'SIGNATURE_INVALID');
    person.keys[name] = body.public_key;
    return ok({});
  },

  'POST /user-api/users/me/logins/rsa': ({ world, body, person }) => {
    // A valid signature proves only whose key it is, so that person must also be the one signed
    // in.
    if (withKey(world, body) !== person) throw refused('SIGNATURE_INVALID');
    return ok({});
  },
};
