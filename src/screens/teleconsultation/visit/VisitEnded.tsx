import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { useAppNavigation } from '@/utils/navigation';

/** The clinic has finished the visit, perhaps while the phone slept. */
const VisitEnded = () => {
  const { goBack } = useAppNavigation();
  return (
    <ResultScreen footer={<Buttons.DefaultButton title="common.button.close" width="100%" onPress={goBack} />}>
      <Intro Icon={Icons.Success} size={0.4} title="app.visit.ended" subtitle="app.visit.askAgain" />
    </ResultScreen>
  );
};

export default VisitEnded;
