import { STYLES } from '@/constants/styles';
import type { ImageRequest } from '@/services/types/health';

type StepValue = 'created_at' | 'allocate_at' | 'success_at' | 'cancelled_at' | 'fail_at';

export interface ImageRequestStatusStep {
  value: StepValue;
  /** Chooses the icon. */
  index: number;
  /** When it was reached, as far as that is known. */
  time?: string | null;
}

const ENDS = ['cancelled_at', 'success_at', 'fail_at'] as const;

/** What has happened to a request so far. */
export const ImageRequestStatusSteps = (request: ImageRequest): ImageRequestStatusStep[] => {
  const { type, created_at, allocate_at, cancelled_at } = request;
  const byPost = type === 'cd';
  const end = ENDS.find((value) => request[value]);
  return [
    // A request can be cancelled that nobody has written down as received.
    ...(created_at || cancelled_at ? [{ value: 'created_at' as const, index: 0, time: created_at }] : []),
    ...(byPost && allocate_at ? [{ value: 'allocate_at' as const, index: 1, time: allocate_at }] : []),
    ...(end ? [{ value: end, index: byPost ? 2 : 1, time: request[end] }] : []),
  ];
};

const STATUS = 'myhealth.myImage.deliveryCard.status.';

/** Each of the first two steps goes by the key of the step that comes after it. */
export const stepLabel = (value: StepValue, type: ImageRequest['type']): string => {
  const byPost = type === 'cd';
  if (value === 'allocate_at') return `${STATUS}pickup_at`;
  if (value === 'success_at') return STATUS + (byPost ? 'success_at_cd' : 'success_at_email');
  if (value === 'cancelled_at') return `${STATUS}cancelled_at`;
  if (value === 'fail_at') return STATUS + (byPost ? 'fail_at' : 'fail_at_email');
  return `${STATUS}allocate_at`;
};

export const hasGoneWrong = (value: StepValue): boolean => value === 'cancelled_at' || value === 'fail_at';

export const stepColor = (value: StepValue): string =>
  hasGoneWrong(value) ? STYLES.ORANGE.BITTERSWEET : STYLES.GRAY.DARK_SHADE;

const REASONS = ['no_information_found', 'change_delivery_destination'];

/** The hospital gives one of two reasons, or one in its own words. */
export const renderCancelStatus = (reason: ImageRequest['cancel_reason']): string | undefined =>
  reason && REASONS.includes(reason) ? `myhealth.myImage.deliveryCard.${reason}` : reason || undefined;
