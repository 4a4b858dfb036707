import { Default } from './Default';
import { Heading } from './Heading';
import { LineText } from './LineText';

export const Typography = { Default, Heading, LineText } as const;
