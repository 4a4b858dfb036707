import { randomBytes, randomInt } from 'node:crypto';
import type { Profile } from '@/services/types/core';
import { people, records } from './data/people';
import { Refusal } from './routes';

export type ConsentKey = 'term' | 'marketing' | 'health' | 'family';

export interface Login {
  provider: 'mobile_no' | 'email' | 'apple' | 'google';
  /** The phone number, the e-mail address, or the account at Apple or Google. */
  id: string;
}

export interface Person {
  uuid: string;
  name: string;
  active: boolean;
  pin?: string;
  profile?: Profile;
  /** Ids of the hospital records that he or she has linked. */
  patients: number[];
  defaultPatient?: number;
  logins: Login[];
  consents: Partial<Record<ConsentKey, { consented_at: string; approved: string[] | 'all' }>>;
  /** Public keys for biometric sign-in, by device. */
  keys: Record<string, string>;
  survey?: { uuid: string; answers: { question_uuid: string; is_answer: boolean | null }[] };
}

/** What a hospital holds about somebody. */
export interface HospitalRecord {
  id: number;
  hospital: string;
  /** The citizen id or passport number by which the hospital knows the person. */
  identity: string;
  hn: string;
  firstname: string;
  lastname: string;
  firstname_en: string;
  lastname_en: string;
  birth_date: string;
  mobile_no?: string;
  email?: string;
  validated_at?: string;
}

export interface Session {
  token: string;
  person: string;
  provider: string;
  device_code?: string;
  fcm_token?: string;
}

export interface Code {
  ref_no: string;
  password: string;
  provider: string;
  to: string;
  /** The hospital record that this code proves, when it was asked for one. */
  patient_id?: number;
  sent_at: string;
}

export interface World {
  people: Person[];
  records: HospitalRecord[];
  /** Sessions at the health API, by token. */
  sessions: Map<string, Session>;
  codes: Code[];
  config: { buildVersion: string; csat: boolean; googleSignIn: boolean };
}

export const createWorld = (): World => ({
  people: people(),
  records: records(),
  sessions: new Map(),
  codes: [],
  config: { buildVersion: '3.0.0', csat: true, googleSignIn: true },
});

/** State of one resource, kept beside the world so that its file alone knows it. */
export const kept = <State>(create: (world: World) => State) => {
  const states = new WeakMap<World, State>();
  return (world: World): State => {
    if (!states.has(world)) states.set(world, create(world));
    return states.get(world)!;
  };
};

export const personNamed = (world: World, name: string): Person => {
  const person = world.people.find((one) => one.name === name);
  if (!person) throw new Refusal(404, 'USER_NOT_FOUND', `Nobody is called "${name}"`);
  return person;
};

export const personWith = (world: World, provider: string, id: string): Person | undefined =>
  world.people.find(({ logins }) =>
    logins.some((login) => login.provider === provider && login.id.toLowerCase() === id.toLowerCase()),
  );

const newToken = (): string => randomBytes(24).toString('base64url');

export const startSession = (
  world: World,
  person: Person,
  about: Pick<Session, 'provider' | 'device_code' | 'fcm_token'>,
): Session => {
  const session = { ...about, token: newToken(), person: person.uuid };
  world.sessions.set(session.token, session);
  return session;
};

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ';

export const CODE = '123456';

export const sendCode = (world: World, about: Pick<Code, 'provider' | 'to' | 'patient_id'>): Code => {
  const ref_no = Array.from({ length: 4 }, () => LETTERS[randomInt(LETTERS.length)]).join('');
  const code = { ...about, ref_no, password: CODE, sent_at: new Date().toISOString() };
  world.codes.push(code);
  return code;
};

/** A code proves something once. */
export const spendCode = (world: World, ref_no: unknown, password: unknown): Code => {
  const index = world.codes.findIndex((code) => code.ref_no === ref_no);
  if (index < 0 || world.codes[index].password !== password) throw new Refusal(400, 'OTP_INVALID');
  return world.codes.splice(index, 1)[0];
};

/** Somebody who signs in for the first time. */
export const register = (world: World, login: Login): Person => {
  const uuid = `5a0d0000-0000-4000-9000-${randomBytes(6).toString('hex')}`;
  const person: Person = {
    uuid,
    name: login.id,
    active: true,
    patients: [],
    logins: [login],
    consents: {},
    keys: {},
  };
  world.people.push(person);
  return person;
};
