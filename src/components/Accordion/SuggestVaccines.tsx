/*
 * Lists suggested vaccines in sections that start open, one for each group. groupTitle names a
 * section by the group's own name for a child, and by date and age for other patients. Each
 * vaccine is a VaccineLine with a syringe beside it, and a press on it navigates to the details
 * screen with the vaccine itself as itemLab.
 */
import { StyleSheet, View } from 'react-native';
import { LANGUAGE, type Language } from '@/constants/languages';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { dateText } from '@/utils/date';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { Icons } from '../icons';
import { Section, SectionTitle } from './Section';
import type { TitleStyle, VaccineGroup } from './types';
import { VaccineLine } from './VaccineLine';

/**
 * The picture is sized in shares of this width: 400 gives a padding of 20 and a syringe of 30.
 */
const WIDTH = STYLES.DIMENSIONS_WIDTH;

const styles = StyleSheet.create({
  list: { gap: 8 },
  frame: { borderWidth: 1, borderColor: STYLES.GRAY.GAINSBORO_PASTEL, borderRadius: 6 },
});

export const groupTitle = (group: VaccineGroup, language: Language, patientType?: string): string | undefined => {
  // Stands before the check of the date, so a child's group needs none. A null name becomes
  // undefined to fit the return type.
  if (patientType === 'child') return textOf(group, 'name', language) ?? undefined;
  // Without a date there is no title at all, even when the age is known.
  if (!group.date) return undefined;
  const thai = language === LANGUAGE.TH;
  const date = dateText(group.date, language);
  // Thai gives "05 มี.ค. 2567 อายุ 54 ปี". In English the second part is empty but is still
  // joined, so "05 Mar 2024  54 years" has two spaces, and the test expects them. An age of 0 is
  // kept; only null or undefined becomes a dash.
  return [date, thai ? 'อายุ' : '', group.age ?? '-', thai ? 'ปี' : 'years'].join(' ');
};

const Syringe = () => (
  <Icons.Round roundPadding={WIDTH * 0.05} roundRadius={WIDTH} borderRoundColor={STYLES.GREEN.PERSIAN}>
    <Icons.SyringeVaccineNew width={WIDTH * 0.075} height={WIDTH * 0.075} />
  </Icons.Round>
);

interface SuggestVaccinesProps extends TitleStyle {
  data?: VaccineGroup[] | null;
  /**
   * Only the exact value "child" changes the titles; other values, or none, give the date and age.
   */
  patientType?: string;
}

/** The vaccines suggested to a patient, by the day from which they are due. */
export const SuggestVaccines = ({ data, patientType, customStyleTitle }: SuggestVaccinesProps) => {
  const { language } = useText();
  const { navigate } = useAppNavigation();
  return (
    <View>
      {(data ?? []).map((group, i) => (
        <Section
          key={group.id ?? i}
          startsOpen
          title={<SectionTitle title={groupTitle(group, language, patientType)} customStyle={customStyleTitle} />}
        >
          <View style={styles.list}>
            {(group.list ?? []).map((vaccine, at) => (
              <VaccineLine
                key={at}
                vaccine={vaccine}
                picture={<Syringe />}
                customStyle={styles.frame}
                onPress={() =>
                  navigate(ROUTER_PATH.MYHEALTH_STACK.VACCINES.VACCINES_SUGGEST_DETAILS, { itemLab: vaccine })
                }
              />
            ))}
          </View>
        </Section>
      ))}
    </View>
  );
};
