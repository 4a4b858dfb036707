import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { QuestionGround } from '@/screens/shared/QuestionGround';
import { memberName } from '@/screens/shared/records';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { toggleCheck, unanswered } from './riskConditions';

const { BLUE, FAMILY, GRAY, GREEN, ORANGE, WHITE } = STYLES;

const styles = StyleSheet.create({
  row: { minHeight: 56 },
});

/** What an adult is asked before vaccines are suggested. */
const Vaccines = () => {
  const { member = '' } = useParams<'Vaccines'>();
  const { navigate } = useAppNavigation();
  const { t } = useText();
  const [listQuiz, setListQuiz] = useState(unanswered);
  const isAnswered = listQuiz.some(({ check }) => check);
  return (
    <QuestionGround
      title="vaccines.test"
      detail={[memberName(member || undefined), t('vaccines.chooseMoreOneChoice')].filter(Boolean).join('\n')}
      gap={12}
      footer={
        <Buttons.DefaultButton
          title="common.button.continue"
          disabled={!isAnswered}
          onPress={() => navigate(ROUTER_PATH.MYHEALTH_STACK.VACCINES.VACCINES_LIST, { listQuiz, member })}
        />
      }
    >
      <Typography.Heading title="vaccines.plsSelectDisease" />
      {listQuiz.map(({ id, title, disabled, check }) => (
        <Inputs.CheckBoxImg
          key={id}
          type="checkbox"
          isLeft
          title={title}
          value={check}
          disabled={disabled}
          onPress={() => setListQuiz(toggleCheck(listQuiz, id))}
          color={check ? BLUE.CERULEAN : undefined}
          fontFamily={check ? FAMILY.BOLD : undefined}
          borderColor={check ? GREEN.PERSIAN : GRAY.GAINSBORO_PASTEL}
          fillColor={WHITE.WHITE}
          tintColor={ORANGE.YELLOW}
          borderRadius={5}
          backgroundTab={check ? WHITE.ALICE_BLUE : undefined}
          customContainerStyle={styles.row}
        />
      ))}
    </QuestionGround>
  );
};

export default Vaccines;
