import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useLoadingModal } from '@/hooks/useLoadingModal';
import type { RootState } from '@/store/types';
import { getUserHasPin } from '@/store/userPersist';
import { dialPadWith } from './dialPad';
import { biometricOperations, type BiometricOptions, type BiometricSignature } from './operations';

/** Lets the screen come to rest before the system lays its prompt over it. */
const PROMPT_DELAY_MS = 200;

const ICONS: Record<string, { Icon: typeof Icons.FaceId; share: number }> = {
  FaceID: { Icon: Icons.FaceId, share: 0.13 },
  TouchID: { Icon: Icons.Finger, share: 0.19 },
  Biometrics: { Icon: Icons.Finger, share: 0.19 },
};

/** Everything that a screen does with the biometric sensor. The operations keep their identity. */
export const useBiometrics = (
  onSuccess?: (result: BiometricSignature) => void,
  onError?: (error: { message?: string }) => void,
  options: BiometricOptions = {},
) => {
  const store = useStore<RootState>();
  const [sensor, setSensor] = useState({
    biometryType: undefined as string | undefined,
    isSensorAvailable: false,
    dialPad: dialPadWith(),
  });

  const latest = useRef({ onSuccess, onError, options });
  useEffect(() => {
    latest.current = { onSuccess, onError, options };
  });

  const openLoading = useLoadingModal();
  const lift = useRef<() => void>(undefined);
  const setLoading = useCallback(
    (loading: boolean) => {
      lift.current?.();
      lift.current = loading ? openLoading() : undefined;
    },
    [openLoading],
  );
  const prompt = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(prompt.current), []);

  const operations = useMemo(() => {
    // They read the ref when they run, never while the screen draws.
    // eslint-disable-next-line react-hooks/refs
    const made = biometricOperations({
      options: () => latest.current.options,
      hasPin: () => getUserHasPin(store.getState()) === 'true',
      setLoading,
      showSensor: ({ available, biometryType }, onDialPad) =>
        setSensor({
          biometryType,
          isSensorAvailable: available,
          dialPad: dialPadWith(onDialPad ? biometryType : undefined),
        }),
      succeed: (result) => latest.current.onSuccess?.(result),
      fail: (error) => latest.current.onError?.(error as { message?: string }),
    });
    const startBiometrics = async ({ isFocused }: { isFocused: boolean }): Promise<void> => {
      if (!isFocused) return;
      const { available, biometryType, keysExist } = await made.checkAvailableBiometrics();
      if (!available || !biometryType || !keysExist) return;
      clearTimeout(prompt.current);
      prompt.current = setTimeout(() => made.authenticateBiometrics({ biometryType }), PROMPT_DELAY_MS);
    };
    return { ...made, startBiometrics };
  }, [store, setLoading]);

  const renderBiometricsIcon = () => {
    const { biometryType = '' } = sensor;
    const known = ICONS[biometryType];
    if (!known) return <Typography.Default title={biometryType} />;
    const size = STYLES.DIMENSIONS_WIDTH * known.share;
    return <known.Icon width={size} height={size} />;
  };

  return { ...sensor, ...operations, renderBiometricsIcon };
};
