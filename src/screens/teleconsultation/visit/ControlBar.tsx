import type { ImageSourcePropType } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 16,
    right: 16,
    flexDirection: 'row',
    borderRadius: 20,
    backgroundColor: '#3c3c3c56',
  },
  cell: { flex: 1, height: 68, alignItems: 'center', justifyContent: 'center' },
});

interface CellProps {
  image: ImageSourcePropType;
  label: string;
  isOff?: boolean;
  onPress?: () => void;
}

const Cell = ({ image, label, isOff, onPress }: CellProps) => {
  const { t } = useText();
  return (
    <Press onPress={onPress} disabled={!onPress} aria-label={t(label)} aria-pressed={isOff} style={styles.cell}>
      <Icons.QarIcon image={image} width={30} height={30} tintColor={isOff ? STYLES.RED.ORANGE : STYLES.WHITE.WHITE} />
    </Press>
  );
};

interface ControlBarProps {
  bottom: number;
  isMuted: boolean;
  isCameraOff: boolean;
  /** Absent while there is no meeting to control. */
  controls?: { mute: () => void; hide: () => void; switchCamera: () => void };
}

export const ControlBar = ({ bottom, isMuted, isCameraOff, controls }: ControlBarProps) => (
  <View style={[styles.bar, { bottom }]}>
    <Cell
      image={require('@/assets/images/icons/qarMicrophone.png')}
      label="app.control.muteMicrophone"
      isOff={isMuted}
      onPress={controls?.mute}
    />
    <Cell
      image={require('@/assets/images/icons/qarVideoIcon.png')}
      label="app.control.turnOffCamera"
      isOff={isCameraOff}
      onPress={controls?.hide}
    />
    <Cell image={require('@/assets/images/icons/qarChat.png')} label="app.control.chat" />
    <Cell
      image={require('@/assets/images/icons/qarSwitchCamera.png')}
      label="app.control.switchCamera"
      onPress={controls?.switchCamera}
    />
  </View>
);
