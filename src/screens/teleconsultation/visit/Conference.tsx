import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { useReadOut } from '@/components/base/useReadOut';
import { Question } from '@/components/modals/Question';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Meeting, type MeetingCommands, type Sending } from '@/platform/meeting';
import { Page } from '@/screens/shared/Page';
import { Waiting } from '@/screens/shared/Waiting';
import { type Control, ControlBar } from './ControlBar';
import { begun, pressed, told } from './sending';
import { useConference } from './useConference';

const CONFIG = { hideConferenceTimer: true };

const SWITCHES = {
  'audioMute.enabled': true,
  'ios.screensharing.enabled': true,
  'fullscreen.enabled': false,
  'audioOnly.enabled': false,
  'android.screensharing.enabled': true,
  'pip.enabled': true,
  'pip-while-screen-sharing.enabled': true,
  'conference-timer.enabled': true,
  'close-captions.enabled': false,
  'toolbox.enabled': false,
};

const styles = StyleSheet.create({
  ground: { flex: 1 },
  meeting: { flex: 1 },
});

/** The call opens by itself, whatever the person is doing. */
const Preparing = () => {
  useReadOut('app.visit.preparing');
  return (
    <View>
      <Waiting />
      <Typography.Default title="app.visit.preparing" textAlign="center" color={STYLES.GRAY.DARK_SHADE} />
    </View>
  );
};

const useSending = (earlier: Sending, onSwitch: (part: Partial<Sending>) => void) => {
  const [parts, setParts] = useState({ isMuted: begun(earlier.isMuted), isCameraOff: begun(earlier.isCameraOff) });
  return {
    isMuted: parts.isMuted.wantsOff,
    isCameraOff: parts.isCameraOff.wantsOff,
    onSending: (part: keyof Sending, isOff?: boolean) =>
      setParts((before) => ({ ...before, [part]: told(before[part], isOff) })),
    controlOf: (part: keyof Sending): Control => ({
      ...parts[part],
      onPress: () => {
        const next = pressed(parts[part]);
        setParts((before) => ({ ...before, [part]: next }));
        onSwitch({ [part]: next.wantsOff });
      },
    }),
  };
};

/** The consultation itself. The doctor ends it. */
const Conference = () => {
  const { room, hasFailed, retry, onInterruption, displayName, leave, ...chosen } = useConference();
  const { bottom } = useSafeAreaInsets();
  const { controlOf, ...sending } = useSending(chosen.sending, chosen.onSwitch);
  const meeting = useRef<MeetingCommands>(null);
  const [isLeaving, setLeaving] = useState(false);

  const close = () => {
    meeting.current?.close();
    onInterruption(false);
  };

  return (
    <View style={styles.ground}>
      {/* A key that was hit by mistake must not hang up. */}
      <AndroidBackControl action={room ? () => setLeaving(true) : leave} />
      <Question
        isOpen={isLeaving && !!room}
        title="app.leaveCall"
        no="app.no"
        yes="app.yes"
        onNo={() => setLeaving(false)}
        onYes={leave}
      />
      {room ? (
        <Meeting
          key={`${room.orvo_uri}/${room.room_id}`}
          ref={meeting}
          serverAddress={room.orvo_uri}
          room={room.room_id}
          displayName={displayName}
          config={CONFIG}
          switches={SWITCHES}
          {...sending}
          onReadyToClose={close}
          onFailure={() => onInterruption(true)}
          style={styles.meeting}
        />
      ) : (
        <Page of={{ hasFailed, reload: retry }} instead={<Preparing />} />
      )}
      <ControlBar
        bottom={bottom + 16}
        controls={
          room
            ? {
                microphone: controlOf('isMuted'),
                camera: controlOf('isCameraOff'),
                switchCamera: { onPress: () => meeting.current?.switchCamera() },
              }
            : undefined
        }
      />
    </View>
  );
};

export default Conference;
