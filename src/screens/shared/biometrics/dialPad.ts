const BIOMETRIC_KEY = 9;

/** The keys of the PIN pad, three to a row. The one to the left of the zero is empty or stands for the sensor. */
export const dialPadWith = (biometryType = ''): string[] =>
  ['1', '2', '3', '4', '5', '6', '7', '8', '9', '', '0', 'del'].map((key, at) =>
    at === BIOMETRIC_KEY ? biometryType : key,
  );
