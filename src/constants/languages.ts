export const LANGUAGE = { TH: 'th', EN: 'en' } as const;
export type Language = (typeof LANGUAGE)[keyof typeof LANGUAGE];
