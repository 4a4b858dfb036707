import { PinStep } from './PinStep';
import { usePinCodeHealth } from './usePinCodeHealth';

/** Stands before the health records until the owner of the account has shown that it is he or she. */
const PinCodeHealth = () => {
  const { proof, leave, forget } = usePinCodeHealth();
  return <PinStep {...proof} title="login.enterPin" onBack={leave} onForget={forget} />;
};

export default PinCodeHealth;
