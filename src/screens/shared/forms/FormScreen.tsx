import { type Ref, useImperativeHandle } from 'react';
import type { ScrollView } from 'react-native';
import { Page, type PageProps } from '../Page';
import { useFieldInSight } from './useFieldInSight';

export interface FormScreenProps extends Omit<PageProps, 'scroll' | 'isList'> {
  /** Takes the person to a part of a long form. */
  scrollRef?: Ref<Pick<ScrollView, 'scrollTo'>>;
}

/**
 * A step that asks for something. The content starts at the top and scrolls under a footer that stays in
 * sight, so that nothing moves under the eyes when the keyboard opens.
 */
export const FormScreen = ({ scrollRef, ...page }: FormScreenProps) => {
  const { scroll, scrollProps } = useFieldInSight();
  useImperativeHandle(scrollRef, () => ({ scrollTo: (place) => scroll.current?.scrollTo(place) }), [scroll]);
  return <Page gap={0} {...page} scroll={{ ...scrollProps, ref: scroll }} />;
};
