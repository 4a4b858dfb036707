import type { ImageRequest } from '@/services/types/health';
import { ImageRequestStatusSteps, renderCancelStatus, stepLabel } from './requestSteps';

const created_at = '2026-01-01T01:00:00Z';
const allocate_at = '2026-01-02T01:00:00Z';
const ended = '2026-01-03T01:00:00Z';

/** A place chooses the icon: a CD always ends with the parcel. */
test.each<[string, ImageRequest, [place: number, label: string, time?: string | null][]]>([
  ['a new CD', { type: 'cd', created_at }, [[0, 'allocate_at', created_at]]],
  [
    'a delivered CD',
    { type: 'cd', created_at, allocate_at, success_at: ended },
    [
      [0, 'allocate_at', created_at],
      [1, 'pickup_at', allocate_at],
      [2, 'success_at_cd', ended],
    ],
  ],
  [
    'a CD cancelled after its delivery',
    { type: 'cd', created_at, success_at: created_at, cancelled_at: ended },
    [
      [0, 'allocate_at', created_at],
      [2, 'cancelled_at', ended],
    ],
  ],
  [
    'an e-mail that failed',
    { type: 'email', created_at, allocate_at, fail_at: ended, cancelled_at: '' },
    [
      [0, 'allocate_at', created_at],
      [1, 'fail_at_email', ended],
    ],
  ],
  [
    'a cancelled request that nobody received',
    { cancelled_at: ended },
    [
      [0, 'allocate_at', undefined],
      [1, 'cancelled_at', ended],
    ],
  ],
])('the steps of %s', (_, request, steps) =>
  expect(
    ImageRequestStatusSteps(request).map(({ value, index, time }) => [
      index,
      stepLabel(value, request.type).split('.').at(-1),
      time,
    ]),
  ).toEqual(steps),
);

test('the hospital’s own reason stands as it was written', () => {
  expect(renderCancelStatus('no_information_found')).toBe('myhealth.myImage.deliveryCard.no_information_found');
  expect(renderCancelStatus('เครื่องเสีย')).toBe('เครื่องเสีย');
  expect(renderCancelStatus(null)).toBeUndefined();
});
