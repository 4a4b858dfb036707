export { ConfirmButton } from './ConfirmButton';
export { GenderField } from './GenderField';
export { type Field, type Gender, GENDERS, type IdKind, type Person } from './person';
export { PersonFields } from './PersonFields';
export { usePersonForm } from './usePersonForm';
