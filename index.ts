// First, so that the type face is on its way while the rest of the code loads.
import '@/app/firstLook';
import { registerRootComponent } from 'expo';
import { AppProvider } from '@/app/AppProvider';
import { handleDisplayNotification } from '@/hooks/displayNotification';
import { push } from '@/platform/push';

// A message wakes the closed app without a screen: nothing that a screen loads is there to take it.
push.setBackgroundHandler(handleDisplayNotification);
registerRootComponent(AppProvider);
