import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { ImageBackground } from '@/components/base/ImageBackground';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';
import { Intro } from '@/screens/shared/forms';
import { ModalDeleteAllDevices } from './ModalDeleteAllDevices';
import { usePathToMain } from './usePathToMain';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE, paddingHorizontal: 24 },
  middle: { flex: 1, justifyContent: 'center' },
});

/** Tells that the new PIN counts, and leads into the app. */
export const PinSaved = () => {
  const { bottom } = useSafeAreaInsets();
  const { handlePathToMain, openMain } = usePathToMain();
  return (
    <ImageBackground
      source={require('@/assets/images/mock/BgLineShadow.png')}
      resizeMode="stretch"
      style={[styles.ground, { paddingBottom: Math.max(bottom, 24) }]}
    >
      <AndroidBackControl exit />
      <View style={styles.middle}>
        <Intro Icon={Icons.Success} size={1 / 3} title="login.titleSuccess" subtitle="login.subtitleSuccess" />
      </View>
      <Buttons.DefaultButton title="common.button.confirm" width="100%" onPress={handlePathToMain} />
      <ModalDeleteAllDevices onDone={openMain} />
    </ImageBackground>
  );
};
