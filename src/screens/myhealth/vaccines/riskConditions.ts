import { listFalse, type RiskCondition } from '@/screens/shared/records/listFalse';

const NONE = 'force';

/** Nobody has answered yet. */
export const unanswered: RiskCondition[] = listFalse.map((row) => ({ ...row, check: false }));

/** "None of these" and the conditions exclude each other. */
export const toggleCheck = (rows: RiskCondition[], pressed: number): RiskCondition[] => {
  const isNone = rows.some(({ id, value }) => id === pressed && value === NONE);
  return rows.map((row) => {
    if (row.id === pressed) return { ...row, check: !row.check };
    return isNone || row.value === NONE ? { ...row, check: false } : row;
  });
};

/** The conditions as the suggestions are asked for. They come fresh each time. */
export const riskQuery = (rows: RiskCondition[]): Record<string, boolean> => {
  const hasNone = rows.some(({ value, check }) => value === NONE && check);
  return { ...Object.fromEntries(rows.map(({ value, check }) => [value, check && !hasNone])), [NONE]: true };
};
