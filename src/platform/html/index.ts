import { lazyView } from '@/utils/lazy';
import type { HtmlProps } from './types';

export type { HtmlProps } from './types';

/** Draws a text that the server sends as HTML, in the app's own type. */
export const Html = lazyView<HtmlProps>(async () => (await import('./Html')).Html);
