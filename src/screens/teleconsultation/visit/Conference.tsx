import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LeaveScreen } from '@/components/Header/BackArrow';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import { Meeting, type MeetingCommands } from '@/platform/meeting';
import { ControlBar } from './ControlBar';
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
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  meeting: { flex: 1 },
  waiting: { flex: 1, paddingHorizontal: 20 },
  middle: { flex: 1, justifyContent: 'center' },
});

/** The consultation itself. The doctor ends it. */
const Conference = () => {
  const { room, hasFailed, retry, onLost, displayName } = useConference();
  const { top, bottom } = useSafeAreaInsets();
  const [isMuted, setMuted] = useState(false);
  const [isCameraOff, setCameraOff] = useState(false);
  const meeting = useRef<MeetingCommands>(null);
  const { orvo_uri: server, room_id: name } = room ?? {};

  return (
    <View style={styles.ground}>
      {server && name ? (
        <Meeting
          key={`${server}/${name}`}
          ref={meeting}
          serverAddress={server}
          room={name}
          displayName={displayName}
          config={CONFIG}
          switches={SWITCHES}
          isMuted={isMuted}
          isCameraOff={isCameraOff}
          onReadyToClose={() => meeting.current?.close()}
          onFailure={onLost}
          style={styles.meeting}
        />
      ) : (
        <View style={[styles.waiting, { paddingTop: top + 8 }]}>
          <LeaveScreen width={15} height={15} reach={20} />
          <View style={styles.middle}>
            {hasFailed ? (
              <LoadFailed onRetry={retry} />
            ) : (
              <ActivityIndicator size="large" color={STYLES.BLUE.CERULEAN} />
            )}
          </View>
        </View>
      )}
      <ControlBar
        bottom={bottom + 16}
        isMuted={isMuted}
        isCameraOff={isCameraOff}
        controls={
          server && name
            ? {
                mute: () => setMuted(!isMuted),
                hide: () => setCameraOff(!isCameraOff),
                switchCamera: () => meeting.current?.switchCamera(),
              }
            : undefined
        }
      />
    </View>
  );
};

export default Conference;
