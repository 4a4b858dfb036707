/** What each screen of the home area takes. */
export interface HomeParams {
  HomeStack: undefined;
}
