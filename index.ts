// First, so that the type face and the first pictures are on their way while the rest of the code loads.
import '@/app/firstLook';
import { registerRootComponent } from 'expo';
import { AppProvider } from '@/app/AppProvider';

registerRootComponent(AppProvider);
