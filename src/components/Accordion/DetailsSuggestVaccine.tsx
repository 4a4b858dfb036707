/*
 * Lists what is known about a vaccine as sections that start open, each passing its details
 * through htmlParagraph to Html.
 */
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Html } from '@/platform/html';
import { htmlParagraph } from '@/utils/htmlModels';
import { Section, SectionHeading } from './Section';
import type { InformationSection, TitleStyle } from './types';

const styles = StyleSheet.create({
  rule: { borderTopWidth: 1, borderTopColor: STYLES.GRAY.GAINSBORO },
});

interface DetailsSuggestVaccineProps extends TitleStyle {
  /**
   * Null or absent data gives an empty view. A section without an id is keyed by its position, so
   * its open state belongs to the place and not to the content.
   */
  data?: InformationSection[] | null;
}

/** What there is to know about one vaccine. */
export const DetailsSuggestVaccine = ({ data, customStyleTitle }: DetailsSuggestVaccineProps) => (
  <View>
    {(data ?? []).map(({ id, title, details }, i) => (
      <Section key={id ?? i} startsOpen title={<SectionHeading title={title} customStyle={customStyleTitle} />}>
        <View style={styles.rule}>
          <Html html={htmlParagraph(details, '<br>')} />
        </View>
      </Section>
    ))}
  </View>
);
