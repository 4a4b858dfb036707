import { useEffect } from 'react';
import { device } from '@/platform/device';
import { settings } from '@/utils/settings';
import { environmentOf } from './environment';
import { Routers } from './Routers';

export const AppProvider = () => {
  useEffect(() => {
    Object.assign(settings, environmentOf(device.applicationId()));
  }, []);

  return <Routers />;
};
