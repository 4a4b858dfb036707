import { Cards } from '@/components/Cards';
import { ComparisonTable } from '@/components/Table/ComparisonTable';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { type VitalRow, vitalRows, vitalValue } from '@/screens/shared/records/vitalSigns';
import { useAppSelector } from '@/store';
import { listConfig } from '@/store/vitals';
import { shortDateText } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { newestFirst } from './labTable';

/** The vital signs of the check-ups, side by side. */
const ResultsVitalSign = () => {
  const { dataList = [] } = useParams<'ResultsVitalSign'>();
  const { navigate } = useAppNavigation();
  const { language } = useText();
  const { metadata } = useAppSelector(listConfig);
  const checkups = newestFirst(dataList, ({ visit_date }) => visit_date);

  const openGraph = ({ key, name, unit }: VitalRow) =>
    navigate(ROUTER_PATH.MYHEALTH_STACK.MYHEALTH_RESULTS.RESULTS_GRAPH, {
      data: dataList,
      title: name,
      unit,
      key,
      isVital: true,
      underGraph: '',
    });

  return (
    <Page
      title="myhealth.compareLabResult"
      isList
      instead={!checkups.length && <Cards.NotFound textLine1="common.notFoundData" />}
    >
      <ComparisonTable
        corner="Vital Sign"
        columns={checkups.map(({ visit_date }) => shortDateText(visit_date, language))}
        rows={vitalRows(metadata?.vital, language).map((row) => ({
          name: row.unit ? `${row.name} (${row.unit})` : row.name,
          onGraph: row.hasGraph ? () => openGraph(row) : undefined,
          cells: checkups.map(({ vital }) => {
            const text = vitalValue(vital, row.key);
            return { text, content: <Typography.Default title={text} size={STYLES.SIZE.S21} textAlign="center" /> };
          }),
        }))}
      />
    </Page>
  );
};

export default ResultsVitalSign;
