/*
 * Shows a patient's allergies as groups that unfold. allergyGroups turns the record into groups
 * for the current language, and each group becomes a Section with its entries inside. An entry
 * shows its title and its detail only where they have text, and a rule divides it from the entry
 * before.
 */
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Typography } from '../Typography';
import { allergyGroups } from './allergyGroups';
import { Section, SectionHeading } from './Section';
import type { AllergyRecord, TitleStyle } from './types';

const styles = StyleSheet.create({
  body: { borderTopWidth: 1, borderTopColor: STYLES.WHITE.GHOST, marginTop: 5 },
  entry: { paddingVertical: 12, gap: 2 },
  rule: { borderTopWidth: 1, borderTopColor: STYLES.GRAY.GAINSBORO },
});

interface AllergyProps extends TitleStyle {
  /**
   * Null or absent data goes to allergyGroups as it is, so that function has to accept both.
   */
  data?: AllergyRecord | null;
  /**
   * Passed on to each group. When it is left out, Section's own default keeps the groups closed.
   */
  startsOpen?: boolean;
}

export const Allergy = ({ data, startsOpen, customStyleTitle }: AllergyProps) => {
  const { language } = useText();
  return (
    <View>
      {allergyGroups(data, language).map(({ key, title, entries }) => (
        <Section
          key={key}
          startsOpen={startsOpen}
          title={<SectionHeading title={title} customStyle={customStyleTitle} />}
        >
          <View style={styles.body}>
            {entries.map((entry, i) => (
              <View key={entry.id} style={[styles.entry, i > 0 && styles.rule]}>
                {!!entry.title && (
                  <Typography.Default
                    title={entry.title}
                    size={STYLES.SIZE.S20}
                    fontFamily={STYLES.FAMILY.MEDIUM}
                    color={STYLES.GRAY.DARK_SHADE}
                  />
                )}
                {!!entry.detail && <Typography.Default title={entry.detail} color={STYLES.GRAY.DIM_GRAY} />}
              </View>
            ))}
          </View>
        </Section>
      ))}
    </View>
  );
};
