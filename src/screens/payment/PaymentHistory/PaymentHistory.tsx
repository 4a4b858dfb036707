import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Invoice } from '@/services/types/payment';
import { textOf } from '@/utils/textOf';
import { type Period, renderColor } from './badges';
import { useInvoices } from './useInvoices';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  list: { flexGrow: 1, padding: 16, gap: 16 },
  middle: { flex: 1, justifyContent: 'center' },
  more: { paddingVertical: 16, alignItems: 'center' },
});

const InvoiceRow = ({ invoice, period, onPress }: { invoice: Invoice; period: Period; onPress: () => void }) => {
  const { language } = useText();
  const { account, created_at, payment_status } = invoice;
  return (
    <Cards.DashLine
      date={created_at}
      customTitle={textOf(payment_status, 'name', language) || '-'}
      status={renderColor(period, invoice)}
      image_uri={textOf(account, 'image_uri', language)}
      contentData={[{ title: 'payment.card.hospital', value: textOf(account, 'shortname', language) }]}
      onPress={onPress}
    />
  );
};

const PaymentHistory = () => {
  const { lists, isLoadingMore, title, ...invoices } = useInvoices();
  const { bottom } = useSafeAreaInsets();

  const listOf = (period: Period) => {
    const { rows, hasFailed } = lists[period];
    const waiting = <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} testID="waiting" />;
    const retry = () => invoices.reload(period);
    const nothing = rows ? <Cards.NotFound /> : waiting;
    return (
      <FlatList
        data={rows}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => (
          <InvoiceRow invoice={item} period={period} onPress={() => invoices.open(period, item)} />
        )}
        ListEmptyComponent={<View style={styles.middle}>{hasFailed ? <LoadFailed onRetry={retry} /> : nothing}</View>}
        ListFooterComponent={
          <View style={styles.more}>
            {isLoadingMore && <ActivityIndicator color={STYLES.BLUE.CERULEAN} />}
            {!isLoadingMore && hasFailed && !!rows?.length && (
              <Buttons.OutlineButton title="app.retry" onPress={retry} ph={24} />
            )}
          </View>
        }
        onEndReached={() => invoices.loadMore(period)}
        onEndReachedThreshold={0.5}
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
    );
  };

  return (
    <View style={styles.ground}>
      <Header.Default isBack title={title} />
      <Tabs
        onChange={(key) => invoices.changeTab(key as Period)}
        tabs={[
          { key: 'today', title: 'payment.tabs.pending', content: listOf('today') },
          { key: 'history', title: 'payment.tabs.history', content: listOf('history') },
        ]}
      />
    </View>
  );
};

export default PaymentHistory;
