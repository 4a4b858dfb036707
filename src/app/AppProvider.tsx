import { useEffect } from 'react';
import { appConfig, environmentOf, sandbox } from '@/constants/environment';
import { device } from '@/platform/device';
import { settings } from '@/utils/settings';
import addresses from '@/constants/addresses.json';
import { PhonesOnly } from './PhonesOnly';
import { Routers } from './Routers';

export const AppProvider = () => {
  useEffect(() => {
    const id = device.applicationId();
    console.warn('Initializing App Configurations for Bundle ID:', id);
    Object.assign(settings, environmentOf(id), { picture_hosts: addresses.pictures });
    if (id in appConfig) console.warn('App Config Loaded:', settings.api_url);
  }, []);

  return device.platform === 'web' && !sandbox() ? <PhonesOnly /> : <Routers />;
};
