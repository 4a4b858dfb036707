import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Buttons } from '@/components/Buttons';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Page } from '@/screens/shared/Page';
import { textOf } from '@/utils/textOf';
import { FloatingBack } from '../FloatingBack';
import { Facts } from './Facts';
import { useHealthAssessmentDetails } from './useHealthAssessmentDetails';

const { GRAY, SIZE } = STYLES;
const NO_COVER = require('@/assets/images/icons/stepDocument.png');

const styles = StyleSheet.create({
  content: { padding: 0, gap: 0 },
  texts: { padding: EDGE, gap: 16 },
  about: { gap: 4 },
});

const HealthAssessmentDetails = () => {
  const { assessment, start } = useHealthAssessmentDetails();
  const { language } = useText();
  const { top } = useSafeAreaInsets();
  return (
    <>
      <Page
        header={null}
        scroll={{ contentContainerStyle: [styles.content, { paddingTop: top }] }}
        footer={
          !!assessment && (
            <Buttons.DefaultButton
              title="healthAssessment.startAssignment"
              width="100%"
              onPress={start}
              disabled={!assessment.questions?.length}
            />
          )
        }
      >
        {!!assessment && (
          <>
            <Images.Default src={assessment.image_uri} srcError={NO_COVER} resizeMode="contain" shape={3 / 2} />
            <View style={styles.texts}>
              <Typography.Heading title={textOf(assessment, 'name', language)} />
              <Facts type={assessment.type} count={`${assessment.questions_count || '-'}`} />
              <View style={styles.about}>
                <Typography.Heading rank="card" title="healthAssessment.assessmentDetails" color={GRAY.DARK_SHADE} />
                <Typography.Default
                  title={textOf(assessment, 'description', language)}
                  size={SIZE.S21}
                  color={GRAY.DARK_SHADE}
                />
              </View>
            </View>
          </>
        )}
      </Page>
      <FloatingBack />
    </>
  );
};

export default HealthAssessmentDetails;
