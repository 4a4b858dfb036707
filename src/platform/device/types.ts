export interface DeviceInfo {
  platform: 'android' | 'ios' | 'web';
  /** The id under which this build is installed; it tells the build variant. */
  applicationId(): string;
  appVersion(): string;
  /** Tells two builds of one version apart. */
  buildNumber(): string;
  /** By which name requests say that they come from the app. A browser insists on its own. */
  requestHeaders: Record<string, string>;
  /** Null when the device tells none. */
  uniqueId(): Promise<string | null>;
}
