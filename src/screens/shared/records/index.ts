/** What the screens of the health records have in common. */
export { DatedRow, Labelled } from './DatedRow';
export { memberName, memberQuery, type RecordOwner, useRecordOwner } from './member';
export { PatientCard } from './PatientCard';
export { RecordList } from './RecordList';
export { useOpenWith } from './useOpenWith';
export { VisitRow } from './VisitRow';
export { WideButton } from './WideButton';
