import { PinStep } from './PinStep';
import { usePinCodeHealth } from './usePinCodeHealth';

/** Stands before the health records until the owner of the account has shown that it is he or she. */
const PinCodeHealth = () => {
  const gate = usePinCodeHealth();
  return (
    <PinStep
      pad={gate.pad}
      title="login.enterPin"
      keys={gate.keys}
      biometricsIcon={gate.biometricsIcon}
      onBiometrics={gate.askSensor}
      onBack={gate.leave}
      onForget={gate.forget}
    />
  );
};

export default PinCodeHealth;
