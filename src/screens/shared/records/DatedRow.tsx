import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { type DateValue, formatDate, monthText } from '@/utils/date';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  /** The longest month and its year share a line. */
  date: { width: 74, justifyContent: 'center' },
  day: { lineHeight: Math.round(SIZE.S40 * 1.25) },
  dashes: { width: 1 },
  card: { flex: 1, padding: 14, gap: 4 },
});

interface DatedRowProps {
  date?: DateValue;
  onPress?: () => void;
  /** Marks the card of one kind among several. */
  edge?: string;
  children: ReactNode;
}

/** One record of a history: its date at the side, and a card that opens it. */
export const DatedRow = ({ date, onPress, edge, children }: DatedRowProps) => {
  const { language } = useText();
  const look = { fontFamily: FAMILY.LIGHT, color: GRAY.DARK_SHADE, textAlign: 'right' } as const;
  return (
    <Press onPress={onPress} disabled={!onPress} dim={0.5} style={styles.row}>
      <View style={styles.date}>
        <Typography.Default
          {...look}
          size={SIZE.S40}
          title={formatDate(date, 'DD', language)}
          customStyle={styles.day}
        />
        <Typography.Default {...look} size={SIZE.S20} title={monthText(date, language)} />
      </View>
      <View style={styles.dashes}>
        {/* As high as the row, without making it higher. */}
        <View style={StyleSheet.absoluteFill}>
          <Dashes vertical color={STYLES.ORANGE.YELLOW} />
        </View>
      </View>
      <Cards.Default customStyle={[styles.card, !!edge && { borderLeftWidth: 5, borderLeftColor: edge }]}>
        {children}
      </Cards.Default>
    </Press>
  );
};

/** A label and what it says, on one line as long as both fit. */
export const Labelled = ({ label, value }: { label: string; value?: string | number | null }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 }}>
    <Typography.Default title={label} size={SIZE.S20} color={GRAY.DIM_GRAY} />
    <Typography.Default
      title={value || value === 0 ? `${value}` : '-'}
      size={SIZE.S20}
      fontFamily={FAMILY.BOLD}
      color={GRAY.DARK_SHADE}
      customStyle={{ flexShrink: 1 }}
    />
  </View>
);
