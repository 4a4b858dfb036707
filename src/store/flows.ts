import { combineReducers, createAction, type UnknownAction } from '@reduxjs/toolkit';
import appointment from './appointment';
import callingStep from './callSteps';
import hospitalLink from './hospitalLink';
import myImage from './myImage';
import payment from './payment';
import signIn from './signIn';

/** What the screens of one flow hand on. Each flow has these slices for itself. */
const flow = combineReducers({ appointment, callingStep, hospitalLink, myImage, payment, signIn });

export type Flow = ReturnType<typeof flow>;

export const NOTHING_BEGUN = flow(undefined, { type: '' });

export const forgetFlows = createAction('flows/forget');

/** By the names of the flows. An action says from which it comes. */
export const flows = (state: Record<string, Flow> = {}, action: UnknownAction): Record<string, Flow> => {
  if (forgetFlows.match(action)) return {};
  const of = String(action.flow ?? '');
  const before = state[of] ?? NOTHING_BEGUN;
  const after = flow(before, action);
  return after === before ? state : { ...state, [of]: after };
};
