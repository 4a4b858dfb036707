import { Platform } from 'react-native';

/** A browser cuts a placeholder off above and below its letters, where Thai has vowels and tone marks. */
if (Platform.OS === 'web' && typeof document !== 'undefined') {
  const sheet = document.createElement('style');
  sheet.textContent = 'input::placeholder { overflow: visible; } input:placeholder-shown { text-overflow: ellipsis; }';
  document.head.append(sheet);
}
