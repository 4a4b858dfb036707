export * from './appointment';
export * from './core';
export * from './family';
export * from './home';
export * from './package';
export * from './profile';
export * from './signIn';
