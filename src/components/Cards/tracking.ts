/** What a tracking card reads of a request; any field may be missing. */
export interface TrackedRequest {
  /** "cd" goes by post; anything else is an e-mail. */
  type?: string | null;
  item_code?: string | null;
  receive_date?: string | null;
  created_at?: string | null;
  allocate_at?: string | null;
  pickup_at?: string | null;
  success_at?: string | null;
  fail_at?: string | null;
  cancelled_at?: string | null;
}

export type Tracked = TrackedRequest | false | null;

const STATUS = 'myhealth.myImage.deliveryCard.status.';

export const statusKey = (request: Tracked | undefined, type?: string | null): string => {
  const { allocate_at, pickup_at, success_at, fail_at, cancelled_at } = request || {};
  const byPost = type === 'cd';
  if (cancelled_at) return `${STATUS}cancelled_at`;
  if (success_at) return STATUS + (byPost ? 'success_at_cd' : 'success_at_email');
  if (fail_at) return STATUS + (byPost ? 'fail_at' : 'fail_at_email');
  return STATUS + (allocate_at || pickup_at ? 'pickup_at' : 'allocate_at');
};

export interface Step {
  /** Chooses the icon. */
  index: number;
  active: boolean;
  cancelled: boolean;
}

/** The steps of a request, and for each gap between two whether its bar is coloured. */
export const stepsOf = (request: Tracked | undefined): { steps: Step[]; bars: boolean[] } => {
  const { type, created_at, allocate_at, pickup_at, success_at, fail_at, cancelled_at } = request || {};
  const first = { index: 0, active: !!(created_at || cancelled_at), cancelled: false };
  const ended = !!(success_at || cancelled_at);
  if (type !== 'cd') {
    return { steps: [first, { index: 2, active: ended, cancelled: !!cancelled_at }], bars: [ended] };
  }
  return {
    steps: [
      first,
      { index: 1, active: !!(allocate_at || cancelled_at), cancelled: false },
      { index: 2, active: ended || !!fail_at, cancelled: !!(cancelled_at || fail_at) && !success_at },
    ],
    bars: [!!((allocate_at && pickup_at) || cancelled_at), ended],
  };
};
