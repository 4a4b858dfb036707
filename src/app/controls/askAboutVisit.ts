import { isRefusal } from '@/services/isRefusal';
import { ombrixService } from '@/services/ombrixService';
import type { Id } from '@/services/types/core';
import { within } from '@/utils/within';
import { mayHaveRoom, type VisitAnswer } from './followVisit';

interface Question {
  id: Id;
  isInCall: boolean;
  openedAt?: number;
}

/** On a network that has just come back, a new question is faster than an old one. */
const LONGEST_MS = 15_000;

/** A clinic may forget to end a visit. People wait for hours, also past midnight, but not until the next morning. */
const LONGEST_VISIT_MS = 8 * 60 * 60 * 1000;

const ask = async ({ id, isInCall, openedAt = Date.now() }: Question): Promise<VisitAnswer | undefined> => {
  if (Date.now() - openedAt > LONGEST_VISIT_MS) return { state: 'PATIENT_FINISHED' };
  const detail = await ombrixService.GET_VISIT_DETAIL(id);
  // Of a visit that it has forgotten, the platform will never say the end.
  const isGone = !isInCall && isRefusal(detail) && 'status' in detail && detail.status === 404;
  if (!detail.success) return isGone ? { state: 'PATIENT_FINISHED' } : undefined;
  const state = detail.data.state?.key;
  if (!mayHaveRoom(state, isInCall)) return { state };
  const found = await ombrixService.GET_VISIT_CURRENT_ROOM(detail.data.id);
  const { orvo_uri, room_id } = (found.success && found.data.vdo_setting) || {};
  return { state, room: orvo_uri && room_id ? { orvo_uri, room_id } : undefined };
};

/** What the platform says of a visit; nothing where it does not answer in time. It never rejects: it is asked again. */
export const askAboutVisit = (question: Question) => within(LONGEST_MS, ask(question)).catch(() => undefined);
