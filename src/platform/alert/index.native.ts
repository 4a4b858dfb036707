import { Alert } from 'react-native';
import type { SystemAlert } from './types';

export type { AlertButton, SystemAlert } from './types';

export const { showAlert }: SystemAlert = {
  showAlert: (title, message, buttons, onDismiss) =>
    Alert.alert(title, message, buttons, { cancelable: !!onDismiss, onDismiss }),
};
