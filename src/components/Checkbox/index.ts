import { Default } from './Default';

export const Checkbox = { Default } as const;
