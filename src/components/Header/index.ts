/*
 * Gathers the three headers under one name, as in Header.Default.
 */
import { Default } from './Default';
import { Home } from './Home';
import { Title } from './Title';

export const Header = { Default, Home, Title } as const;
