import { useState } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TabBar, TabView } from 'react-native-tab-view';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Appointment } from '@/services/types/appointment';
import { CardWithDashLine } from './CardWithDashLine';
import { useHistoryAppointment } from './useHistoryAppointment';

const { BLUE, FAMILY, GRAY, ORANGE, RED, SIZE, WHITE } = STYLES;

const ROUTES = [
  { key: 'upcoming', title: 'appointment.nextComingAppointment', period: 'appointment.dispalySixMonth' },
  { key: 'past', title: 'appointment.appointmentHistory', period: 'appointment.dispalyThreeMonth' },
] as const;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE.WHITE },
  tabs: { backgroundColor: WHITE.WHITE },
  indicator: { height: 4, borderRadius: 4, backgroundColor: ORANGE.YELLOW },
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
        <FlatList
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
  const { loading, hasFailed, retry, open, goHome, ...lists } = useHistoryAppointment();
  const { t } = useText();
  const [index, setIndex] = useState(0);
  const routes = ROUTES.map((route) => ({ ...route, accessibilityLabel: t(route.title) }));
  return (
    <View style={styles.page}>
      <Header.Default isBack onPress={goHome} title="appointment.appointmentList" />
      <TabView
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        initialLayout={{ width: STYLES.DIMENSIONS_WIDTH }}
        renderTabBar={(props) => (
          <TabBar
            {...props}
            style={styles.tabs}
            indicatorStyle={styles.indicator}
            pressColor={WHITE.SMOKE}
            options={Object.fromEntries(
              ROUTES.map(({ key, title }) => [
                key,
                {
                  label: ({ focused }: { focused: boolean }) => (
                    <Typography.Default
                      title={title}
                      size={SIZE.S22}
                      fontFamily={FAMILY.BOLD}
                      color={focused ? GRAY.DARK_SHADE : GRAY.GARY60}
                      textAlign="center"
                    />
                  ),
                },
              ]),
            )}
          />
        )}
        renderScene={({ route: { key, period } }) => (
          <Appointments
            records={lists[key]}
            loading={loading}
            hasFailed={hasFailed}
            retry={retry}
            open={(record) => open(record, key === 'past')}
            period={period}
          />
        )}
      />
    </View>
  );
};

export default HistoryAppointment;
