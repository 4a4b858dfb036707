import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MeetingCommands {
  /** Between the front and the back camera. */
  switchCamera: () => void;
  close: () => void;
}

/** What the meeting gets of the person. */
export interface Sending {
  isMuted: boolean;
  isCameraOff: boolean;
}

/** The meeting takes its settings when it is first shown, and the person leaves it when it goes. */
export interface MeetingProps extends Sending {
  ref?: Ref<MeetingCommands>;
  serverAddress: string;
  room: string;
  displayName: string;
  config: Record<string, boolean>;
  switches: Record<string, boolean>;
  /**
   * The page says whether the microphone or the camera is off: until then, a wish is only a wish. Called without a
   * state when a page has loaded that has said nothing yet.
   */
  onSending: (part: keyof Sending, isOff?: boolean) => void;
  onReadyToClose: () => void;
  /** The meeting server did not answer. Browsers don't tell. */
  onFailure: () => void;
  style?: StyleProp<ViewStyle>;
}
