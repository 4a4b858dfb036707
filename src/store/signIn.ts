import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Root } from './root';

const initialState = {
  /** The login that the person has chosen: the forms begin with it. */
  flow: '' as 'phone' | 'email' | 'apple' | 'google' | '',
  /** It counts as none until the new one is saved. */
  forgetPin: false,
  /** Somebody sets a PIN who has none yet, or no longer. */
  registerSuccess: false,
};

/** What the screens of the sign-in tell one another. */
const signIn = createSlice({
  name: 'signIn',
  initialState,
  reducers: {
    setFlow: (state, { payload }: PayloadAction<(typeof initialState)['flow']>) => {
      state.flow = payload;
    },
    setForgetPin: (state, { payload }: PayloadAction<boolean>) => {
      state.forgetPin = payload;
    },
    setRegisterSuccess: (state, { payload }: PayloadAction<boolean>) => {
      state.registerSuccess = payload;
    },
  },
});

export const { setFlow, setForgetPin, setRegisterSuccess } = signIn.actions;

export type SignInState = ReturnType<typeof signIn.reducer>;

export const signInState = (root: Root<'signIn', SignInState>) => root.rootReducer.signIn;

export default signIn.reducer;
