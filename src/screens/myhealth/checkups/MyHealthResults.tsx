import { Image, StyleSheet, View } from 'react-native';
import { Cards } from '@/components/Cards';
import { Dashes } from '@/components/Cards/Dashes';
import { Images } from '@/components/Images';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { DatedRow, Labelled, WideButton } from '@/screens/shared/records';
import { ResultStatus } from '@/screens/shared/records/ResultStatus';
import type { Checkup } from '@/services/types/health';
import { dateText, yearText } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { useMyHealthResults } from './useMyHealthResults';

const { BLUE, FAMILY, ORANGE, SIZE } = STYLES;
const NO_LOGO = require('@/assets/images/icons/hospitalFamily.png');

const styles = StyleSheet.create({
  empty: { paddingVertical: 32 },
  card: { padding: 16, gap: 14 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 44 },
  facts: { gap: 2 },
  /** Where the title needs the whole line, the logo stands above it. */
  above: { flexDirection: 'row', flexWrap: 'wrap-reverse', alignItems: 'center', gap: 8 },
  title: { flexGrow: 1, maxWidth: '100%' },
  logo: { marginLeft: 'auto' },
  icon: { width: 28, height: 28 },
});

const Logo = ({ account }: { account?: Checkup['account'] }) => {
  const { language } = useText();
  return (
    <Images.Default
      src={textOf(account, 'image_uri', language) || account?.image_uri}
      srcError={NO_LOGO}
      accessibilityLabel={textOf(account, 'nickname', language)}
      resizeMode="contain"
      width={60}
      height={44}
    />
  );
};

type Results = ReturnType<typeof useMyHealthResults>;

const Latest = ({ checkup, steps, open }: Pick<Results, 'steps' | 'open'> & { checkup: Checkup }) => {
  const { language } = useText();
  return (
    <Cards.Default customStyle={styles.card}>
      <View style={styles.head}>
        <Logo account={checkup.account} />
        {!!checkup.vn && <Labelled label="VN :" value={checkup.vn} />}
      </View>
      <Dashes color={ORANGE.YELLOW} />
      <View style={styles.facts}>
        <Typography.Heading title="myhealth.lastTest" />
        <Labelled label="myhealth.date" value={dateText(checkup.visit_date, language)} />
        <Labelled label="myhealth.checkupNo" value={checkup.checkup_no_text} />
        <Labelled label="myhealth.hospital" value={textOf(checkup.account, 'nickname', language)} />
      </View>
      <ResultStatus steps={steps} onOpen={(showPage) => open(checkup, showPage)} />
    </Cards.Default>
  );
};

const Earlier = ({ checkup, onPress }: { checkup: Checkup; onPress: () => void }) => {
  const { t, language } = useText();
  return (
    <DatedRow date={checkup.visit_date} onPress={onPress}>
      <View style={styles.above}>
        <Typography.Default
          title={t('myhealth.healthExamReportYearCheckup', { year: yearText(checkup.visit_date, language) })}
          size={SIZE.S22}
          fontFamily={FAMILY.BOLD}
          color={BLUE.CERULEAN}
          customStyle={styles.title}
        />
        <View style={styles.logo}>
          <Logo account={checkup.account} />
        </View>
      </View>
      <Labelled label="HN :" value={checkup.hn} />
    </DatedRow>
  );
};

/** The check-ups of the user or of a member, the latest with its results. */
const MyHealthResults = () => {
  const { memberName, list, latest, earlier, compare, openReports, open, steps } = useMyHealthResults();
  return (
    <Page isImage title="myhealth.checkUpReport" detail={memberName || 'myhealth.healthResults'} gap={20}>
      {!!latest && <Latest checkup={latest} steps={steps} open={open} />}
      {!latest && !list.isLoading && (
        <View style={styles.empty}>
          {list.hasFailed ? <LoadFailed onRetry={list.reload} /> : <Cards.NotFound textLine1="myhealth.noDataVitaro" />}
        </View>
      )}
      {!!compare && (
        <WideButton
          icon={<Image source={require('@/assets/images/icons/chart.png')} style={styles.icon} />}
          title="myhealth.compareLabResult"
          onPress={compare}
        />
      )}
      {!!openReports && !list.isLoading && (
        <WideButton
          icon={<Image source={require('@/assets/images/icons/checkUp.png')} style={styles.icon} />}
          title="myhealth.healthExamReport"
          onPress={openReports}
        />
      )}
      {earlier.length > 0 && (
        <Typography.LineText title="myhealth.dayMeetDoctor" size={SIZE.S24} fontFamily={FAMILY.BOLD} />
      )}
      {earlier.map((checkup, at) => (
        <Earlier key={at} checkup={checkup} onPress={() => open(checkup)} />
      ))}
    </Page>
  );
};

export default MyHealthResults;
