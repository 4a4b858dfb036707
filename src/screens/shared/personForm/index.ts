export { ConfirmButton } from './ConfirmButton';
export { type Field, type Gender, type IdKind, type Person } from './person';
export { PersonFields } from './PersonFields';
export { usePersonForm } from './usePersonForm';
