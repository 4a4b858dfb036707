import { createKeychainStorage, ENTRY, tokenCopies } from './createKeychainStorage';

const storage = createKeychainStorage();

const read = async (entry: string, complaint: string): Promise<string | null> => {
  const copy = tokenCopies.get(entry);
  if (copy) return copy;
  try {
    const stored = await storage.getItem(entry);
    if (!stored) return null;
    tokenCopies.set(entry, stored);
    return stored;
  } catch (failure) {
    console.warn(complaint, failure);
    return null;
  }
};

const write = async (entry: string, token: string): Promise<void> => {
  await storage.setItem(entry, token);
  tokenCopies.set(entry, token);
};

const writeOrComplain = async (entry: string, token: string): Promise<void> => {
  try {
    await write(entry, token);
  } catch (failure) {
    console.warn('Failed to store token:', failure);
  }
};

/** The tokens of the central sign-in service and of the teleconsultation platform. */
export const tokens = {
  getQARToken: () => read(ENTRY.SIGN_IN, 'Token no found'),
  setQARToken: (token: string) => writeOrComplain(ENTRY.SIGN_IN, token),
  getRefreshToken: () => read(ENTRY.SIGN_IN_REFRESH, 'Refresh Token no found'),
  /** Rejects when the store fails: without its refresh token a new session could not go on. */
  setRefreshToken: (token: string) => write(ENTRY.SIGN_IN_REFRESH, token),
  getQAR_Ombrix_Token: () => read(ENTRY.TELECONSULTATION, 'Token no found'),
  setQAR_Ombrix_Token: (token: string) => writeOrComplain(ENTRY.TELECONSULTATION, token),
};
