import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Intro, ResultScreen } from '@/screens/shared/forms';
import { PinStep } from '@/screens/shared/pin/PinStep';
import { useChangePinCode } from './useChangePinCode';

const TITLES = { 1: 'common.pin.oldPin', 2: 'common.pin.newPin', 3: 'common.pin.newPinAgain' };

/** Replaces the PIN that unlocks the app. */
const ChangePinCode = () => {
  const { pad, stage, isChanged, goBack, forget } = useChangePinCode();
  return (
    <>
      <AndroidBackControl action={goBack} />
      {isChanged ? (
        <ResultScreen footer={<Buttons.DefaultButton title="common.button.confirm" onPress={goBack} />}>
          <Intro Icon={Icons.Success} size={1 / 3} title="login.titleSuccess" subtitle="login.subtitleSuccess" />
        </ResultScreen>
      ) : (
        <PinStep pad={pad} title={TITLES[stage]} onBack={goBack} onForget={stage === 1 ? forget : undefined} />
      )}
    </>
  );
};

export default ChangePinCode;
