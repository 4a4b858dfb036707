import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { textOf } from '@/utils/textOf';
import { Typography } from '../Typography';
import { Explained } from './Explained';
import { handleColorResult, normalRange, testName, resultText } from './labValue';
import { Section, SectionTitle } from './Section';
import type { LabGroup, LabValue, TitleStyle } from './types';
import { Verdict } from './Verdict';

const styles = StyleSheet.create({
  list: { paddingVertical: 16 },
  value: { paddingVertical: 12, gap: 2, borderTopWidth: 1, borderTopColor: STYLES.GRAY.GAINSBORO },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  half: { flex: 1 },
  verdict: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});

const Value = ({ value }: { value: LabValue }) => {
  const { language } = useText();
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
      <View style={styles.line}>
        <View style={styles.half}>
          <Typography.Default
            title="common.component.refNormalValue"
            size={STYLES.SIZE.S20}
            color={STYLES.GRAY.DIM_GRAY}
          />
        </View>
        <View style={styles.half}>
          <Typography.Default
            title={resultText(value.result_value)}
            size={STYLES.SIZE.S24}
            fontFamily={STYLES.FAMILY.BOLD}
            color={handleColorResult(value.pass_result)}
            textAlign="right"
          />
        </View>
      </View>
      <View style={styles.verdict}>
        <Typography.Default title={normalRange(value.normal_result_value)} size={STYLES.SIZE.S20} />
        <Verdict pass={value.pass_result} />
      </View>
    </View>
  );
};

interface ResultXRayProps extends TitleStyle {
  data?: LabGroup[] | null;
}

/** The lab results of a check-up, by group. */
export const ResultXRay = ({ data, customStyleTitle }: ResultXRayProps) => (
  <View style={styles.list}>
    {(data ?? []).map(({ id, name, results }, i) => (
      <Section key={id ?? i} chevron="disc" title={<SectionTitle title={name} customStyle={customStyleTitle} />}>
        {(results ?? []).map((value, at) => value.is_active === true && <Value key={at} value={value} />)}
      </Section>
    ))}
  </View>
);
