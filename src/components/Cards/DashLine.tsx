/*
 * Draws a row of a history: the date on the left, a dashed line, and a card with a title, an
 * optional logo, pairs of names and values, and a badge about medicines. The title is checked
 * first and without it nothing else is drawn. Dates are read as hospital time, and missing values
 * show as a dash instead of leaving a gap.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { selectTheme } from '@/components/icons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { type DateValue, formatDate, monthText, atHospital } from '@/utils/date';
import { Dashes } from './Dashes';

export interface DashLineProps {
  date?: DateValue;
  /** A row without a title draws nothing. */
  customTitle?: string | null;
  /**
   * Wins over the colour that `status` would give.
   */
  customColorTitle?: string;
  /** An appointment status, or "DEFAULT" for green. */
  status?: string | null;
  image_uri?: string | null;
  /**
   * Hides the logo even when there is an address for it.
   */
  disabledImage?: boolean;
  contentData?: { title?: string | null; value?: string | number | null }[] | null;
  customContent?: ReactNode;
  /** Shows whether medicines were prescribed. */
  is_call?: boolean;
  /**
   * Read only when `is_call` is true; anything but true then counts as no medicines.
   */
  is_medicine?: boolean;
  onPress?: () => void;
}

const { FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

/**
 * Sets the day in large type above the month and the time: 5, "Mar 2025", "14:07" for 5 March 2025
 * in English.
 */
const DateColumn = ({ date }: { date: DateValue }) => {
  const { language } = useText();
  const look = { fontFamily: FAMILY.LIGHT, color: GRAY.DARK_SHADE, textAlign: 'right' } as const;
  const day = atHospital(date);
  // An absent or unreadable date ends here, before anything is formatted, so neither today nor
  // "Invalid Date" can show up in its place.
  if (!day) return <Typography.Default {...look} size={SIZE.S40} title="-" />;
  return (
    <View>
      <Typography.Default {...look} size={SIZE.S40} title={`${day.date()}`} customStyle={styles.day} />
      <Typography.Default {...look} size={SIZE.S20} title={monthText(date, language)} />
      <Typography.Default {...look} size={SIZE.S20} title={formatDate(date, 'HH:mm', language)} />
    </View>
  );
};

/**
 * Both states are spelled out, so a badge in grey says that there are no medicines, while no badge
 * at all says nothing about them.
 */
const MedicineBadge = ({ hasMedicine }: { hasMedicine: boolean }) => (
  <View style={[styles.badge, { backgroundColor: hasMedicine ? GREEN.PERSIAN : GRAY.GAINSBORO }]}>
    <Typography.Default
      title={hasMedicine ? 'มีรายการยา' : 'ไม่มีรายการยา'}
      size={SIZE.S14}
      color={hasMedicine ? WHITE.WHITE : GRAY.DARK_SHADE}
    />
  </View>
);

/** One dated row of a history. */
export const DashLine = (props: DashLineProps) => {
  const { customTitle, customColorTitle, status, contentData } = props;
  // An empty title counts as none. The empty view has no press handler either, so such a row can't
  // be opened.
  if (!customTitle) return <View />;
  // The caller's colour comes first, then green for "DEFAULT"; any other status, null included, is
  // left to `selectTheme`.
  const color = customColorTitle || (status === 'DEFAULT' ? GREEN.PERSIAN : selectTheme(status));
  // Without a handler the row is disabled, so it does not react to a touch that would lead
  // nowhere. Among the values below, the number 0 is kept as "0", while null, undefined and an
  // empty text become "-".
  return (
    <Press onPress={props.onPress} disabled={!props.onPress} dim={0.5} style={styles.row}>
      <View style={styles.date}>
        <DateColumn date={props.date} />
      </View>
      <Dashes vertical length={100} color={STYLES.ORANGE.YELLOW} />
      <View style={styles.card}>
        <View style={styles.head}>
          <Typography.Default
            title={customTitle}
            size={SIZE.S24}
            fontFamily={FAMILY.BOLD}
            color={color}
            customStyle={{ flex: 1, minWidth: 0 }}
          />
          {!props.disabledImage && !!props.image_uri && (
            <Images.Default
              src={props.image_uri}
              srcError={NO_LOGO}
              resizeMode="contain"
              width={STYLES.DIMENSIONS_WIDTH * 0.15}
              height={32}
            />
          )}
        </View>
        {contentData?.map(({ title, value }, index) => (
          <View key={index} style={styles.line}>
            <Typography.Default title={title} size={SIZE.S20} color={GRAY.DIM_GRAY} />
            <Typography.Default size={SIZE.S20} color={GRAY.DIM_GRAY}>
              {' : '}
            </Typography.Default>
            <Typography.Default
              title={value === 0 ? '0' : `${value || '-'}`}
              size={SIZE.S20}
              fontFamily={FAMILY.BOLD}
              color={GRAY.DARK_SHADE}
              customStyle={{ flexShrink: 1, minWidth: 0 }}
            />
          </View>
        ))}
        {props.customContent}
        {props.is_call === true && <MedicineBadge hasMedicine={props.is_medicine === true} />}
      </View>
    </Press>
  );
};

/**
 * `minWidth` in `date` keeps the dashed lines of neighbouring rows aligned, whether the day has
 * one digit or two. `line` may wrap, so a long value moves below its name instead of being
 * squeezed beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  date: { minWidth: 70, alignItems: 'flex-end' },
  day: { lineHeight: Math.round(SIZE.S40 * 1.2) },
  card: {
    flex: 1,
    gap: 2,
    padding: 12,
    borderRadius: 8,
    backgroundColor: WHITE.WHITE,
    boxShadow: '0px 2px 2.62px 0px rgba(0, 0, 0, 0.1)',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { flexDirection: 'row', flexWrap: 'wrap' },
  badge: { alignSelf: 'flex-start', marginTop: 4, paddingHorizontal: 8, paddingVertical: 2, borderRadius: 8 },
});
