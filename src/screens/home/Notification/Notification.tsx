import { ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import { MenuChip } from './MenuChip';
import { NotificationCard } from './NotificationCard';
import { useNotificationCentre } from './useNotificationCentre';

const { BLUE, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  menu: { flexGrow: 0, minHeight: STYLES.DIMENSIONS_HEIGHT / 10 },
  chips: { alignItems: 'center', gap: 10, paddingHorizontal: EDGE },
  list: { padding: 0 },
  line: { height: 2, backgroundColor: GRAY.GRAY95 },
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
  const { categories, ...centre } = useNotificationCentre();
  return (
    <Page
      isList
      title="notification.notification"
      rightBtn={<ReadAll onPress={centre.readAll} />}
      top={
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
      }
    >
      <PagedFlatList
        list={centre}
        renderItem={({ item }) => <NotificationCard item={item} onPress={centre.handleCardPress} />}
        ItemSeparatorComponent={Line}
        contentContainerStyle={styles.list}
      />
    </Page>
  );
};

export default Notification;
