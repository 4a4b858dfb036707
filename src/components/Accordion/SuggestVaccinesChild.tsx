/*
 * Shows the vaccines of one age range, with a section that starts open for each band in it. The
 * range is looked up by the chosen id; with no choice, no data or no match the view stays empty. A
 * press on a vaccine looks for its master entry by short name and navigates to the details screen
 * with what it finds, or else with the row itself.
 */
import { StyleSheet, View } from 'react-native';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { Section, SectionTitle } from './Section';
import type { MasterVaccine, TitleStyle, VaccineAgeRange, VaccineRow } from './types';
import { VaccineLine } from './VaccineLine';

const styles = StyleSheet.create({
  row: { borderTopWidth: 1, borderTopColor: STYLES.GRAY.GAINSBORO },
});

/**
 * Only the short name is lowercased, so a keyMap has to be in lower case already: "BCG" finds
 * "bcg" but not a keyMap of "BCG". A missing or empty short name finds nothing, and of several
 * matches the first wins.
 */
export const findMasterVaccine = (masters: MasterVaccine[], shortName: VaccineRow['short_name']) =>
  masters.find(({ keyMap }) => !!shortName && keyMap === shortName.toLowerCase());

interface SuggestVaccinesChildProps extends TitleStyle {
  data?: VaccineAgeRange[] | null;
  listMasterVaccineChild?: MasterVaccine[] | null;
  /** The age range that the person has chosen. */
  childRangeMonth?: Pick<VaccineAgeRange, 'id'> | null;
}

/** The vaccines of a child's age range, by age. */
export const SuggestVaccinesChild = (props: SuggestVaccinesChildProps) => {
  const { data, listMasterVaccineChild, childRangeMonth, customStyleTitle } = props;
  const { language } = useText();
  const { navigate } = useAppNavigation();
  // The ids are compared strictly, so a chosen 1 does not find a range with the id "1".
  const range = childRangeMonth && data?.find(({ id }) => id === childRangeMonth.id);

  // An absent master list counts as an empty one, so the row's own vaccine is passed on.
  const open = (vaccine: VaccineRow) =>
    navigate(ROUTER_PATH.MYHEALTH_STACK.VACCINES.VACCINES_SUGGEST_DETAILS, {
      // The schedule's own entry knows little more than the name, but more than nothing.
      itemLab: findMasterVaccine(listMasterVaccineChild ?? [], vaccine.short_name) ?? vaccine,
    });

  // The key joins range and position, as in "1-0", so choosing another range mounts new sections,
  // which start open. With the position alone, a section closed in one range would stay closed in
  // the next.
  return (
    <View>
      {(range?.listRangeTimes ?? []).map((band, i) => (
        <Section
          key={`${range?.id}-${i}`}
          startsOpen
          title={<SectionTitle title={textOf(band, 'name', language)} customStyle={customStyleTitle} />}
        >
          {(band.list ?? []).map((vaccine, at) => (
            <VaccineLine key={at} vaccine={vaccine} customStyle={styles.row} onPress={() => open(vaccine)} />
          ))}
        </Section>
      ))}
    </View>
  );
};
