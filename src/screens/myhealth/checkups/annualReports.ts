import { otherByNumber } from '@/services/ownPatients';
import type { User } from '@/services/types/core';
import type { AnnualReport, AnnualReportFile } from '@/services/types/health';

/** The hospitals that made reports for the user, each once. Rows without any stay only when there is nothing else. */
export const listReports = (all: AnnualReport[], user: Partial<User>): AnnualReport[] => {
  const rows = all.filter((row) => !otherByNumber(user, row, row.patient?.hn));
  const filled = rows.filter(({ patient }) => patient?.checkup_reports);
  const once = filled.filter(({ key }, at) => filled.findIndex((row) => row.key === key) === at);
  return once.length ? once : rows;
};

const SHOWN = 5;

/** The newest reports of a hospital. The server lists them under keys whose order says nothing. */
export const reportsOf = ({ patient }: AnnualReport): AnnualReportFile[] =>
  Object.values(patient?.checkup_reports ?? {})
    .filter(Boolean)
    .sort((one, other) => (other.report_date ?? '').localeCompare(one.report_date ?? ''))
    .slice(0, SHOWN);
