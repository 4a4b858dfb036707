import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Onward } from '@/components/icons/Onward';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { none, Page } from '@/screens/shared/Page';
import { Labelled, useRecordOwner } from '@/screens/shared/records';
import type { LabEpisode } from '@/services/types/health';
import { dateTimeText } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { renderClinicIcons } from './clinicIcons';

const { BLUE, FAMILY, SIZE } = STYLES;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16 },
  texts: { flex: 1, gap: 2 },
});

const Episode = ({ episode, onPress }: { episode: LabEpisode; onPress: () => void }) => {
  const { language } = useText();
  const { clinic, request_at, receive_at, request_no } = episode;
  return (
    <Press onPress={onPress}>
      <Cards.Default customStyle={styles.card}>
        {renderClinicIcons(clinic?.id)}
        <View style={styles.texts}>
          <Typography.Default
            title={textOf(clinic, 'name', language) ?? '-'}
            size={SIZE.S24}
            fontFamily={FAMILY.BOLD}
            color={BLUE.CERULEAN}
          />
          <Labelled label="Request Date : " value={dateTimeText(request_at, language)} />
          <Labelled label="Receive Date : " value={dateTimeText(receive_at, language)} />
          <Labelled label="Episode : " value={request_no} />
        </View>
        <Onward />
      </Cards.Default>
    </Press>
  );
};

/** What the laboratory was asked for at one visit. */
const LabResultList = () => {
  const { listLab = [], member } = useParams<'LabResultsList'>();
  const { name, hospital } = useRecordOwner(member);
  const { navigate } = useAppNavigation();
  const { language } = useText();

  const open = ({ request_key, clinic }: LabEpisode) =>
    navigate(ROUTER_PATH.MYHEALTH_STACK.LAB_RESULTS.LAB_RESULTS_DETAILS, {
      requestKey: request_key || '0',
      clinic: textOf(clinic, 'name', language),
      ...(member && { member }),
    });

  return (
    <Page
      title="myhealth.labResultLong"
      detail={[name, textOf(hospital, 'name', language)].filter(Boolean).join('\n')}
      instead={none(listLab)}
    >
      {listLab.map((episode, at) => (
        <Episode key={at} episode={episode} onPress={() => open(episode)} />
      ))}
    </Page>
  );
};

export default LabResultList;
