import { useEffect, useState } from 'react';
import { useRequest } from '@/hooks/useRequest';
import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { useBiometrics } from '@/screens/shared/biometrics';
import { usePinFirst } from '@/screens/shared/pin/usePinFirst';
import { useAppDispatch, useAppSelector } from '@/store';
import { changeProfile } from '@/store/loaders/changeProfile';
import { getUserMe } from '@/store/loaders/getUserMe';
import { userState } from '@/store/user';
import { settings } from '@/utils/settings';

const isBiometricOn = () => settings.has_bio_verified === true;

export const useAccountSetting = () => {
  const dispatch = useAppDispatch();
  const request = useRequest();
  const askFirst = usePinFirst();
  const { profile } = useAppSelector(userState).user;
  const [isBiometric, setBiometric] = useState(isBiometricOn);
  const [uuid, setUuid] = useState('');

  const { checkAvailableBiometrics, createBiometricKeyPair, deleteBiometricsKeys } = useBiometrics(() => {
    setBiometric(true);
    // The sensor works already. The flag only has the next sign-in ask again where the key is missing.
    void dispatch(changeProfile({ is_setting_biometric: true }));
  });

  useEffect(() => {
    void request(
      async () => {
        const reply = await dispatch(getUserMe());
        await checkAvailableBiometrics();
        setBiometric(isBiometricOn());
        setUuid((await storage.getItem('user_uuid')) ?? '');
        return reply;
      },
      // What is known of the person already stands on the screen.
      { silent: true },
    );
  }, [request, dispatch, checkAvailableBiometrics]);

  const toggleNotification = (is_push_notification_enabled: boolean) =>
    void request(() => dispatch(changeProfile({ is_push_notification_enabled })));

  const turnBiometricOff = async () => {
    await request(async () => {
      // The flag first: were it to stay, the next sign-in would ask for the sensor again.
      const reply = await dispatch(changeProfile({ is_setting_biometric: false }));
      if (!reply.success) return reply;
      await deleteBiometricsKeys();
      return { success: !isBiometricOn() };
    });
    setBiometric(isBiometricOn());
  };

  const turnBiometricOn = async () => {
    const reply = await request(async () => {
      const { available, biometryType } = await checkAvailableBiometrics({ checkPermission: true });
      return { success: true, isUsable: !!available && !!biometryType };
    });
    if (!reply || !('isUsable' in reply)) return;
    if (reply.isUsable) void createBiometricKeyPair(askFirst);
    else showAlert('Alert', 'Biometrics is not support this device.');
  };

  return {
    isNotified: profile?.is_push_notification_enabled === true,
    toggleNotification,
    isBiometric,
    toggleBiometric: (isOn: boolean) => void (isOn ? turnBiometricOn() : turnBiometricOff()),
    uuid: settings.env === 'dev' ? uuid : '',
  };
};
