export interface RiskCondition {
  id: number;
  /** A translation key. */
  title: string;
  /** The name under which the vaccine suggestions are asked for. */
  value: string;
  disabled: boolean;
  check: boolean;
}

const conditions = [
  ['vaccines.assignment.pregnancy', 'pregnant'],
  ['vaccines.assignment.hivInfection', 'hiv_infection'],
  ['vaccines.assignment.ESRD', 'esrd'],
  ['vaccines.assignment.lungDisease', 'heart_lung_disease'],
  ['vaccines.assignment.chronicLiverDisease', 'chronic_liver'],
  ['vaccines.assignment.diabetes', 'diabetes'],
  ['vaccines.assignment.menWhoSexWithMen', 'men_who_have_sex_with_men'],
  ['vaccines.assignment.none', 'force'],
];

/** What somebody answers who is not asked about risks: none of them. */
export const listFalse: RiskCondition[] = conditions.map(([title, value], id) => ({
  id,
  title,
  value,
  disabled: false,
  check: value === 'force',
}));
