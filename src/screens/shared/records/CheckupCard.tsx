import type { ReactNode } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Checkup } from '@/services/types/health';
import { dateText } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { Labelled } from '.';
import type { resultSteps } from './resultSteps';
import { ResultStatus } from './ResultStatus';
import type { ResultKey } from './useCheckupReport';

const { BLUE, DIMENSIONS_WIDTH: WIDTH, GRAY, SIZE } = STYLES;

export const PICTURE = WIDTH * 0.16;

const styles = StyleSheet.create({
  card: { padding: 16, gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Without the blank sides of the picture, an English title has room on a narrow phone.
  icon: { width: 20, height: 36 },
  title: { flex: 1 },
  visit: { flexDirection: 'row', gap: 14 },
  facts: { flex: 1, gap: 2 },
  waiting: { minHeight: 80, alignItems: 'center', justifyContent: 'center' },
});

const Visit = ({ checkup, picture }: { checkup: Checkup; picture?: ReactNode }) => {
  const { language } = useText();
  return (
    <View style={styles.visit}>
      {picture ?? <Images.UploadProfile width={PICTURE} height={PICTURE} />}
      <View style={styles.facts}>
        <Labelled label="myhealth.date" value={dateText(checkup.visit_date, language)} />
        <Labelled label="myhealth.checkupNo" value={checkup.checkup_no_text} />
        <Labelled label="VN :" value={checkup.vn} />
        <Labelled label="myhealth.hospital" value={textOf(checkup.account, 'shortname', language)} />
      </View>
    </View>
  );
};

interface CheckupCardProps {
  latest?: Checkup;
  steps: ReturnType<typeof resultSteps>;
  hasFailed: boolean;
  isLoading: boolean;
  reload: () => unknown;
  isAllowed: boolean;
  canSeeMore: boolean;
  seeMore: () => void;
  openDetails: (showPage?: ResultKey) => unknown;
  /** Of the patient, where it is not the user. */
  picture?: ReactNode;
  /** Says why the results do not show. */
  locked?: string;
}

const Content = ({ picture, latest, steps, openDetails, hasFailed, isLoading, reload }: CheckupCardProps) => {
  if (isLoading) {
    return (
      <View style={styles.waiting}>
        <ActivityIndicator size="large" color={BLUE.CERULEAN} />
      </View>
    );
  }
  if (hasFailed) return <LoadFailed onRetry={reload} />;
  if (!latest) {
    return (
      <Typography.Default title="myhealth.noDataVitaro" size={SIZE.S21} color={GRAY.DIM_GRAY} textAlign="center" />
    );
  }
  if (latest.is_current !== true) return null;
  return (
    <>
      <Visit checkup={latest} picture={picture} />
      <ResultStatus steps={steps} onOpen={openDetails} />
    </>
  );
};

/** The latest check-up, and the way to all of them. */
export const CheckupCard = (props: CheckupCardProps) => (
  <Cards.Default customStyle={styles.card}>
    <View>
      <View style={styles.head}>
        <Image source={require('@/assets/images/icons/checkUp.png')} style={styles.icon} resizeMode="cover" />
        <Typography.Heading title="myhealth.checkUpReport" customStyle={styles.title} />
        <Buttons.DefaultButton
          title="common.button.seeMore"
          rightIcon
          customStyleText={{ fontSize: SIZE.S20 }}
          borderRadius={20}
          ph={10}
          height={36}
          disabled={!props.canSeeMore}
          onPress={props.seeMore}
        />
      </View>
      <Typography.Default title="myhealth.healthResults" size={SIZE.S20} color={GRAY.DIM_GRAY} />
    </View>
    {props.isAllowed && <Content {...props} />}
    {!props.isAllowed && !!props.locked && (
      <Typography.Default title={props.locked} size={SIZE.S20} color={GRAY.DARK_SHADE} />
    )}
  </Cards.Default>
);
