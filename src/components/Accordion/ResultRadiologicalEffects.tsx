/*
 * Shows each radiology report as a section that starts closed. Opening one mounts Report, which
 * lists the request number, the date and the examination name, then the result and, depending on
 * the hospital, the doctor's conclusion. The long texts lose their line breaks before
 * htmlParagraph prepares them for Html. The hospital is the one passed in, or else the current one
 * from the store.
 */
import { StyleSheet, View } from 'react-native';
import { Line, Svg } from 'react-native-svg';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Html } from '@/platform/html';
import { useAppSelector } from '@/store';
import { selectCurrentHospital } from '@/store/userHospitals';
import { dateText } from '@/utils/date';
import { htmlParagraph } from '@/utils/htmlModels';
import { Typography } from '../Typography';
import { Section, SectionTitle } from './Section';
import type { RadiologyReport, TitleStyle } from './types';

/** Reports of these hospitals show without the doctor's conclusion. */
const WITHOUT_DOCTOR_RESULT = ['svp', 'svn', 'bms'];

/** A line break stands between two words of a report. */
const onOneLine = (text?: string | null) => text?.replace(/\r\n|\n|\r/g, ' ');

const styles = StyleSheet.create({
  list: { paddingVertical: 16 },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 5, paddingVertical: 2 },
  rule: { marginVertical: 15 },
});

/**
 * The line wraps, so a long value can move below its label instead of being squeezed beside it.
 */
const Labelled = ({ label, value }: { label: string; value?: string | null }) => (
  <View style={styles.line}>
    <Typography.Default title={label} size={STYLES.SIZE.S20} fontWeight="400" />
    <Typography.Default title={value} size={STYLES.SIZE.S20} fontFamily={STYLES.FAMILY.BOLD} />
  </View>
);

/**
 * The dashed rule runs at y 0.5 so that its stroke, 1 wide by default, fits the height of 1; at 0
 * half of it would be cut off. In the text, onOneLine tries \r\n before the single characters, so
 * such a pair becomes one space and not two.
 */
const Text = ({ title, text }: { title: string; text?: string | null }) => (
  <>
    <View style={styles.rule}>
      <Svg width="100%" height={1}>
        <Line x1="0" x2="100%" y1="0.5" y2="0.5" stroke={STYLES.ORANGE.YELLOW} strokeDasharray="3,2" />
      </Svg>
    </View>
    <Typography.Heading rank="card" title={title} />
    <Html html={htmlParagraph(onOneLine(text))} />
  </>
);

const Report = ({ report, hospitalKey }: { report: RadiologyReport; hospitalKey?: string }) => {
  const { language } = useText();
  // Read even when hospitalKey is given, because a hook may not be called conditionally.
  const hospital = useAppSelector(selectCurrentHospital);
  // The current hospital counts only when hospitalKey is null or undefined.
  const madeAt = hospitalKey ?? (hospital ? hospital.key : '');
  // A conclusion from sv1 shows and one from svp does not. Where the conclusion is empty, its
  // heading is left out as well.
  const showsDoctor = !!report.result_doctor && !WITHOUT_DOCTOR_RESULT.includes(madeAt);
  return (
    <>
      {!!report.request_no && <Labelled label="Request No:" value={report.request_no} />}
      {!!report.request_date && <Labelled label="Result Date:" value={dateText(report.request_date, language)} />}
      <Labelled label="X-Ray name:" value={report.name_en} />
      <Text title="common.component.detailsResult" text={report.result_detail} />
      {showsDoctor && <Text title="common.component.doctorResult" text={report.result_doctor} />}
    </>
  );
};

interface ResultRadiologicalEffectsProps extends TitleStyle {
  /**
   * Sections are keyed by position, so one that is open stays open at its place when another list
   * arrives.
   */
  data?: RadiologyReport[] | null;
  /** Where the reports were made. The current hospital when absent. */
  hospitalKey?: string;
}

/** The radiology reports of a check-up. */
export const ResultRadiologicalEffects = ({ data, hospitalKey, customStyleTitle }: ResultRadiologicalEffectsProps) => (
  <View style={styles.list}>
    {(data ?? []).map((report, i) => (
      <Section
        key={i}
        chevron="disc"
        title={<SectionTitle title={report.name_en || '-'} customStyle={customStyleTitle} />}
      >
        <Report report={report} hospitalKey={hospitalKey} />
      </Section>
    ))}
  </View>
);
