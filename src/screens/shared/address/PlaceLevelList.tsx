import { useRef } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { PullToRefresh } from '@/components/base/PullToRefresh';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import type { PagedList } from '@/hooks/usePagedList';
import type { Id } from '@/services/types/core';

const { FAMILY, GRAY, RED, SIZE } = STYLES;

const styles = StyleSheet.create({
  list: { flex: 1 },
  hidden: { display: 'none' },
  content: { paddingHorizontal: EDGE, paddingBottom: 40 },
  row: { minHeight: 52, justifyContent: 'center', paddingVertical: 8, borderBottomWidth: 1, borderColor: GRAY.GRAY95 },
  foot: { paddingVertical: 20 },
});

/** More places come before the last one is reached. */
const AHEAD = 160;

/** Tells when the end of a list is in sight, also of one that is shorter than its window. */
const useEndInSight = (onEnd: () => void) => {
  const now = useRef({ window: 0, offset: 0, content: 0 });
  const measure = (change: Partial<typeof now.current>) => {
    const { window, offset, content } = Object.assign(now.current, change);
    if (window > 0 && content > 0 && window + offset >= content - AHEAD) onEnd();
  };
  return {
    scrollEventThrottle: 64,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: { height: number } } }) =>
      measure({ window: nativeEvent.layout.height }),
    onContentSizeChange: (_width: number, content: number) => measure({ content }),
    onScroll: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) =>
      measure({ offset: nativeEvent.contentOffset.y }),
  };
};

interface PlaceLevelListProps<Row extends { id: Id }> {
  list: PagedList<Row>;
  labelOf: (row: Row) => string | null | undefined;
  onChoose: (row: Row) => void;
  chosenId?: Id;
  isShown: boolean;
}

/** One level of the place picker. It keeps its rows while another level is in front. */
export const PlaceLevelList = <Row extends { id: Id }>(props: PlaceLevelListProps<Row>) => {
  const { list, labelOf, onChoose, chosenId, isShown } = props;
  const scrollProps = useEndInSight(list.loadMore);
  return (
    <View style={isShown ? styles.list : styles.hidden}>
      <ScrollView
        {...scrollProps}
        style={styles.list}
        contentContainerStyle={styles.content}
        refreshControl={<PullToRefresh refreshing={false} onRefresh={list.reload} />}
      >
        {list.items?.map((row) => (
          <Press key={row.id} onPress={() => onChoose(row)} aria-selected={row.id === chosenId} style={styles.row}>
            <Typography.Default
              title={labelOf(row) || '-'}
              size={SIZE.S22}
              fontFamily={row.id === chosenId ? FAMILY.BOLD : FAMILY.REGULAR}
              color={row.id === chosenId ? RED.ORANGE : GRAY.DARK_SHADE}
            />
          </Press>
        ))}
        <View style={styles.foot}>
          {(list.isLoading || list.isLoadingMore) && <ActivityIndicator color={STYLES.BLUE.CERULEAN} />}
          {list.hasFailed && <LoadFailed onRetry={list.retry} />}
        </View>
      </ScrollView>
    </View>
  );
};
