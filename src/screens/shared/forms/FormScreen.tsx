import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Header } from '@/components/Header';
import type { HeaderProps } from '@/components/Header/Default';
import { EDGE, STYLES } from '@/constants/styles';
import { useFieldInSight } from './useFieldInSight';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { flexGrow: 1, padding: EDGE },
});

export interface FormScreenProps extends Pick<HeaderProps, 'isBack' | 'onPress' | 'title' | 'detail'> {
  /** The next step. It stands at the bottom, and above the keyboard while that is open. */
  footer?: ReactNode;
  /** Takes the person to a part of a long form. */
  scrollRef?: Ref<Pick<ScrollView, 'scrollTo'>>;
  children?: ReactNode;
}

/**
 * A step that asks for something. The content starts at the top and scrolls under a footer that stays in
 * sight, so that nothing moves under the eyes when the keyboard opens.
 */
export const FormScreen = ({ footer, scrollRef, children, isBack = true, ...header }: FormScreenProps) => {
  const { scroll, scrollProps } = useFieldInSight();
  useImperativeHandle(scrollRef, () => ({ scrollTo: (place) => scroll.current?.scrollTo(place) }), [scroll]);
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.ground}>
      <Header.Default isBack={isBack} {...header} />
      <ScrollView
        {...scrollProps}
        ref={scroll}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      {!!footer && <BottomBar>{footer}</BottomBar>}
    </KeyboardAvoidingView>
  );
};
