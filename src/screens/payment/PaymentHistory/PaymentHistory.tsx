import { StyleSheet } from 'react-native';
import { Cards } from '@/components/Cards';
import { Tabs } from '@/components/Tabs';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { PagedFlatList } from '@/screens/shared/PagedFlatList';
import { Waiting } from '@/screens/shared/Waiting';
import { isOfOthers } from '@/services/ownPatients';
import type { Invoice } from '@/services/types/payment';
import { useAppSelector } from '@/store';
import { isBeingPaid } from '@/store/dues';
import { userState } from '@/store/user';
import { textOf } from '@/utils/textOf';
import { patientName, statusNow } from '../invoice';
import { type Period, renderColor } from './badges';
import { useInvoices } from './useInvoices';

const styles = StyleSheet.create({
  list: { gap: 16 },
});

const nothing = () => undefined;
const NOT_YET = {
  items: undefined,
  isLoading: true,
  isLoadingMore: false,
  hasFailed: false,
  loadMore: nothing,
  retry: nothing,
};

const InvoiceRow = ({ invoice: known, period, onPress }: { invoice: Invoice; period: Period; onPress: () => void }) => {
  const { language } = useText();
  const { user } = useAppSelector(userState);
  const invoice = statusNow(
    known,
    useAppSelector((root) => isBeingPaid(root, known.id)),
  );
  const { account, created_at, payment_status, patient_info } = invoice;
  const isTheirs = isOfOthers(user, patient_info?.id);
  return (
    <Cards.DashLine
      date={created_at}
      customTitle={textOf(payment_status, 'name', language) || '-'}
      status={renderColor(period, invoice)}
      image_uri={textOf(account, 'image_uri', language)}
      contentData={[
        { title: 'payment.card.hospital', value: textOf(account, 'shortname', language) },
        ...(isTheirs ? [{ title: 'appointment.patientName', value: patientName(invoice, language) }] : []),
      ]}
      onPress={onPress}
    />
  );
};

const PaymentHistory = () => {
  const { list, period: shown, title, memberName, changeTab, open } = useInvoices();

  const listOf = (period: Period) => (
    <PagedFlatList
      // The other tab asks when it shows.
      list={period === shown ? list : NOT_YET}
      renderItem={({ item }) => <InvoiceRow invoice={item} period={period} onPress={() => open(item)} />}
      waiting={<Waiting />}
      contentContainerStyle={styles.list}
    />
  );

  return (
    <Page isList title={title} detail={memberName}>
      <Tabs
        onChange={(key) => changeTab(key as Period)}
        tabs={[
          { key: 'today', title: 'payment.tabs.pending', content: listOf('today') },
          { key: 'history', title: 'payment.tabs.history', content: listOf('history') },
        ]}
      />
    </Page>
  );
};

export default PaymentHistory;
