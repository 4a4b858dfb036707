import { NEWCOMER, type PersonName } from './data/people';
import { appointmentsIn } from './health/appointments';
import { openBusiness } from './health/navigations';
import type { Rule } from './rules';
import { createWorld, personNamed, type World } from './world';

export interface Scenario {
  /** One line for whoever chooses. */
  about: string;
  /** The person whom the device remembers; without one, the device is new. */
  remembers?: PersonName;
  application?: { id?: string; version?: string };
  rules?: Rule[];
  change?: (world: World) => void;
}

/** A person and a moment. */
export const scenarios = {
  'signed-out': { about: 'A device on which nobody has signed in yet' },
  new: {
    about:
      `A new person: sign in with ${NEWCOMER.mobile_no} and fill in the citizen id ${NEWCOMER.cid}, ` +
      'which two hospitals know; they know no other number',
  },
  adult: {
    about: 'A patient of both brands with a bill, a place in a queue and visits today and tomorrow',
    remembers: 'adult',
  },
  'nothing-open': {
    about: 'The same patient on a day without bills, queues or visits',
    remembers: 'adult',
    change: (world) => {
      openBusiness(world).clear();
      appointmentsIn(world).length = 0;
    },
  },
  'long-names': { about: 'A patient whose names fill every line', remembers: 'longNames' },
  nineteen: { about: 'A patient aged 19', remembers: 'nineteen' },
  parent: { about: 'A mother who looks after her son', remembers: 'parent' },
  'just-registered': {
    about: 'Somebody who registered a moment ago: no hospital record, and no consent but to the terms',
    remembers: 'justRegistered',
  },
  'no-hospital': {
    about: 'A visitor from abroad with a passport and an e-mail address, without a phone or a record, in English',
    remembers: 'noHospital',
  },
  caregiver: {
    about: 'A caregiver who is no patient herself, of a woman who shares her records',
    remembers: 'caregiver',
  },
  'four-members': {
    about: 'A father who looks after his son, his wife, his mother and his sister, who shares only some records',
    remembers: 'father',
  },
  'no-pin': { about: 'A patient who has never set a PIN', remembers: 'noPin' },
  'terms-changed': {
    about: 'A patient who has to accept new terms of use',
    remembers: 'adult',
    change: (world) => delete personNamed(world, 'adult').consents.term,
  },
  survey: {
    about: 'A patient who is asked how satisfied she is',
    remembers: 'adult',
    change: (world) => {
      personNamed(world, 'adult').survey = { uuid: 'b7f2c9d4-0001-4000-8000-000000000001', answers: [] };
    },
  },
  'session-expired': {
    about: 'A patient whose session ends when she opens her notifications',
    remembers: 'adult',
    rules: [{ method: 'GET', path: '/user-api/users/me/notifications', status: 401, error_code: 'TOKEN_INVALID' }],
  },
  'update-needed': {
    about: 'An installed version that may no longer run',
    remembers: 'adult',
    change: (world) => {
      world.config.buildVersion = '99.0.0';
    },
  },
  telemedicine: { about: 'The build of the telemedicine brand', application: { id: 'com.vitaro.app.qar' } },
} satisfies Record<string, Scenario>;

export type ScenarioName = keyof typeof scenarios;

export const scenarioOf = (name: string): Scenario => {
  const scenario: Scenario | undefined = scenarios[name as ScenarioName];
  if (!scenario) throw new Error(`There is no scenario "${name}". There are: ${Object.keys(scenarios).join(', ')}`);
  return scenario;
};

export const worldOf = (scenario: Scenario): World => {
  const world = createWorld();
  scenario.change?.(world);
  return world;
};
