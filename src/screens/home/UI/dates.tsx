import { useState } from 'react';
import { Buttons } from '@/components/Buttons';
import { Calendar } from '@/components/Calendar';
import { Cards } from '@/components/Cards';
import { DatePickers } from '@/components/DatePickers';
import { Graph } from '@/components/Graph';
import { useText } from '@/lang';
import { formatDate } from '@/utils/date';
import { checkups } from './samples';
import { Row, Section } from './Section';

const CustomCalendar = () => {
  const [day, setDay] = useState<string>();
  return (
    <Calendar.CustomCalendar
      value={day}
      selectDay={({ dateString }) => setDay(dateString)}
      onMonthChange={(month) => setDay(month.format('YYYY-MM-DD'))}
    />
  );
};

const Picker = ({ title, isSelectFuture }: { title: string; isSelectFuture?: boolean }) => {
  const { language } = useText();
  const [isOpen, setOpen] = useState(false);
  const [date, setDate] = useState<Date>();
  return (
    <>
      <Buttons.OutlineButton
        title={date ? formatDate(date, 'D MMM YYYY', language) : title}
        ph={16}
        onPress={() => setOpen(true)}
      />
      <DatePickers isOpen={isOpen} isSelectFuture={isSelectFuture} callback={setDate} onClose={() => setOpen(false)} />
    </>
  );
};

const points = (value: 'dbp' | 'sbp') => checkups.map((visit) => ({ x: visit.visit_date, y: Number(visit[value]) }));

export const Dates = () => (
  <>
    <Section title="Appointment">
      <Cards.Appointment />
      <Calendar.Default />
      <CustomCalendar />
      <Row>
        <Picker title="Birth date" isSelectFuture />
        <Picker title="Any date" />
      </Row>
    </Section>
    <Section title="Chart">
      <Graph.Default mainData={points('dbp')} compareData={points('sbp')} />
      <Graph.Default mainData={points('sbp')} />
    </Section>
  </>
);
