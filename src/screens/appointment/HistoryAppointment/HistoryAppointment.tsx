import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { List } from '@/components/base/List';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { Appointment } from '@/services/types/appointment';
import { CardWithDashLine } from './CardWithDashLine';
import { useHistoryAppointment } from './useHistoryAppointment';

const { BLUE, RED, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE.WHITE },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  list: { padding: 16, gap: 16 },
  period: { paddingHorizontal: 16, paddingTop: 8 },
});

interface AppointmentsProps {
  records: Appointment[];
  loading: boolean;
  hasFailed: boolean;
  retry: () => void;
  open: (record: Appointment) => void;
  period: string;
}

const Appointments = ({ records, loading, hasFailed, retry, open, period }: AppointmentsProps) => {
  const { bottom } = useSafeAreaInsets();
  const nothing = hasFailed ? <LoadFailed onRetry={retry} /> : <Cards.NotFound />;
  return (
    <View style={styles.page}>
      {loading || !records.length ? (
        <View style={styles.middle}>{loading ? <ActivityIndicator color={BLUE.CERULEAN} /> : nothing}</View>
      ) : (
        <List
          data={records}
          keyExtractor={({ appointment_id }, index) => `${appointment_id ?? index}`}
          renderItem={({ item }) => <CardWithDashLine record={item} onPress={() => open(item)} />}
          contentContainerStyle={styles.list}
        />
      )}
      <View style={[styles.period, { paddingBottom: Math.max(bottom, 16) }]}>
        <Typography.Default title={period} size={SIZE.S20} color={RED.ORANGE} textAlign="center" />
      </View>
    </View>
  );
};

const HistoryAppointment = () => {
  const { memberName, goHome, open, upcoming, past, ...state } = useHistoryAppointment();
  const pages = [
    {
      key: 'upcoming',
      title: 'appointment.nextComingAppointment',
      records: upcoming,
      period: 'appointment.dispalySixMonth',
    },
    { key: 'past', title: 'appointment.appointmentHistory', records: past, period: 'appointment.dispalyThreeMonth' },
  ];
  return (
    <View style={styles.page}>
      <Header.Default isBack onPress={goHome} title="appointment.appointmentList" detail={memberName} />
      <Tabs
        tabs={pages.map(({ key, title, ...page }) => ({
          key,
          title,
          content: <Appointments {...state} {...page} open={(record) => open(record, key === 'past')} />,
        }))}
      />
    </View>
  );
};

export default HistoryAppointment;
