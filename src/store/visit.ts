import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Room, VisitPlace } from '@/services/types/teleconsultation';
import type { AppEvents } from '@/utils/Event';
import type { Root } from './root';

export interface KnownVisit {
  id: string;
  /** The doctor is in its room, as far as the app knows. */
  isCalled: boolean;
  /** The person is not there, and comes by his or her own wish or when the doctor calls again. */
  isLeft: boolean;
  /** The last question about it found no way in, and nobody hopes for one any more. */
  hasFailed: boolean;
  /** The latest question about it: the answer to an earlier one is out of date. */
  question: number;
  /** How often it had to be asked once more since the call. */
  tries: number;
  /** So often the platform may still say something else than the clinic's last word: its record follows that. */
  doubts: number;
}

export const NO_VISIT = {
  /** Nothing while there is no visit. */
  place: undefined as VisitPlace | undefined,
  /** Whom the person has asked for there, and with which words. */
  wish: undefined as string | undefined,
  /** What is open at that place: one visit, or two where the answer to the first request was lost. */
  visits: [] as KnownVisit[],
  /** What the clinic sees: "away" by the app's own decision, "lost" when the connection has broken. */
  presence: 'coming' as 'coming' | 'here' | 'lost' | 'away',
  /** The visit in whose call the person is, with the room as soon as there is one. */
  call: undefined as { id: string; room?: Room } | undefined,
  /** What the person has turned off: no doctor sees or hears it before it is turned on again. */
  sending: { isMuted: false, isCameraOff: false },
  /** Where the way back leads while nobody calls. */
  waitsIn: 'WaitingCall' as 'WaitingCall' | 'QarTeleSeachClinic',
  /** Another visit that the person has asked for, until he or she says whether the place in the queue is given up. */
  wanted: undefined as AppEvents['CREATE_NEW_VISIT'] | undefined,
  /** How many have been asked so far. */
  questions: 0,
};

export type VisitState = typeof NO_VISIT;

/** What is known of the visit. Only the course of the visit itself changes it, whole. */
const visit = createSlice({
  name: 'visit',
  initialState: NO_VISIT,
  reducers: {
    setVisit: (_, { payload }: PayloadAction<VisitState>) => payload,
  },
});

export const { setVisit } = visit.actions;

type RootState = Root<'visit', VisitState>;

export const visitState = (root: RootState): VisitState => root.rootReducer.visit;

/** A visit is open, and no doctor has called yet. */
export const isWaiting = (root: RootState): boolean => {
  const { place, visits } = visitState(root);
  return !!place && !visits.some(({ isCalled }) => isCalled);
};

export default visit.reducer;
