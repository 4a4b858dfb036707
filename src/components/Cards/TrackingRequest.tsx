/*
 * Shows one request as a pressable card: its kind, status and, for a disc, its tracking number
 * beside the hospital's badge, with the steps below. The same request object feeds the status and
 * the stepper, and the card keeps no state.
 */
import { View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Default } from './Default';
import type { Tracked } from './tracking';
import { HospitalBadge, RenderStatus, Stepper } from './trackingViews';

export interface TrackingRequestProps {
  /**
   * Read afresh on each render in spite of its name, so a newer request shows at once.
   */
  initialValue?: Tracked;
  onPress?: () => void;
}

const { GRAY, SIZE } = STYLES;

/** How far a request for copies of pictures has come. */
export const TrackingRequest = ({ initialValue, onPress }: TrackingRequestProps) => {
  // The empty object lets the card render without a request: both fields are then undefined.
  const { type, item_code } = initialValue || {};
  // Only 'cd' brings the tracking line, with '-' while there is no number. Another type, or none,
  // gets the dicom title.
  const byPost = type === 'cd';
  return (
    <Press onPress={onPress}>
      <Default pd={14} customStyle={{ gap: 12 }}>
        <View style={{ flexDirection: 'row', gap: 10 }}>
          <View style={{ flex: 1, gap: 2 }}>
            <Typography.Default
              title={byPost ? 'myhealth.myImage.deliveryCard.cd' : 'myhealth.myImage.deliveryCard.dicom'}
              size={SIZE.S21}
              color={GRAY.DIM_GRAY}
            />
            <RenderStatus initialValue={initialValue} type={type} />
            {byPost && (
              <View style={{ flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 }}>
                <Typography.Default
                  title="myhealth.myImage.deliveryCard.trackingID"
                  size={SIZE.S21}
                  color={GRAY.DIM_GRAY}
                />
                <Typography.Default title={item_code || '-'} size={SIZE.S21} color={STYLES.ORANGE.YELLOW} />
              </View>
            )}
          </View>
          <HospitalBadge />
        </View>
        <Stepper request={initialValue} />
      </Default>
    </Press>
  );
};
