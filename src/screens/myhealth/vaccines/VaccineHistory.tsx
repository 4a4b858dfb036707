import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Explained } from '@/components/Accordion/Explained';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { VaccineRecord } from '@/services/types/health';
import { DoseTable } from './DoseTable';
import { filterGroupByHealthName, timelineOf } from './history';
import { type DoseOptions, Timeline } from './Timeline';

const { BLUE, FAMILY, GRAY, ORANGE, SIZE } = STYLES;

const styles = StyleSheet.create({
  ground: { gap: 16 },
  toggle: { flexDirection: 'row', gap: 24 },
  view: { minHeight: 44, justifyContent: 'center', borderBottomWidth: 3, borderBottomColor: 'transparent' },
  active: { borderBottomColor: ORANGE.YELLOW },
});

const VIEWS = { timeline: 'common.button.timeline', table: 'common.button.countVaccine' } as const;
const TITLES = { timeline: 'vaccines.addVaccineHistoryOver', table: 'vaccines.saveVaccineHistoryOver' } as const;
type ViewName = keyof typeof VIEWS;

interface VaccineHistoryProps extends DoseOptions {
  records: VaccineRecord[];
}

/** What somebody has had: the recent years one by one, or all doses by vaccine. */
export const VaccineHistory = ({ records, ...others }: VaccineHistoryProps) => {
  const { t } = useText();
  const [chosen, setToggleList] = useState<ViewName>();
  const years = useMemo(() => timelineOf(records), [records]);
  const rows = useMemo(() => filterGroupByHealthName(records), [records]);
  // Where all of it is older than the recent years, nobody first reads that there is nothing.
  const toggleList = chosen ?? (years.length ? 'timeline' : 'table');
  return (
    <View style={styles.ground}>
      <Explained text={t('vaccines.information24hr')}>
        <Typography.Default title={TITLES[toggleList]} size={SIZE.S24} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN} />
      </Explained>
      <View style={styles.toggle} role="tablist">
        {(Object.keys(VIEWS) as ViewName[]).map((name) => (
          <Press
            key={name}
            role="tab"
            aria-selected={name === toggleList}
            onPress={() => setToggleList(name)}
            style={[styles.view, name === toggleList && styles.active]}
          >
            <Typography.Default
              title={VIEWS[name]}
              size={SIZE.S21}
              fontFamily={FAMILY.MEDIUM}
              color={name === toggleList ? GRAY.DARK_SHADE : GRAY.DIM_GRAY}
            />
          </Press>
        ))}
      </View>
      {toggleList === 'timeline' ? <Timeline years={years} {...others} /> : <DoseTable rows={rows} />}
    </View>
  );
};
