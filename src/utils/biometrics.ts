/* Stands in until the real one lands. */
export const useBiometrics = () => ({
  deleteBiometricsKeys: async (): Promise<unknown> => ({ success: true }),
  checkAvailableBiometrics: async () => ({ keysExist: true as boolean }),
  createBiometricKeyPair: async () => undefined,
});
