/** Every screen by its name, which no other area may use again. */
export * from './appointment';
export * from './auth';
export * from './family';
export * from './home';
export * from './imaging';
export * from './myhealth';
export * from './payment';
export * from './preHome';
export * from './profile';
export * from './teleconsultation';
