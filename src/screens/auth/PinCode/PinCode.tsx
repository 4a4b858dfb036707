import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { PinStep } from '@/screens/shared/pin/PinStep';
import { PinSaved } from './PinSaved';
import { usePinCode } from './usePinCode';

const PinCode = () => {
  const screen = usePinCode();
  if (screen.isSaved) return <PinSaved />;
  return (
    <>
      <AndroidBackControl exit />
      {screen.isReady && (
        <PinStep
          pad={screen.pad}
          title={screen.title}
          keys={screen.keys}
          biometricsIcon={screen.biometricsIcon}
          onBiometrics={screen.askSensor}
          onBack={screen.back}
          onForget={screen.canForget ? screen.forget : undefined}
        />
      )}
    </>
  );
};

export default PinCode;
