import type { ReactElement, ReactNode } from 'react';
import { type RefreshControlProps, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomBar } from '@/components/BottomBar';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import type { HeaderProps } from '@/components/Header/Default';
import { LoadFailed } from '@/components/LoadFailed';
import { EDGE, STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  area: { flex: 1 },
  content: { flexGrow: 1, padding: EDGE, gap: 16 },
  middle: { flex: 1, justifyContent: 'center' },
});

interface PageProps extends Pick<HeaderProps, 'title' | 'detail' | 'onPress'> {
  /** In place of the usual bar. */
  header?: ReactNode;
  /** What `useLoad` says of the content: a failure stands in its place. */
  of?: { hasFailed: boolean; reload: () => unknown };
  /** Stands in place of the content. */
  instead?: ReactNode;
  footer?: ReactNode;
  refreshControl?: ReactElement<RefreshControlProps>;
  children?: ReactNode;
}

/** A screen that shows something: its bar, what scrolls, and the next step. */
export const Page = ({ header, of, instead, footer, refreshControl, children, ...bar }: PageProps) => {
  const { bottom } = useSafeAreaInsets();
  const other = of?.hasFailed ? <LoadFailed onRetry={of.reload} /> : instead;
  return (
    <View style={styles.ground}>
      {header ?? <Header.Default isBack {...bar} />}
      <ScrollView
        style={styles.area}
        contentContainerStyle={[styles.content, !footer && { paddingBottom: bottom + EDGE }]}
        refreshControl={refreshControl}
      >
        {other ? <View style={styles.middle}>{other}</View> : children}
      </ScrollView>
      {!!footer && <BottomBar>{footer}</BottomBar>}
    </View>
  );
};

/** What stands where a list has nothing. */
export const none = (list?: unknown[]) => list && !list.length && <Cards.NotFound />;
