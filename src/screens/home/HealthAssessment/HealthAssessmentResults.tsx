import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Buttons } from '@/components/Buttons';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Ring } from '@/components/icons/Ring';
import { Images } from '@/components/Images';
import { LoadFailed } from '@/components/LoadFailed';
import { Typography } from '@/components/Typography';
import { WayTile } from '@/components/WayTile';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { QuestionGround } from '@/screens/shared/QuestionGround';
import type { AssessmentResult } from '@/services/types/assessment';
import { dateText, formatDate } from '@/utils/date';
import { textOf } from '@/utils/textOf';
import { Facts } from './Facts';
import { useHealthAssessmentResults } from './useHealthAssessmentResults';

const { BLUE, GRAY, SIZE } = STYLES;
const NO_COVER = require('@/assets/images/icons/stepDocument.png');
const FRAME = 56;

const styles = StyleSheet.create({
  picture: { borderTopLeftRadius: 8, borderTopRightRadius: 8 },
  texts: { padding: 16, gap: 10 },
  link: { alignSelf: 'center', minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
});

const Card = ({ result }: { result: AssessmentResult }) => {
  const { t, language } = useText();
  const isEvaluation = result.type === 'evaluation';
  const day = dateText(result.created_at, language);
  const time = formatDate(result.created_at, 'HH:mm', language);
  return (
    <Cards.Default>
      <Images.Default
        src={result.image_uri}
        srcError={NO_COVER}
        resizeMode="contain"
        shape={3 / 2}
        customStyle={styles.picture}
      />
      <View style={styles.texts}>
        <Typography.Heading title={textOf(result, 'name', language)} />
        <Facts type={result.type} count={`${result.questions_count ?? '-'}`} />
        {isEvaluation && (
          <Typography.Heading rank="card" title="healthAssessment.resultsEvaluation" color={GRAY.DARK_SHADE} />
        )}
        <Typography.Default size={SIZE.S20} color={GRAY.DIM_GRAY}>
          {`${day}${t('common.times')}${time}`}
        </Typography.Default>
        {isEvaluation && (
          <Typography.Default title={textOf(result, 'summary', language)} size={SIZE.S23} color={GRAY.DARK_SHADE} />
        )}
      </View>
    </Cards.Default>
  );
};

const Link = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.link}>
    <Typography.Default
      title={title}
      size={SIZE.S22}
      color={BLUE.CERULEAN}
      textAlign="center"
      customStyle={{ textDecorationLine: 'underline' }}
    />
  </Press>
);

const HealthAssessmentResults = () => {
  const screen = useHealthAssessmentResults();
  const { result, again, selectClinicAgain, handleStackToAppointment } = screen;
  return (
    <QuestionGround title="healthAssessment.evaluationResults" isBack={screen.canLeave} onPress={screen.leave} gap={20}>
      {!result && screen.hasFailed && <LoadFailed onRetry={screen.reload} />}
      {!!result && <Card result={result} />}
      {screen.canGoOn && (
        <Buttons.DefaultButton title="common.button.next" width="100%" onPress={handleStackToAppointment} />
      )}
      {!!selectClinicAgain && <Link title="healthAssessment.selectClinicAgain" onPress={selectClinicAgain} />}
      {screen.canBook && (
        <WayTile
          icon={
            <Ring size={FRAME}>
              <Icons.CalendarSchedule width={FRAME * 0.65} height={FRAME * 0.65} />
            </Ring>
          }
          title="healthAssessment.appointment"
          detail="healthAssessment.appointmentSchedule"
          borderColor={STYLES.ORANGE.YELLOW}
          onPress={handleStackToAppointment}
        />
      )}
      {!!again && <Link title="healthAssessment.assessmentAgain" onPress={again} />}
    </QuestionGround>
  );
};

export default HealthAssessmentResults;
