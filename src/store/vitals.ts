import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { ServerConfig } from '@/services/types/core';
import type { Root } from './root';

/** An empty list until the first load: every reader finds none of the fields and takes its default. */
const initialState = { listConfig: [] as ServerConfig };

const vitals = createSlice({
  name: 'vitals',
  initialState,
  reducers: {
    setListConfig: (state, { payload }: PayloadAction<ServerConfig>) => {
      state.listConfig = payload;
    },
  },
});

export const { setListConfig } = vitals.actions;

type RootState = Root<'vitals', ReturnType<typeof vitals.reducer>>;

export const listConfig = (root: RootState): ServerConfig => root.rootReducer.vitals.listConfig;

export default vitals.reducer;
