import { lazyView } from '@/utils/lazy';
import type { PdfProps } from './types';
import { Waiting } from './Waiting';

export type { PdfFailure, PdfProps } from './types';

/** Shows a document page below page. */
export const Pdf = lazyView<PdfProps>(async () => (await import('./Pdf')).Pdf, <Waiting />);
