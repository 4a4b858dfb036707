/** In a browser gestures need no root, and the first screen need not wait for their library. */
export { View as GestureRoot } from 'react-native';
