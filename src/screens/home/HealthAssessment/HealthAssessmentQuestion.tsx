import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { Pair } from '@/components/modals/Notice';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Content } from '@/screens/shared/Content';
import { QuestionGround } from '@/screens/shared/QuestionGround';
import { textOf } from '@/utils/textOf';
import { useHealthAssessmentQuestion } from './useHealthAssessmentQuestion';

const { BLUE, FAMILY, GRAY, GREEN, SIZE, WHITE } = STYLES;

/** A quick reader answers a question in less than the buttons usually wait. */
const BETWEEN_PRESSES_MS = 250;

const styles = StyleSheet.create({
  question: { padding: 16, borderRadius: 8, backgroundColor: GREEN.GLACIER_BAY },
  answers: { gap: 12 },
});

const HealthAssessmentQuestion = () => {
  const { question, canGoOn, toggleCheck, handleButtonBefore, handleButtonNext } = useHealthAssessmentQuestion();
  const { language } = useText();
  return (
    <QuestionGround
      title="healthAssessment.healthAssessment"
      detail="healthAssessment.chooseMoreOneChoice"
      isList
      footer={
        !!question && (
          <Pair
            left={
              <Buttons.OutlineButton
                title="common.button.before"
                onPress={handleButtonBefore}
                disabled={question.no === 1}
                delay={BETWEEN_PRESSES_MS}
              />
            }
            right={
              <Buttons.DefaultButton
                title="common.button.next"
                onPress={handleButtonNext}
                disabled={!canGoOn}
                delay={BETWEEN_PRESSES_MS}
              />
            }
          />
        )
      }
    >
      {!!question && (
        // A new page starts at its top.
        <Content key={question.no} gap={20}>
          <View style={styles.question}>
            <Typography.Default size={SIZE.S24} fontFamily={FAMILY.BOLD} color={BLUE.CERULEAN}>
              {`${question.no}. ${textOf(question, 'label', language) ?? ''}`}
            </Typography.Default>
          </View>
          <View style={styles.answers} role="radiogroup">
            {question.answers.map((answer) => (
              <Inputs.CheckBoxImg
                key={answer.id}
                type="radio"
                isLeft
                title={textOf(answer, 'label', language)}
                value={answer.check}
                disabled={answer.disabled === true}
                onPress={() => toggleCheck(answer.id)}
                color={answer.check ? BLUE.CERULEAN : undefined}
                fontFamily={answer.check ? FAMILY.BOLD : undefined}
                borderColor={answer.check ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL}
                backgroundTab={answer.check ? WHITE.LIGHT_CYAN : undefined}
                customContainerStyle={{ minHeight: 56 }}
              />
            ))}
          </View>
        </Content>
      )}
    </QuestionGround>
  );
};

export default HealthAssessmentQuestion;
