const SECRET = /token|password|^card$/;

/** What may be told of a request's body to parts of the app that only watch. */
export const withoutSecrets = (body: unknown): unknown => {
  // A form or a list goes on as it is: only records have named secrets.
  if (!body || Object.getPrototypeOf(body) !== Object.prototype) return body;
  return Object.fromEntries(Object.entries(body).filter(([field]) => !SECRET.test(field)));
};
