import type { store } from './index';

export type RootState = ReturnType<(typeof store)['getState']>;
export type AppDispatch = (typeof store)['dispatch'];
export type Loader<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>;
