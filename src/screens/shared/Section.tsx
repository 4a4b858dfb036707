import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';

const { BLUE, FAMILY, SIZE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingLeft: EDGE },
  alone: { marginHorizontal: EDGE, paddingLeft: 14, borderRadius: 12, backgroundColor: STYLES.GRAY.BLACK_HAZE },
  title: { flex: 1 },
  more: { minHeight: 44, justifyContent: 'center', paddingHorizontal: EDGE },
  underlined: { textDecorationLine: 'underline' },
  place: { backgroundColor: STYLES.GRAY.GRAY95, borderRadius: 8 },
});

interface SectionTitleProps {
  title: string;
  onMore?: () => void;
  /** Nothing follows: the title must not seem to belong to what stands below. */
  isAlone?: boolean;
}

/** The title of a section, and the way to all of it. */
export const SectionTitle = ({ title, onMore, isAlone }: SectionTitleProps) => (
  <View style={[styles.row, isAlone && styles.alone]}>
    <View style={styles.title}>
      <Typography.LineText title={title} size={SIZE.S26} fontFamily={FAMILY.BOLD} />
    </View>
    {onMore && (
      <Press role="link" onPress={onMore} style={styles.more}>
        <Typography.Default
          title="home.seeMore"
          size={SIZE.S20}
          color={BLUE.CERULEAN}
          customStyle={styles.underlined}
        />
      </Press>
    )}
  </View>
);

/** Keeps the place of something that is still to come. */
export const Place = ({ width, height }: { width: number | `${number}%`; height: number }) => (
  <View style={[styles.place, { width, height }]} />
);
