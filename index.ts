// First, so that the type face is on its way while the rest of the code loads.
import '@/app/fonts';
import { registerRootComponent } from 'expo';
import { AppProvider } from '@/app/AppProvider';

registerRootComponent(AppProvider);
