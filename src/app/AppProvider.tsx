import { useEffect } from 'react';
import { environmentOf } from '@/constants/environment';
import { device } from '@/platform/device';
import { settings } from '@/utils/settings';
import addresses from '@/constants/addresses.json';
import { Routers } from './Routers';

export const AppProvider = () => {
  useEffect(() => {
    Object.assign(settings, environmentOf(device.applicationId()), { picture_hosts: addresses.pictures });
  }, []);

  return <Routers />;
};
