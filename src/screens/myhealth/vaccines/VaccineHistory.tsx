import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Explained } from '@/components/Accordion/Explained';
import { TabBar } from '@/components/Tabs/TabBar';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { VaccineRecord } from '@/services/types/health';
import { DoseTable } from './DoseTable';
import { filterGroupByHealthName, timelineOf } from './history';
import { type DoseOptions, Timeline } from './Timeline';

const { BLUE, FAMILY, SIZE } = STYLES;

const styles = StyleSheet.create({ ground: { gap: 16 } });

const VIEWS = [
  { key: 'timeline', title: 'common.button.timeline' },
  { key: 'table', title: 'common.button.countVaccine' },
];
const TITLES = { timeline: 'vaccines.addVaccineHistoryOver', table: 'vaccines.saveVaccineHistoryOver' } as const;
type ViewName = keyof typeof TITLES;

interface VaccineHistoryProps extends DoseOptions {
  records: VaccineRecord[];
}

/** What somebody has had: the recent years one by one, or all doses by vaccine. */
export const VaccineHistory = ({ records, ...others }: VaccineHistoryProps) => {
  const { t } = useText();
  const [chosen, setToggleList] = useState<{ view: ViewName; of: VaccineRecord[] }>();
  const years = useMemo(() => timelineOf(records), [records]);
  const rows = useMemo(() => filterGroupByHealthName(records), [records]);
  // Where all of it is older than the recent years, nobody first reads that there is nothing.
  const first = years.length ? 'timeline' : 'table';
  // What has come anew shows in the timeline.
  const toggleList = chosen?.of === records ? chosen.view : first;
  return (
    <View style={styles.ground}>
      <Explained text={t('vaccines.information24hr')}>
        <Typography.Default title={TITLES[toggleList]} size={SIZE.S24} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
      </Explained>
      <TabBar
        tabs={VIEWS}
        open={VIEWS.findIndex(({ key }) => key === toggleList)}
        onOpen={(key) => setToggleList({ view: key as ViewName, of: records })}
      />
      {toggleList === 'timeline' ? <Timeline years={years} {...others} /> : <DoseTable rows={rows} />}
    </View>
  );
};
