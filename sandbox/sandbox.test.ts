/** @jest-environment node */
import { generateKeyPairSync, sign } from 'node:crypto';
import { answerer, Refusal, type Call } from './routes';
import { createRules } from './rules';
import { health } from './health';
import { nuvex } from './nuvex';
import { createWorld, personNamed, type World } from './world';

const DEVICE = 'device-1';

let world: World;
beforeEach(() => {
  world = createWorld();
});

const answer = answerer(health, ({ headers }) => world.sessions.get(headers.authorization?.slice(7) ?? ''));

const ask = (request: string, body: object = {}, token = 'null'): any => {
  const [method, path] = request.split(' ');
  const call: Omit<Call, 'params'> = {
    world,
    method,
    path,
    body,
    query: {},
    headers: { authorization: `Bearer ${token}` },
  };
  try {
    return answer(call);
  } catch (error) {
    if (error instanceof Refusal) return { status: error.status, code: error.code };
    throw error;
  }
};

const signInByPhone = (mobile_no = '0812345678'): string => {
  const { ref_no } = ask('POST /user-api/otps', { provider: 'mobile_no', mobile_no }).data;
  return ask('POST /user-api/login', { provider: 'mobile_no', ref_no, password: '123456', device_code: DEVICE }).token;
};

test('requests are refused the way a server refuses them', () => {
  expect(ask('GET /user-api/users/me')).toEqual({ status: 401, code: 'TOKEN_INVALID' });
  expect(ask('GET /user-api/nothing')).toEqual({ status: 404, code: 'NOT_FOUND' });
  expect(ask('DELETE /user-api/config')).toEqual({ status: 405, code: 'METHOD_NOT_ALLOWED' });
  expect(signInByPhone('0878901234')).toBeUndefined();
});

test('a one-time code opens one session, and only the right one does', () => {
  const { ref_no } = ask('POST /user-api/otps', { provider: 'mobile_no', mobile_no: '0812345678' }).data;
  const login = (password: string) => ask('POST /user-api/login', { provider: 'mobile_no', ref_no, password });
  expect(login('000000')).toMatchObject({ code: 'OTP_INVALID' });
  expect(ask('GET /user-api/users/me', {}, login('123456').token).data.uuid).toBe(personNamed(world, 'adult').uuid);
  expect(login('123456')).toMatchObject({ code: 'OTP_INVALID' });
});

test('a signature counts only with the key of that device and for a fresh nonce', () => {
  const token = signInByPhone();
  const { uuid } = personNamed(world, 'adult');
  const { publicKey, privateKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const signed = (nounce: string, key = privateKey) => ({
    provider: 'rsa',
    nounce,
    signature: sign('sha256', Buffer.from(nounce), key).toString('base64'),
  });
  const now = Math.round(Date.now() / 1000);
  const nonce = `${uuid}|${DEVICE}|${now}`;
  const public_key = publicKey.export({ type: 'spki', format: 'der' }).toString('base64');
  expect(ask('PUT /user-api/users/me/logins/rsa', { ...signed(nonce), public_key }, token).success).toBe(true);

  const login = (body: object) => ask('POST /user-api/login', body);
  expect(login(signed(nonce)).token).toBeTruthy();
  const stranger = generateKeyPairSync('rsa', { modulusLength: 2048 }).privateKey;
  expect(login(signed(nonce, stranger))).toMatchObject({ code: 'SIGNATURE_INVALID' });
  expect(login({ ...signed(nonce), nounce: `${uuid}|${DEVICE}|${now + 1}` })).toMatchObject({
    code: 'SIGNATURE_INVALID',
  });
  expect(login(signed(`${uuid}|other|${now}`))).toMatchObject({ code: 'SIGNATURE_INVALID' });
  expect(login(signed(`${uuid}|${DEVICE}|${now - 3600}`))).toMatchObject({ code: 'NOUNCE_INVALID' });
});

test('a PIN is replaced by whoever proved the identity otherwise, never by the PIN alone', () => {
  const { uuid } = personNamed(world, 'adult');
  const byPin = ask('POST /user-api/login', { provider: 'pin', user_uuid: uuid, password: '123456' }).token;
  const replace = (body: object, token: string) => ask('PUT /user-api/users/me/logins/pin', body, token);
  expect(replace({ new_password: '654321' }, byPin)).toMatchObject({ code: 'PIN_INVALID' });
  expect(replace({ new_password: '654321' }, signInByPhone()).success).toBe(true);
  expect(replace({ old_password: '654321', new_password: '111222' }, byPin).success).toBe(true);
});

test('a clinic’s id opens nothing where that of its hospital belongs', () => {
  const token = signInByPhone();
  const [{ id }] = ask('GET /user-api/accounts/sv1/clinics', {}, token).data;
  for (const part of ['clinics', 'recommend_doctor', 'assessments', 'contract_companies']) {
    expect(ask(`GET /user-api/accounts/${id}/${part}`, {}, token)).toEqual({ status: 404, code: 'ACCOUNT_NOT_FOUND' });
  }
  const platform = answerer(nuvex, () => world.sessions.get(token));
  const configOf = (account: number) =>
    platform({
      world,
      method: 'GET',
      path: `/patient-api/accounts/${account}/config`,
      body: {},
      query: {},
      headers: {},
    });
  expect(() => configOf(id)).toThrow(Refusal);
  expect(configOf(101)).toMatchObject({ success: true });
});

test('a rule applies as often as it says, the newest first', () => {
  const rules = createRules();
  const request = { method: 'GET', path: '/user-api/articles' };
  rules.add({ path: '/user-api/*', status: 500 });
  rules.add({ method: 'get', path: '/user-api/articles', status: 503, times: 2 });
  expect([1, 2, 3].map(() => rules.take(request)?.status)).toEqual([503, 503, 500]);
  expect(rules.take({ method: 'GET', path: '/other' })).toBeUndefined();
});
