import { Accordion } from '@/components/Accordion';
import { STYLES } from '@/constants/styles';
import {
  allergies,
  childVaccines,
  labGroups,
  mockDataAccordion,
  radiologyReports,
  suggestedVaccines,
  vaccineInformation,
} from './samples';
import { Section } from './Section';

export const Accordions = () => (
  <Section title="Collapse">
    <Accordion.Default
      data={mockDataAccordion}
      customStyleTitle={{ color: 'red', fontFamily: STYLES.FAMILY.REGULAR, fontSize: STYLES.SIZE.S17 }}
      customStyleBody={{ color: 'blue', padding: 10 }}
    />
    <Accordion.ResultXRay data={labGroups} />
    <Accordion.ResultRadiologicalEffects data={radiologyReports} />
    <Accordion.Allergy data={allergies} />
    <Accordion.SuggestVaccines data={suggestedVaccines} />
    <Accordion.SuggestVaccinesChild data={childVaccines} childRangeMonth={{ id: 0 }} />
    <Accordion.DetailsSuggestVaccine data={vaccineInformation} />
  </Section>
);
