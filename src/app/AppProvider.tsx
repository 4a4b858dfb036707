import { useEffect, useState } from 'react';
import { appConfig, environmentOf, sandbox } from '@/constants/environment';
import { device } from '@/platform/device';
import { fontsReady } from '@/utils/firstLook';
import { settings } from '@/utils/settings';
import addresses from '@/constants/addresses.json';
import { PhonesOnly } from './PhonesOnly';
import { Routers } from './Routers';

const copySettings = (): void => {
  const id = device.applicationId();
  console.warn('Initializing App Configurations for Bundle ID:', id);
  Object.assign(settings, environmentOf(id), { picture_hosts: addresses.pictures });
  if (id in appConfig) console.warn('App Config Loaded:', settings.api_url);
};

export const AppProvider = () => {
  // Once, and before anything below is made, which reads them.
  useState(copySettings);
  // Once the first screen stands.
  useEffect(() => void fontsReady(), []);

  return device.platform === 'web' && !sandbox() ? <PhonesOnly /> : <Routers />;
};
