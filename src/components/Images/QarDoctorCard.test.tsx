/*
 * Checks the texts of the appointment cards in both languages, what shows when details are
 * missing, and how wide the carousel becomes with many cards. The carousel is replaced by one that
 * draws every card at once and keeps the width it was given.
 */
import { screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { renderScreen } from '@/testing/screen';
import type { CarouselProps } from '../Carousel';
import { type QarAppointment, QarDoctorCard } from './QarDoctorCard';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockWidth: number | undefined;
jest.mock('../Carousel', () => ({
  Carousel: ({ data, renderItem, width }: CarouselProps<QarAppointment>) => {
    mockWidth = width;
    const { Fragment } = jest.requireActual('react');
    return data.map((item, i) => <Fragment key={i}>{renderItem(item, i)}</Fragment>);
  },
}));

const appointment = {
  appointment_at: '2026-02-11T13:05:00',
  doctor: { name_th: 'นพ. สมชาย', name_en: 'Dr. Somchai' },
};

const show = (data: QarAppointment[], type?: string) => renderScreen(<QarDoctorCard data={data} type={type} />);

test.each([
  ['th', 'นพ. สมชาย', 'พุธ 11 ก.พ. 2026 13.05 น.'],
  ['en', 'Dr. Somchai', 'Wednesday, 11 Feb 2026 13:05 PM'],
] as const)('tells who and when in %s', async (language, doctor, time) => {
  await changeLanguage(language);
  show([appointment]);
  screen.getByText(doctor);
  screen.getByText(time);
});

// The sample is drawn from the same empty appointment, so the missing dash comes from its type and
// not from the data.
test('an appointment that lacks everything shows a dash for its time, the sample no time at all', () => {
  const { unmount } = show([{}]);
  screen.getByText('-');
  unmount();
  show([{}], 'test');
  expect(screen.queryByText('-')).toBeNull();
});

// Ten is still the narrow case, 0.9 of the screen; eleven is the first wide one, at 1.2.
test('more than ten cards let the next one be seen', () => {
  show(Array(10).fill(appointment));
  const ten = mockWidth ?? 0;
  show(Array(11).fill(appointment));
  expect(mockWidth).toBeGreaterThan(ten);
});
