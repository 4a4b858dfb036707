/*
 * Shows a delivery in two parts. The upper one holds logo, visit number, status, expected date and
 * steps, and is pressable when `onPress` is given. The lower one, with carrier and tracking
 * number, lies outside that area, so copying the number doesn't also trigger the card's action.
 * Both read from the same request, and '-' fills in for a missing visit or tracking number.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { CopyButton } from '@/components/Buttons/CopyButton';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { dateText } from '@/utils/date';
import { Dashes } from './Dashes';
import { Default } from './Default';
import type { TrackingRequestProps } from './TrackingRequest';
import { HospitalBadge, RenderStatus, Stepper } from './trackingViews';

export interface TrackingRequestQARProps extends TrackingRequestProps {
  /**
   * Only its picture is used, as the logo at the top left.
   */
  account?: { image_uri?: string | null } | null;
  /**
   * Shown after 'VN: ' whichever kind of number it is.
   */
  vn_an?: string | null;
}

const { FAMILY, GRAY, GREEN, SIZE } = STYLES;
/**
 * Handed to the picture as `srcError`, in place of a logo that can't be shown.
 */
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

/**
 * Takes exactly one string: text mixed with an expression would arrive as an array and fail the
 * type check. That is why a caption and its value are separate elements here.
 */
const Label = ({ children }: { children: string }) => (
  <Typography.Default size={SIZE.S18} color={GRAY.DIM_GRAY}>
    {children}
  </Typography.Default>
);

/**
 * The darker, heavier partner of Label at the same size, so that the two line up when they share a
 * row.
 */
const Value = ({ children }: { children: string }) => (
  <Typography.Default size={SIZE.S18} fontFamily={FAMILY.MEDIUM} color={GRAY.DARK_SHADE}>
    {children}
  </Typography.Default>
);

/**
 * The copy button appears only with a code, so the '-' of a missing one can't be copied by it. The
 * text may shrink, which makes a long code wrap inside its half of the card and not run over the
 * edge.
 */
const TrackingNumber = ({ code }: { code?: string | null }) => (
  <View style={styles.number}>
    {!!code && <CopyButton text={code} label="app.control.copyTrackingNumber" />}
    <Typography.Default size={SIZE.S21} color={GREEN.BERMUDA} customStyle={{ flexShrink: 1 }} selectable>
      {code || '-'}
    </Typography.Default>
  </View>
);

/** Without an action the card is no button, and leaves the copy button to screen readers. */
const Area = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) =>
  onPress ? (
    <Press onPress={onPress} style={styles.area}>
      {children}
    </Press>
  ) : (
    <View style={styles.area}>{children}</View>
  );

/** How far the medicines of a teleconsultation have come. */
export const TrackingRequestQAR = ({ initialValue, onPress, account, vn_an }: TrackingRequestQARProps) => {
  // Needed for the expected date, which dateText writes in this language.
  const { language } = useText();
  const { type, item_code, receive_date } = initialValue || {};
  return (
    <Default pd={14} customStyle={styles.area}>
      <Area onPress={onPress}>
        <View style={styles.head}>
          <Images.Default src={account?.image_uri} srcError={NO_LOGO} width={60} height={32} resizeMode="cover" />
          <View style={styles.visit}>
            <Label>{'VN: '}</Label>
            <Value>{vn_an || '-'}</Value>
          </View>
        </View>
        <Dashes color={GREEN.BERMUDA} />
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
          <HospitalBadge />
          <View style={{ flex: 1 }}>
            <RenderStatus initialValue={initialValue} type={type} />
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 }}>
              <Label>จะได้รับสินค้าภายใน:</Label>
              <Value>{dateText(receive_date, language)}</Value>
            </View>
          </View>
        </View>
        <View style={{ paddingHorizontal: 10 }}>
          <Stepper request={initialValue} />
        </View>
      </Area>
      <View style={{ flexDirection: 'row', gap: 10 }}>
        <View style={{ flex: 1 }}>
          <Label>จัดส่งโดย:</Label>
          <Value>ไปรษณีย์</Value>
        </View>
        <View style={{ flex: 1, alignItems: 'flex-end' }}>
          <Label>{'หมายเลขติดตามพัสดุ: '}</Label>
          <TrackingNumber code={item_code} />
        </View>
      </View>
    </Default>
  );
};

/**
 * `area` is used twice, for the card and for the part inside Area, so the spacing stays 12 across
 * the border between them. `visit` may shrink and wrap: a long number drops below its caption,
 * still at the right, and leaves the logo its 60.
 */
const styles = StyleSheet.create({
  area: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  visit: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  number: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
