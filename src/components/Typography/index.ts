import { Default } from './Default';
import { LineText } from './LineText';

export const Typography = { Default, LineText } as const;
