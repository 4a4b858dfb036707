export type Permission = 'camera' | 'microphone' | 'notifications';
export type PermissionAnswer = 'granted' | 'denied' | 'unavailable';

export interface Permissions {
  /** Looks without asking. What the person has not decided yet counts as denied. */
  check(permission: Permission): Promise<PermissionAnswer>;
  /** Asks the person, unless he or she has decided for good. */
  request(permission: Permission): Promise<PermissionAnswer>;
  /** Asks for camera and microphone: Android in one go, others for one after the other. True when both may be used. */
  requestRecording(): Promise<boolean>;
}
