import { Default } from './Default';

export const Images = { Default } as const;

export { Pagination } from './Pagination';
