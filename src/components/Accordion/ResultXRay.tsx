/*
 * Shows lab results in one section per group, each closed at first. Within an open group isShown
 * picks the values, and Value renders each as a name, a result and a normal range. A single
 * verdict, taken from the result and its pass flag, sets both the colour of the result and the
 * Verdict beside it.
 */
import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import { Typography } from '../Typography';
import { Explained } from './Explained';
import { handleColorResult, isShown, resultText, testName, verdictOf } from './labValue';
import { RangeLine } from './RangeLine';
import { Section, SectionTitle } from './Section';
import type { LabGroup, LabValue, TitleStyle } from './types';
import { Verdict } from './Verdict';

const styles = StyleSheet.create({
  list: { paddingVertical: 16 },
  value: { paddingVertical: 12, gap: 2, borderTopWidth: 1, borderTopColor: STYLES.GRAY.GAINSBORO },
  result: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});

/**
 * The name falls back to the code and then to a dash, also when it is empty, since || passes over
 * empty strings. A description in the current language turns the name into a line that can be
 * pressed.
 */
const Value = ({ value }: { value: LabValue }) => {
  const { language } = useText();
  // Taken from the raw result, not from the text that resultText makes of it for display.
  const verdict = verdictOf(value.result_value, value.pass_result);
  return (
    <View style={styles.value}>
      <Explained text={textOf(value, 'description', language)}>
        <Typography.Default
          title={testName(value.name_en) || value.code || '-'}
          size={STYLES.SIZE.S24}
          fontFamily={STYLES.FAMILY.MEDIUM}
          fontWeight="500"
        />
      </Explained>
      <View style={styles.result}>
        <Typography.Default
          title={resultText(value.result_value)}
          size={STYLES.SIZE.S24}
          fontFamily={STYLES.FAMILY.BOLD}
          color={handleColorResult(verdict)}
        />
        <Verdict pass={verdict} />
      </View>
      <RangeLine range={value.normal_result_value} />
    </View>
  );
};

interface ResultXRayProps extends TitleStyle {
  /**
   * A group without results keeps its header and has nothing below it. Values that are not shown
   * still count in the keys, so the second value has key 1 whether or not the first one shows.
   */
  data?: LabGroup[] | null;
}

/** The lab results of a check-up, by group. */
export const ResultXRay = ({ data, customStyleTitle }: ResultXRayProps) => (
  <View style={styles.list}>
    {(data ?? []).map(({ id, name, results }, i) => (
      <Section key={id ?? i} chevron="disc" title={<SectionTitle title={name} customStyle={customStyleTitle} />}>
        {(results ?? []).map((value, at) => isShown(value) && <Value key={at} value={value} />)}
      </Section>
    ))}
  </View>
);
