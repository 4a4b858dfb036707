import type { Localised } from '@/services/types/core';
import type { Medicine, MedicineVisit } from '@/services/types/health';
import { dayAtHospital, readDate } from '@/utils/date';

export const isStay = ({ type }: MedicineVisit): boolean => type !== 'opd';

export const numberOf = (visit: MedicineVisit): string => `${isStay(visit) ? 'AN' : 'VN'} ${visit.vn_an || '-'}`;

const timeOf = ({ visit_date }: MedicineVisit) => readDate(visit_date)?.valueOf() ?? 0;
const dayOf = ({ visit_date }: MedicineVisit) => dayAtHospital(visit_date) ?? '';

/** The newest first; on the day of an admission the stay stands above the visits. */
export const calculateIPD = <Visit extends MedicineVisit>(visits: Visit[]): Visit[] =>
  [...visits].sort(
    (a, b) => dayOf(b).localeCompare(dayOf(a)) || Number(isStay(b)) - Number(isStay(a)) || timeOf(b) - timeOf(a),
  );

/** As the doctors have ordered them; those without a place in that order come last. */
export const sortByDoctorOrderCode = (medicines: Medicine[]): Medicine[] => {
  const codeOf = ({ doctor }: Medicine) => doctor?.doctor_order_code;
  return [...medicines].sort((a, b) => {
    const [first, second] = [codeOf(a), codeOf(b)];
    if (!first || !second) return Number(!first) - Number(!second);
    return `${first}`.localeCompare(`${second}`, 'en', { numeric: true });
  });
};

type Names = Localised<'name'>;

/** Everybody once. */
export const distinctDoctors = (doctors: (Names | null | undefined)[]): Names[] => {
  const byName = new Map(
    doctors.flatMap((one) => (one?.name_th || one?.name_en ? [[`${one.name_th}/${one.name_en}`, one] as const] : [])),
  );
  return [...byName.values()];
};
