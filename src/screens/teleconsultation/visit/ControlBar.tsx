import { ActivityIndicator, type ImageSourcePropType, StyleSheet, View } from 'react-native';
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

export interface Control {
  /** Red, and only then: nobody hears or sees the person. */
  isOff?: boolean;
  /** The meeting has not confirmed yet what the person has asked for. */
  isChanging?: boolean;
  onPress: () => void;
}

const Cell = ({ image, label, control }: { image: ImageSourcePropType; label: string; control?: Control }) => {
  const { t } = useText();
  const { isOff, isChanging, onPress } = control ?? {};
  return (
    <Press
      onPress={onPress}
      disabled={!onPress}
      aria-label={t(label)}
      aria-selected={isOff}
      aria-busy={isChanging}
      style={styles.cell}
    >
      {isChanging ? (
        <ActivityIndicator color={STYLES.WHITE.WHITE} />
      ) : (
        <Icons.QarIcon
          image={image}
          width={30}
          height={30}
          tintColor={isOff ? STYLES.RED.ORANGE : STYLES.WHITE.WHITE}
        />
      )}
    </Press>
  );
};

interface ControlBarProps {
  bottom: number;
  /** Absent while there is no meeting to control. */
  controls?: Record<'microphone' | 'camera' | 'switchCamera', Control>;
}

export const ControlBar = ({ bottom, controls }: ControlBarProps) => (
  <View style={[styles.bar, { bottom }]}>
    <Cell
      image={require('@/assets/images/icons/qarMicrophone.png')}
      label="app.control.muteMicrophone"
      control={controls?.microphone}
    />
    <Cell
      image={require('@/assets/images/icons/qarVideoIcon.png')}
      label="app.control.turnOffCamera"
      control={controls?.camera}
    />
    <Cell image={require('@/assets/images/icons/qarChat.png')} label="app.control.chat" />
    <Cell
      image={require('@/assets/images/icons/qarSwitchCamera.png')}
      label="app.control.switchCamera"
      control={controls?.switchCamera}
    />
  </View>
);
