import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Header } from '@/components/Header';
import { Onward } from '@/components/icons/Onward';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Labelled, textOf, useRecordOwner } from '@/screens/shared/records';
import type { LabEpisode } from '@/services/types/health';
import { dateTimeText } from '@/utils/date';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { renderClinicIcons } from './clinicIcons';

const { BLUE, FAMILY, SIZE } = STYLES;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  list: { flexGrow: 1, padding: 20, gap: 16 },
  empty: { flex: 1, justifyContent: 'center' },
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
  const { bottom } = useSafeAreaInsets();

  const open = ({ request_key, clinic }: LabEpisode) =>
    navigate(ROUTER_PATH.MYHEALTH_STACK.LAB_RESULTS.LAB_RESULTS_DETAILS, {
      requestKey: request_key || '0',
      clinic: textOf(clinic, 'name', language),
      ...(member && { member }),
    });

  return (
    <View style={styles.ground}>
      <Header.Default
        isBack
        title="myhealth.labResultLong"
        detail={[name, textOf(hospital, 'name', language)].filter(Boolean).join('\n')}
      />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}>
        {listLab.map((episode, at) => (
          <Episode key={at} episode={episode} onPress={() => open(episode)} />
        ))}
        {!listLab.length && (
          <View style={styles.empty}>
            <Cards.NotFound />
          </View>
        )}
      </ScrollView>
    </View>
  );
};

export default LabResultList;
