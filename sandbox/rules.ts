/** What the sandbox does with a request instead of answering it as usual. */
export interface Rule {
  /** Any method when absent. */
  method?: string;
  /** The path below the back end's address, such as "/user-api/login". "*" stands for anything. */
  path: string;
  /** How often the rule applies; always when absent. */
  times?: number;
  /** Milliseconds to wait first. A rule that only delays lets the usual answer follow. */
  delay?: number;
  status?: number;
  error_code?: string;
  error_message?: string;
  /** A whole answer of its own; a text goes out as it is, even if it is no JSON. */
  body?: unknown;
  /** Ends the connection without an answer, as a lost network does. */
  cut?: boolean;
  /** Does what was asked, but its answer never arrives. */
  lost?: boolean;
}

const patternOf = (path: string): RegExp =>
  new RegExp(`^${path.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*')}/?$`);

export const matches = ({ method, path }: Pick<Rule, 'method' | 'path'>, request: { method: string; path: string }) =>
  (!method || method.toUpperCase() === request.method) && patternOf(path).test(request.path);

export const isAnswer = ({ status, error_code, body, cut }: Rule): boolean =>
  status !== undefined || error_code !== undefined || body !== undefined || !!cut;

export const createRules = (first: Rule[] = []) => {
  let rules = first.map((rule) => ({ ...rule }));
  return {
    add: (rule: Rule): void => {
      rules.unshift({ ...rule });
    },
    clear: (): void => {
      rules = [];
    },
    /** The newest rule that fits. */
    take: (request: { method: string; path: string }): Rule | undefined => {
      const rule = rules.find((one) => matches(one, request));
      if (rule?.times !== undefined) {
        rule.times -= 1;
        if (rule.times <= 0) rules = rules.filter((one) => one !== rule);
      }
      return rule;
    },
  };
};
