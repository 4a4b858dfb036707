export * from './appointment';
export * from './auth';
export * from './coins';
export * from './home';
export * from './myhealth';
export * from './profile';
