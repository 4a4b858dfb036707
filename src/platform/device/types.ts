export interface DeviceInfo {
  platform: 'android' | 'ios' | 'web';
  /** The id under which this build is installed; it tells the build variant. */
  applicationId(): string;
  appVersion(): string;
  /** Null when the device tells none. */
  uniqueId(): Promise<string | null>;
}
