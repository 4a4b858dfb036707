import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { storage } from '@/platform/storage';
import appointment from './appointment';
import callingStep from './callSteps';
import modal from './modal';
import myImage from './myImage';
import payment from './payment';
import user from './user';
import userHospitals from './userHospitals';
import userPersist from './userPersist';
import visit from './visit';
import vitals from './vitals';

const rootReducer = combineReducers({
  modal,
  userHospitals,
  user,
  appointment,
  vitals,
  myImage,
  payment,
  callingStep,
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

export const store = configureStore({
  reducer: { rootReducer, persisted },
  // Modal payloads carry callbacks, and the persistence layer's own actions carry functions.
  middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
});

export const persistor = persistStore(store);

export type RootState = ReturnType<typeof store.getState>;
export type AppDispatch = typeof store.dispatch;

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
