import { Image } from 'expo-image';
import { View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { closeModalComingSoon, modalComingSoon } from '@/store/modal';
import { BottomSheet } from './BottomSheet';
import { useFlagSheet } from './useFlagSheet';

const PICTURE = { width: STYLES.DIMENSIONS_WIDTH * 0.4, height: STYLES.DIMENSIONS_WIDTH * 0.4 };

export const ComingSoon = () => {
  const { sheetRef, onChange } = useFlagSheet(modalComingSoon, closeModalComingSoon);
  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['100%']} onChange={onChange}>
      <View style={{ height: STYLES.DIMENSIONS_HEIGHT * 0.8, justifyContent: 'center' }}>
        <Image source={require('@/assets/images/mock/comingSoon.png')} contentFit="contain" style={PICTURE} />
      </View>
    </BottomSheet>
  );
};
