/*
 * Offers both calendars through lazyView, each with an import that runs on demand and an empty box
 * to hold its place.
 */
import { View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { lazyView } from '@/utils/lazy';
import { HEIGHT } from './sizes';
import type { CustomCalendarProps, DefaultCalendarProps } from './types';

/**
 * As wide as the frames of the calendars, so the layout keeps its width.
 */
const waiting = (height: number) => <View style={{ width: STYLES.DIMENSIONS_WIDTH * 0.9, height }} />;

export const Calendar = {
  Default: lazyView<DefaultCalendarProps>(async () => (await import('./Default')).Default, waiting(HEIGHT.Default)),
  CustomCalendar: lazyView<CustomCalendarProps>(
    async () => (await import('./CustomCalendar')).CustomCalendar,
    waiting(HEIGHT.CustomCalendar),
  ),
} as const;
