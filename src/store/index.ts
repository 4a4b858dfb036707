import { combineReducers, configureStore, type Store, type ThunkDispatch, type UnknownAction } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { storage } from '@/platform/storage';
import appointmentNews from './appointmentNews';
import dues from './dues';
import { type Flow, flows, NOTHING_BEGUN } from './flows';
import modal from './modal';
import user from './user';
import userHospitals from './userHospitals';
import userPersist from './userPersist';
import visit from './visit';
import vitals from './vitals';

const rootReducer = combineReducers({
  modal,
  userHospitals,
  user,
  appointmentNews,
  vitals,
  dues,
  visit,
});

type Persisted = { userPersist: ReturnType<typeof userPersist> };

const persisted = persistReducer<Persisted>(
  {
    key: 'rootStore',
    storage,
    // Nothing draws before the record is back. Giving up on a slow store would ask a known person to sign in.
    timeout: 0,
    // The stored record replaces the initial one whole; a field that it lacks is absent.
    stateReconciler: (stored) => stored as Persisted,
  },
  combineReducers({ userPersist }) as never,
);

const whole = configureStore({
  reducer: { rootReducer, persisted, flows },
  // Modal payloads carry callbacks, and the persistence layer's own actions carry functions.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
});

export const persistor = persistStore(whole);

type Whole = ReturnType<typeof whole.getState>;
export type RootState = Pick<Whole, 'persisted'> & { rootReducer: Whole['rootReducer'] & Flow };
export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;

const open = (flow: string) => {
  let seen: Whole | undefined;
  let view: RootState;
  const getState = (): RootState => {
    const now = whole.getState();
    if (now !== seen) {
      const { flows, rootReducer, persisted } = now;
      view = { persisted, rootReducer: { ...rootReducer, ...(flows[flow] ?? NOTHING_BEGUN) } };
      seen = now;
    }
    return view;
  };
  const dispatch = ((action: UnknownAction | ((...own: unknown[]) => unknown)) =>
    typeof action === 'function' ? action(dispatch, getState) : whole.dispatch({ ...action, flow })) as AppDispatch;
  return { ...(whole as unknown as Store<RootState>), getState, dispatch };
};

const opened = new Map<string, ReturnType<typeof open>>();

/**
 * The store as the screens of one flow know it. What a flow has begun stands there under the same names as everywhere,
 * and is its alone: a late answer finds the flow that has asked.
 */
export const storeOf = (flow: string) => {
  const known = opened.get(flow) ?? open(flow);
  opened.set(flow, known);
  return known;
};

/** Of the first flow, and for whatever belongs to none. */
export const store = storeOf('');

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
