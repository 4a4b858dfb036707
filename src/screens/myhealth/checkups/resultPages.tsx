import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Explained } from '@/components/Accordion/Explained';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { Images } from '@/components/Images';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Html } from '@/platform/html';
import { type NamedVitalSign, withUnit } from '@/screens/shared/records/vitalSigns';
import { Waiting } from '@/screens/shared/Waiting';
import type { Checkup, CheckupDetail } from '@/services/types/health';
import { textOf } from '@/utils/textOf';
import { summaryOf } from './useMyHealthResultsDetails';

const { BLUE, FAMILY, GRAY, ORANGE, SIZE, WHITE } = STYLES;
const PERSON = require('@/assets/images/mock/mockUser.png');

const styles = StyleSheet.create({
  page: { padding: EDGE, gap: 16 },
  card: { padding: 16, gap: 14 },
  doctor: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  picture: { borderRadius: 10, borderWidth: 1.5, borderColor: ORANGE.YELLOW, backgroundColor: WHITE.WHITE },
  vitals: { paddingHorizontal: 14 },
  vital: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingVertical: 6,
    minHeight: 56,
  },
  line: { borderTopWidth: 1, borderTopColor: GRAY.GAINSBORO },
});

interface PageProps {
  title: string;
  /** What `useLoad` says of it. */
  part: { isLoading: boolean; hasFailed: boolean; reload: () => unknown };
  isEmpty: boolean;
  children: ReactNode;
}

/** One kind of result, or why it does not show. */
export const ResultPage = ({ title, part, isEmpty, children }: PageProps) => {
  const content = () => {
    if (part.isLoading) return <Waiting />;
    if (part.hasFailed) return <LoadFailed onRetry={part.reload} />;
    return isEmpty ? <Cards.NotFound /> : children;
  };
  return (
    <View style={styles.page}>
      <Typography.LineText title={title} size={SIZE.S24} fontFamily={FAMILY.BOLD} />
      {content()}
    </View>
  );
};

export const DoctorSummary = ({ detail, doctor }: { detail?: CheckupDetail; doctor?: Checkup['doctor'] }) => {
  const { language } = useText();
  return (
    <Cards.Default customStyle={styles.card}>
      <View style={styles.doctor}>
        <Images.Default src={doctor?.image_uri} srcError={PERSON} width={50} height={50} customStyle={styles.picture} />
        <View style={styles.texts}>
          <Typography.Default
            title={textOf(doctor, 'name', language) ?? '-'}
            size={SIZE.S23}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
          />
          <Typography.Default title="คลินิกตรวจสุขภาพ" size={SIZE.S20} color={GRAY.DIM_GRAY} />
        </View>
      </View>
      <Dashes color={ORANGE.YELLOW} />
      <Html html={summaryOf(detail)} contentWidth={STYLES.DIMENSIONS_WIDTH - 2 * (EDGE + 16)} />
    </Cards.Default>
  );
};

export const VitalSigns = ({ vitalSigns }: { vitalSigns: NamedVitalSign[] }) => (
  <Cards.Default customStyle={styles.vitals}>
    {vitalSigns.map(({ key, name, description, value }, at) => (
      <View key={key} style={[styles.vital, at > 0 && styles.line]}>
        <Explained text={description}>
          <Typography.Default title={name} size={SIZE.S22} />
        </Explained>
        <Typography.Default title={withUnit(value, key)} size={SIZE.S24} fontFamily={FAMILY.BOLD} />
      </View>
    ))}
  </Cards.Default>
);
