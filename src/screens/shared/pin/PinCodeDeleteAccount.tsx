import { PinStep } from './PinStep';
import { usePinCodeDeleteAccount } from './usePinCodeDeleteAccount';

const TITLES = { 1: 'login.plsEnterPinDel', 2: 'login.plsConfirmEnterPinDel' };

/** Asks for the PIN twice before an account is deleted. */
const PinCodeDeleteAccount = () => {
  const { pad, stage, goBack, forget } = usePinCodeDeleteAccount();
  return <PinStep pad={pad} title={TITLES[stage]} onBack={goBack} onForget={forget} />;
};

export default PinCodeDeleteAccount;
