import type { ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { ListProps } from '@/components/base/List';
import { Cards } from '@/components/Cards';
import { LoadFailed, MoreFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import type { PagedList } from '@/hooks/usePagedList';
import type { Id } from '@/services/types/core';
import { ContentList } from './Content';

const styles = StyleSheet.create({
  empty: { paddingVertical: 40 },
  below: { alignItems: 'center', paddingVertical: 20 },
});

interface PagedFlatListProps<Item extends { id: Id }> extends Omit<ListProps<Item>, 'data'> {
  list: Omit<PagedList<Item>, 'reload' | 'refresh' | 'retry' | 'hasMore'> & { retry: () => unknown };
  /** Stands there until the list has come. */
  waiting?: ReactElement | null;
}

/** Loads on as the person scrolls, and says why it shows nothing or does not go on. */
export const PagedFlatList = <Item extends { id: Id }>({
  list,
  waiting = null,
  ...props
}: PagedFlatListProps<Item>) => {
  const { items, isLoading, isLoadingMore, hasFailed, loadMore, retry } = list;

  const below = () => {
    if (isLoadingMore) return <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />;
    return <MoreFailed onRetry={retry} />;
  };

  return (
    <ContentList
      data={items}
      ListEmptyComponent={
        isLoading ? (
          waiting
        ) : (
          <View style={styles.empty}>{hasFailed ? <LoadFailed onRetry={retry} /> : <Cards.NotFound />}</View>
        )
      }
      ListFooterComponent={
        isLoadingMore || (hasFailed && items?.length) ? <View style={styles.below}>{below()}</View> : undefined
      }
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      {...props}
    />
  );
};
