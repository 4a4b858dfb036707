import type { AppDispatch, RootState } from './index';

export type { AppDispatch, RootState };
export type Loader<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Promise<Result>;
