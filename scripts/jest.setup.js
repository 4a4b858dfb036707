/* Stand-ins for what only a phone has. */
jest.mock('@react-native-async-storage/async-storage', () => {
  const entries = new Map();
  return {
    __esModule: true,
    default: {
      getItem: async (key) => entries.get(key) ?? null,
      setItem: async (key, value) => void entries.set(key, value),
      removeItem: async (key) => void entries.delete(key),
      clear: async () => entries.clear(),
    },
  };
});

jest.mock('expo-secure-store', () => {
  const entries = new Map();
  const at = (key, options) => `${options?.keychainService}/${key}`;
  return {
    getItemAsync: async (key, options) => entries.get(at(key, options)) ?? null,
    setItemAsync: async (key, value, options) => void entries.set(at(key, options), value),
    deleteItemAsync: async (key, options) => void entries.delete(at(key, options)),
  };
});

/* A build without the project's service files behaves like this. */
const mockAbsent = () => {
  throw new Error('no service files');
};
jest.mock('@react-native-firebase/messaging', () => ({
  AuthorizationStatus: { AUTHORIZED: 1, PROVISIONAL: 2 },
  getMessaging: mockAbsent,
  setBackgroundMessageHandler: mockAbsent,
}));
jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: mockAbsent }));
jest.mock('@react-native-firebase/crashlytics', () => ({ getCrashlytics: mockAbsent }));
jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  isSensorAvailable: async () => ({ available: false }),
  getKeyAttributes: async () => ({ exists: false }),
}));

/* Tests read a text as a person does, without the marks that keep a name on one line. */
jest.mock('@/components/Typography/wholeWords', () => ({ wholeWords: (text) => text }));
