// First: nothing is drawn before what the phone has stored is back.
import '@/store';
import { registerRootComponent } from 'expo';
import { AppProvider } from '@/app/AppProvider';
import { handleDisplayNotification } from '@/hooks/displayNotification';
import { push } from '@/platform/push';

// A message wakes the closed app without a screen: nothing that a screen loads is there to take it.
push.setBackgroundHandler(handleDisplayNotification);
registerRootComponent(AppProvider);
