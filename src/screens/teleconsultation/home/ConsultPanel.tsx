import { type ImageSourcePropType, Image, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { EDGE, STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppNavigation } from '@/utils/navigation';
import { BAR_HEIGHT } from './QarTab';

const MOVES_FOR_MS = 300;
const { FAMILY, GRAY, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, backgroundColor: '#000000CC' },
  cover: { flex: 1 },
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 16,
    padding: EDGE,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: WHITE.WHITE,
  },
  tile: {
    flex: 1,
    alignItems: 'center',
    gap: 12,
    borderRadius: 16,
    padding: 16,
    backgroundColor: WHITE.WHITE,
    ...STYLES.SHADOW_ICON,
  },
  picture: { width: 80, height: 80 },
});

const WAYS: { title: string; picture: ImageSourcePropType }[] = [
  { title: 'ปรึกษาแพทยได้ทันที', picture: require('@/assets/images/icons/qarCallDoctorIcon.png') },
  { title: 'ต้องการเลือกหมอด้วยตนเอง', picture: require('@/assets/images/icons/qarSelfSelect.png') },
];

/** The ways to a doctor. Both begin with the choice of a hospital. */
export const ConsultPanel = ({ close }: { close: () => void }) => {
  const { navigate } = useAppNavigation();
  const { t } = useText();
  const { bottom } = useSafeAreaInsets();
  const open = () => {
    navigate('QarChooseMyHospital');
    close();
  };
  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.View
        entering={FadeIn.duration(MOVES_FOR_MS)}
        exiting={FadeOut.duration(MOVES_FOR_MS)}
        style={styles.shade}
      >
        <Press onPress={close} dim={1} aria-label={t('common.button.close')} style={styles.cover} />
      </Animated.View>
      <Animated.View
        entering={SlideInDown.duration(MOVES_FOR_MS)}
        exiting={SlideOutDown.duration(MOVES_FOR_MS)}
        style={[styles.panel, { paddingBottom: BAR_HEIGHT + bottom + 52 }]}
      >
        {WAYS.map(({ title, picture }) => (
          <Press key={title} onPress={open} style={styles.tile}>
            <Image source={picture} style={styles.picture} />
            <Typography.Default
              title={title}
              size={SIZE.S20}
              fontFamily={FAMILY.MEDIUM}
              color={GRAY.DARK_SHADE}
              textAlign="center"
            />
          </Press>
        ))}
      </Animated.View>
    </View>
  );
};
