import { Allergy } from './Allergy';
import { DefaultAccordion } from './Default';
import { DetailsSuggestVaccine } from './DetailsSuggestVaccine';
import { ResultRadiologicalEffects } from './ResultRadiologicalEffects';
import { ResultXRay } from './ResultXRay';
import { SuggestVaccines } from './SuggestVaccines';
import { SuggestVaccinesChild } from './SuggestVaccinesChild';

export const Accordion = {
  Default: DefaultAccordion,
  ResultXRay,
  ResultRadiologicalEffects,
  SuggestVaccines,
  SuggestVaccinesChild,
  DetailsSuggestVaccine,
  Allergy,
} as const;

export type * from './types';
