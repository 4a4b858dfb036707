import { ActivityIndicator, FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { MenuChip } from './MenuChip';
import { NotificationCard } from './NotificationCard';
import { useNotificationCentre } from './useNotificationCentre';

const { BLUE, FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: WHITE.WHITE },
  title: { alignItems: 'flex-start' },
  menu: { flexGrow: 0, minHeight: STYLES.DIMENSIONS_HEIGHT / 10 },
  chips: { alignItems: 'center', gap: 10, paddingHorizontal: 20 },
  list: { flexGrow: 1 },
  empty: { paddingTop: 64 },
  line: { height: 2, backgroundColor: GRAY.GRAY95 },
  more: { paddingVertical: 20 },
});

const Line = () => <View style={styles.line} />;

const ReadAll = ({ onPress }: { onPress: () => unknown }) => (
  <Press onPress={onPress} reach={12}>
    <Typography.Default
      title="notification.readAll"
      size={SIZE.S19}
      color={BLUE.CERULEAN}
      textAlign="right"
      customStyle={{ textDecorationLine: 'underline' }}
    />
  </Press>
);

const Notification = () => {
  const { bottom } = useSafeAreaInsets();
  const { categories, items, hasFailed, isLoadingMore, ...centre } = useNotificationCentre();
  return (
    <View style={styles.ground}>
      <Header.Default
        isBack
        titleContainerStyle={styles.title}
        title={
          <Typography.Default
            title="notification.notification"
            size={SIZE.S25}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
          />
        }
        rightBtn={<ReadAll onPress={centre.readAll} />}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.menu}
        contentContainerStyle={styles.chips}
        role="tablist"
      >
        {categories.map((category) => (
          <MenuChip key={category.id} category={category} onPress={centre.handleClickMenu} />
        ))}
      </ScrollView>
      <FlatList
        data={items}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => <NotificationCard item={item} onPress={centre.handleCardPress} />}
        ItemSeparatorComponent={Line}
        ListEmptyComponent={
          <View style={styles.empty}>
            {hasFailed ? <LoadFailed onRetry={centre.reload} /> : !!items && <Cards.NotFound />}
          </View>
        }
        ListFooterComponent={
          isLoadingMore ? <ActivityIndicator color={BLUE.CERULEAN} style={styles.more} /> : undefined
        }
        onEndReached={centre.loadMore}
        onEndReachedThreshold={0.4}
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
    </View>
  );
};

export default Notification;
