import type { Id, Patient } from '@/services/types/core';
import type { MemberChoice } from '@/services/types/family';
import type { VaccineSuggestion, VaccineSuggestions } from '@/services/types/health';
import { atHospital, hospitalNow, readDate } from '@/utils/date';
import {
  filterVaccineChild1,
  filterVaccineChild2,
  filterVaccineChild3,
  filterVaccineChild4,
  filterVaccineChildViaAge,
} from '@/utils/vaccineSchedule';

interface SuggestionDateGroup {
  id: number;
  date?: string | null;
  age?: number;
  list: VaccineSuggestion[];
}

const nameOf = ({ short_name }: VaccineSuggestion) => short_name?.toLowerCase() ?? '';
const timeOf = ({ date }: SuggestionDateGroup) => readDate(date)?.valueOf() ?? Infinity;

/** How old the person is on the day. Where nobody knows the birthday, the years are counted from now. */
const ageOn = (date?: string | null, birthDate?: string | null, age?: number): number | undefined => {
  const [day, born] = [atHospital(date), atHospital(birthDate)];
  if (day && born) return day.diff(born, 'year');
  return day && age !== undefined ? age + Math.max(0, day.diff(hospitalNow(), 'year')) : age;
};

/** What is due on the same day stands together, the earliest day first. */
const groupByDate = ({ suggestions, age }: VaccineSuggestions, birthDate?: string | null): SuggestionDateGroup[] => {
  const list = suggestions ?? [];
  return [...new Set(list.map(({ start_date }) => start_date))]
    .map((date, id) => ({
      id,
      date,
      age: ageOn(date, birthDate, age),
      list: list
        .filter(({ start_date }) => start_date === date)
        .sort((a, b) => nameOf(a).localeCompare(nameOf(b), 'en')),
    }))
    .sort((a, b) => (timeOf(a) === timeOf(b) ? 0 : timeOf(a) - timeOf(b)));
};

/** The suggestions of somebody who is no child at the hospital, yet may be young enough for the child schedule. */
export const suggestionGroups = (reply: VaccineSuggestions, birthDate?: string | null) => {
  const groups = groupByDate(reply, birthDate);
  const shown = filterVaccineChildViaAge(groups, reply.age);
  return { groups: shown, patientType: groups.length && shown !== groups ? 'child' : undefined };
};

/** One schedule for each age range that a parent can choose, in the order of the ranges. */
export const childSchedules = (suggestions?: VaccineSuggestion[] | null) =>
  [filterVaccineChild1, filterVaccineChild2, filterVaccineChild3, filterVaccineChild4].map((schedule, id) => ({
    id,
    listRangeTimes: schedule(suggestions ?? []),
  }));

/** Of a newborn only the days may be told. */
const monthsOf = (year?: number | null, month?: number | null, day?: number | null) =>
  (year ?? month ?? day) == null ? undefined : (year ?? 0) * 12 + (month ?? 0);

/** A child's age in months; nothing for everybody else, and where nobody knows it. */
export const childMonths = (member: MemberChoice | undefined, patients?: Patient[] | null, patientId?: Id) => {
  if (member) {
    const { type, year, month, day } = member.patientType ?? {};
    return type === 'child' ? monthsOf(year, month, day) : undefined;
  }
  const own = patients?.find(({ id }) => String(id) === String(patientId));
  return own?.patient_type === 'child'
    ? monthsOf(own.patient_age_year, own.patient_age_month, own.patient_age_day)
    : undefined;
};
