import { Cards } from '@/components/Cards';
import { LoadFailed } from '@/components/LoadFailed';
import { Tabs } from '@/components/Tabs';
import { ContentList, HasFooter, Middle } from '@/screens/shared/Content';
import { NoteBelow } from '@/screens/shared/NoteBelow';
import { Page } from '@/screens/shared/Page';
import { Waiting } from '@/screens/shared/Waiting';
import type { Appointment } from '@/services/types/appointment';
import { CardWithDashLine } from './CardWithDashLine';
import { useHistoryAppointment } from './useHistoryAppointment';

interface AppointmentsProps {
  records: Appointment[];
  loading: boolean;
  hasFailed: boolean;
  retry: () => void;
  open: (record: Appointment) => void;
  period: string;
}

const Appointments = ({ records, loading, hasFailed, retry, open, period }: AppointmentsProps) => {
  const nothing = hasFailed ? <LoadFailed onRetry={retry} /> : <Cards.NotFound />;
  return (
    <>
      <HasFooter value>
        {loading || !records.length ? (
          <Middle>{loading ? <Waiting /> : nothing}</Middle>
        ) : (
          <ContentList
            data={records}
            keyExtractor={({ appointment_id }, index) => `${appointment_id ?? index}`}
            renderItem={({ item }) => <CardWithDashLine record={item} onPress={() => open(item)} />}
            contentContainerStyle={{ gap: 16 }}
          />
        )}
      </HasFooter>
      <NoteBelow text={period} />
    </>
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
    <Page isList onPress={goHome} title="appointment.appointmentList" detail={memberName}>
      <Tabs
        tabs={pages.map(({ key, title, ...page }) => ({
          key,
          title,
          content: <Appointments {...state} {...page} open={(record) => open(record, key === 'past')} />,
        }))}
      />
    </Page>
  );
};

export default HistoryAppointment;
