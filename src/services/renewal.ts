import { ofSession } from './session';

/** Renews a token once for all the requests that are refused meanwhile, and gives it to them in their order. */
export const renewal = <Token>(renew: () => Promise<Token | undefined>): (() => Promise<Token | undefined>) => {
  const underWay = ofSession((): { token?: Promise<Token | undefined> } => ({}));
  return () => {
    const one = underWay();
    one.token ??= renew().finally(() => {
      one.token = undefined;
    });
    return one.token;
  };
};
