import { notBuilt } from '../notBuilt';

export const MyCoinsHome = notBuilt('MyCoinsHome');
