/** Entries that the device keeps encrypted, by service name. Every operation rejects when the store fails. */
export interface SecureStore {
  getItem(service: string): Promise<string | null>;
  setItem(service: string, value: string): Promise<void>;
  removeItem(service: string): Promise<void>;
}
