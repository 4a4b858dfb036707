import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface MeetingCommands {
  /** Between the front and the back camera. */
  switchCamera: () => void;
  close: () => void;
}

/** The meeting takes its settings when it is first shown, and the person leaves it when it goes. */
export interface MeetingProps {
  ref?: Ref<MeetingCommands>;
  serverAddress: string;
  room: string;
  displayName: string;
  config: Record<string, boolean>;
  switches: Record<string, boolean>;
  isMuted: boolean;
  isCameraOff: boolean;
  onReadyToClose: () => void;
  /** The meeting server did not answer. Browsers don't tell. */
  onFailure: () => void;
  style?: StyleProp<ViewStyle>;
}
