import { Platform } from 'react-native';

/** A browser cuts a placeholder off above and below its letters, where Thai has vowels and tone marks. */
if (Platform.OS === 'web' && typeof document !== 'undefined') {
  const sheet = document.createElement('style');
  sheet.textContent = 'input::placeholder { overflow: visible; }';
  document.head.append(sheet);
}
