/*
 * Lists titled texts, each in a Section that starts closed and mounts its text when it is opened.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { Id } from '@/services/types/core';
import { Typography } from '../Typography';
import { Section, SectionTitle } from './Section';
import type { TitleStyle } from './types';

export interface DefaultAccordionProps extends TitleStyle {
  /**
   * An id keeps the open state with its item when the list changes order. Without one the position
   * is the key, and the state stays with the place. An id of 0 counts as an id.
   */
  data?: { id?: Id; title?: string | null; body?: string | null }[] | null;
  customStyleBody?: StyleProp<TextStyle>;
}

const styles = StyleSheet.create({ list: { flexGrow: 1, paddingVertical: 16 } });

/** Titles that unfold a text. */
export const DefaultAccordion = ({ data, customStyleTitle, customStyleBody }: DefaultAccordionProps) => (
  <View style={styles.list}>
    {(data ?? []).map(({ id, title, body }, i) => (
      <Section key={id ?? i} chevron="disc" title={<SectionTitle title={title} customStyle={customStyleTitle} />}>
        <Typography.Default title={body} customStyle={customStyleBody} />
      </Section>
    ))}
  </View>
);
