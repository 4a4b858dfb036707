import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Html } from '@/platform/html';
import { Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import type { XrayStudy } from '@/services/types/health';
import { dateText } from '@/utils/date';
import { useXrayResultDetail } from './useXrayResultDetail';

const { FAMILY, GRAY, RED, SIZE } = STYLES;
const WARNING = '#F87865';

const styles = StyleSheet.create({
  card: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', gap: 10 },
  label: { flex: 1.1 },
  value: { flex: 2 },
  // Paragraphs bring their own room. The first line has its place before the text is drawn.
  report: { marginVertical: -16, minHeight: 64 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: RED.ROSE_WHITE,
  },
  noticeText: { flex: 1 },
});

const RenderDetailRow = ({ label, value }: { label: string; value?: string | null }) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <Typography.Default size={SIZE.S20} color={GRAY.DIM_GRAY}>{`${label}:`}</Typography.Default>
    </View>
    <View style={styles.value}>
      <Typography.Default size={SIZE.S21} fontFamily={FAMILY.BOLD} color={GRAY.DARK_SHADE}>
        {value || '-'}
      </Typography.Default>
    </View>
  </View>
);

const TooManyImages = () => (
  <View style={styles.notice}>
    <Svg width={34} height={34} viewBox="0 0 34 34">
      <Circle cx={17} cy={17} r={15.5} fill="#fff" stroke={WARNING} strokeWidth={2} />
      <Path d="M17 9v10M17 24v.5" stroke={WARNING} strokeWidth={3} strokeLinecap="round" />
    </Svg>
    <Typography.Default
      title="myhealth.myImage.unableDisplayImage"
      size={SIZE.S21}
      color={GRAY.DARK_SHADE}
      customStyle={styles.noticeText}
    />
  </View>
);

interface ReportProps {
  study: XrayStudy;
  vn?: string | null;
  an?: string | null;
}

const Report = ({ study, vn, an }: ReportProps) => {
  const { language } = useText();
  return (
    <Cards.Default customStyle={styles.card}>
      <RenderDetailRow label={vn ? 'VN' : 'AN'} value={vn || an} />
      <RenderDetailRow label="Request No" value={study.request_no} />
      <RenderDetailRow label="Result Date" value={dateText(study.result_date, language)} />
      <RenderDetailRow label="X-Ray name" value={study.name_en} />
      <Dashes color={STYLES.ORANGE.YELLOW} />
      <Typography.Heading rank="card" title="myhealth.myImage.examinationResultDetails" />
      <View style={styles.report}>
        <Html html={`<p>${study.detail || '-'}</p>`} contentWidth={STYLES.DIMENSIONS_WIDTH - 2 * EDGE - 32} />
      </View>
    </Cards.Default>
  );
};

/** The radiologist's report on one study, and the way to its images. */
const XrayResultDetail = () => {
  const { name, result, study, canView, viewImages } = useXrayResultDetail();
  return (
    <Page
      isBorder
      title="myhealth.myImage.radiologyResultDetails"
      detail={name}
      gap={20}
      footer={canView && <Buttons.DefaultButton title="myhealth.myImage.viewRadiographicImages" onPress={viewImages} />}
    >
      {study ? (
        <Report study={study} vn={result?.vn} an={result?.an} />
      ) : (
        <Middle>
          <Cards.NotFound />
        </Middle>
      )}
      {!canView && <TooManyImages />}
    </Page>
  );
};

export default XrayResultDetail;
