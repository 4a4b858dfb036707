import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAvoidingView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import type { HeaderProps } from '@/components/Header/Default';
import { LoadFailed } from '@/components/LoadFailed';
import { EDGE, STYLES } from '@/constants/styles';
import { Content, Footed, Middle } from './Content';
import { Waiting } from './Waiting';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  area: { flex: 1 },
  aside: { padding: EDGE },
});

/** All that its bar can have, too. */
export interface PageProps
  extends Omit<HeaderProps, 'children' | 'transparent'>, Pick<ScrollViewProps, 'refreshControl'> {
  /** In place of the usual bar; `null` for none: the content then keeps clear of the status bar itself. */
  header?: ReactNode;
  /** Stands between the bar and the content, and does not scroll. */
  top?: ReactNode;
  /** What `useLoad` says of the content: while it waits and when it has failed, that stands in its place. */
  of?: { hasFailed: boolean; reload: () => unknown; isWaiting?: boolean };
  /** Stands in place of the content. */
  instead?: ReactNode;
  /** The next step. It stays in sight at the bottom, and above the keyboard. */
  footer?: ReactNode;
  /** The content scrolls by itself: a list, or pages side by side with a `Content` in each. */
  isList?: boolean;
  /** Between the parts of the content. */
  gap?: number;
  /** Goes to what scrolls. */
  scroll?: ComponentProps<typeof Content>;
  /** The colour of the ground, if it isn't white. */
  ground?: string;
  /** A picture on which all of it lies. */
  picture?: ReactNode;
  children?: ReactNode;
}

/** What every screen stands in: its bar, what scrolls, and the next step. */
export const Page = (props: PageProps) => {
  const { header, top, of, instead, footer, isList, gap, refreshControl, scroll, ground, picture, children, ...bar } =
    props;
  const { top: status, left, right } = useSafeAreaInsets();
  const aside = () => {
    if (of?.hasFailed) return <LoadFailed onRetry={of.reload} />;
    return of?.isWaiting ? <Waiting /> : instead;
  };
  const other = aside();
  const content = other ? <Middle style={isList && styles.aside}>{other}</Middle> : children;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={[styles.ground, { paddingLeft: left, paddingRight: right }, !!ground && { backgroundColor: ground }]}
    >
      {picture}
      {header === undefined ? <Header.Default isBack transparent={!!picture} {...bar} /> : header}
      {top}
      <Footed footer={footer} isTransparent={!!picture}>
        {isList ? (
          <View style={styles.area}>{content}</View>
        ) : (
          <Content
            gap={gap}
            refreshControl={refreshControl}
            {...scroll}
            style={styles.area}
            contentContainerStyle={[header === null && { paddingTop: status + EDGE }, scroll?.contentContainerStyle]}
          >
            {content}
          </Content>
        )}
      </Footed>
    </KeyboardAvoidingView>
  );
};

/** What stands where a list has nothing. */
export const none = (list?: unknown[]) => list && !list.length && <Cards.NotFound />;
