import { useEffect } from 'react';
import { device } from '@/platform/device';
import { settings } from '@/utils/settings';
import addresses from './addresses.json';
import { environmentOf } from './environment';
import { Routers } from './Routers';

export const AppProvider = () => {
  useEffect(() => {
    Object.assign(settings, environmentOf(device.applicationId()), { picture_hosts: addresses.pictures });
  }, []);

  return <Routers />;
};
