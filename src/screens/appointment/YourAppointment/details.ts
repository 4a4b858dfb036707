/*
 * Turns an appointment record into the texts that the card and the saved slip show. Each value is
 * looked for in several fields in a fixed order, and a dash stands where none has words, so the
 * layout need not deal with gaps. `detailRows` joins these values into ordered rows, leaving out
 * or adding some by payer and status. `isPrepared` reads two of the three remarks that can fill
 * the row on preparation, so that row may have words while it returns false.
 */
import type { Language } from '@/constants/languages';
import { isChosen } from '@/screens/shared/appointments/booking';
import type { Appointment } from '@/services/types/appointment';
import type { Localised } from '@/services/types/core';
import { dateTimeText } from '@/utils/date';
import { hasWords, namesOf, textOf, wordsOf } from '@/utils/textOf';

/**
 * Screen texts are looked up by these keys, so a status added here needs its words in the language
 * files as well.
 */
const STATUSES = ['WAITING', 'APPROVED', 'CONFIRMED', 'CANCELLED'];

/** The app has no words for others. */
export const isKnownStatus = (key?: string): boolean => !!key && STATUSES.includes(key);

/**
 * `||` and not `??`, so that an empty name also becomes a dash.
 */
export const nameOf = (item: Localised<'name'> | null | undefined, language: Language): string =>
  textOf(item, 'name', language) || '-';

/**
 * The short name wins; without it the full name is tried, and then the dash.
 */
export const hospitalNameOf = ({ account }: Appointment, language: Language): string =>
  textOf(account, 'shortname', language) || nameOf(account, language);

/**
 * Adds no dash of its own: what a missing time looks like is up to `dateTimeText`.
 */
export const timeOf = ({ appointment_at }: Appointment, language: Language): string =>
  dateTimeText(appointment_at, language);

/**
 * The mobile number goes first; an empty one gives way to the landline.
 */
export const phoneOf = ({ mobile_phone, telephone_no }: Appointment): string => mobile_phone || telephone_no || '-';

/**
 * Tries the name written for the language, then the one without a language, then the patient's
 * separate names, and last whatever `textOf` finds on the record.
 */
export const patientOf = (record: Appointment, language: Language): string => {
  // Read directly, without falling back to the other language, so that better sources in between
  // get their turn.
  const whole = language === 'th' ? record.patient_name_th : record.patient_name_en;
  // Missing parts are dropped before joining, or a lone first name would carry a stray blank.
  const names = namesOf(record.patient, language).filter(Boolean).join(' ');
  // Having words is the test, not being set, since records may hold '-' as a name. With
  // `patient_name` 'N.' and a Thai name alone, English skips the undefined first entry and gives
  // 'N.'.
  return [whole, record.patient_name, names, textOf(record, 'patient_name', language)].find(hasWords) ?? '-';
};

/** What the person has to do before a blood test or an x-ray. An empty remark must not hide the next one. */
const preparation = (record: Appointment, language: Language): string =>
  [record.appmnt_procedure_remark, record.appmnt_remark_memo, record.appmnt_name_remarks]
    .map((remark) => wordsOf(remark, language))
    .find(hasWords) ?? '-';

/** Rows of the appointment slip; one without a label goes with the row above it. */
export const detailRows = (record: Appointment, language: Language): [label: string, value: string][] => [
  ['appointment.hospital', hospitalNameOf(record, language)],
  ['appointment.clinic2', nameOf(record.clinic, language)],
  ...(isChosen(record.contract_company)
    ? []
    : [['appointment.medRight', nameOf(record.med_right, language)] as [string, string]]),
  ...(record.med_right?.key === 'SSO'
    ? []
    : [['appointment.contractCompany', record.contract_company?.name || '-'] as [string, string]]),
  ['appointment.patientName', patientOf(record, language)],
  ['appointment.phone', phoneOf(record)],
  ['appointment.procedure', record.procedure || '-'],
  ...(record.status?.key === 'CANCELLED' ? (record.logs ?? []) : [])
    .filter(({ type, change_reason_remark }) => type === 'cancel' && change_reason_remark)
    .map(({ change_reason_remark }): [string, string] => ['', change_reason_remark!]),
  ['appointment.instructions', wordsOf(record.appmnt_procedure, language) ?? '-'],
  ['appointment.labxray', preparation(record, language)],
];

/** Where a test has been prepared, the hospital alone moves or cancels the appointment. */
export const isPrepared = ({ appmnt_procedure_remark, appmnt_remark_memo }: Appointment): boolean =>
  [appmnt_procedure_remark, appmnt_remark_memo].some((remark) => hasWords(remark?.th) || hasWords(remark?.en));
