/** What each screen of the sign-in takes. */
export interface AuthParams {
  Splash: undefined;
}
