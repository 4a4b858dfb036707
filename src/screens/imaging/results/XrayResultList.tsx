import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Onward } from '@/components/icons/Onward';
import { Ring } from '@/components/icons/Ring';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { none, Page } from '@/screens/shared/Page';
import { memberName } from '@/screens/shared/records';
import type { XrayStudy } from '@/services/types/health';
import { dateText } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { type ResultSteps, useImageSteps } from '../imageSteps';

const { BLUE, FAMILY, SIZE } = STYLES;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16, minHeight: 76 },
  name: { flex: 1 },
});

const Study = ({ study, onPress }: { study: XrayStudy; onPress: () => void }) => (
  <Press onPress={onPress}>
    <Cards.Default customStyle={styles.card}>
      <Ring size={44}>
        <Icons.XRayFile width={28} height={28} />
      </Ring>
      <Typography.Default
        title={study.name_en || '-'}
        size={SIZE.S22}
        fontFamily={FAMILY.BOLD}
        color={BLUE.CERULEAN}
        customStyle={styles.name}
      />
      <Onward />
    </Cards.Default>
  </Press>
);

/** What was examined at one visit. */
const XrayResultList = () => {
  const { member } = useParams<'XrayList'>();
  const { navigate } = useAppNavigation();
  const { t, language } = useText();
  const { steps, change } = useImageSteps<ResultSteps>();
  const { clinic, result_date, ...result } = steps.step_1 ?? {};
  const studies = result.studies ?? [];

  const open = (step_2: XrayStudy) => {
    change({ step_2 });
    navigate(ROUTER_PATH.MYHEALTH_STACK.IMAGING.X_RAY_RESULTS.DETAILS, { member });
  };

  return (
    <Page
      title="myhealth.myImage.radiologyResults"
      detail={[memberName(member), `${t('common.clinic')}: ${textOf(clinic, 'name', language) ?? '-'}`]
        .filter(Boolean)
        .join('\n')}
      instead={none(studies)}
    >
      <Typography.LineText title={dateText(result_date, language)} size={SIZE.S24} fontFamily={FAMILY.BOLD} />
      {studies.map((study, at) => (
        <Study key={study.accession_no ?? at} study={study} onPress={() => open(study)} />
      ))}
    </Page>
  );
};

export default XrayResultList;
