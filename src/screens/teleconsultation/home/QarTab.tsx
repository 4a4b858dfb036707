import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppNavigation } from '@/utils/navigation';

export const BAR_HEIGHT = 84;
const BUTTON = 70;
const RISE = 26;
const { FAMILY, GRAY, QAR, SIZE, WHITE } = STYLES;

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'flex-end',
    backgroundColor: WHITE.WHITE,
    boxShadow: '0px -2px 8px 0px rgba(0, 0, 0, 0.12)',
  },
  column: { flex: 1, height: BAR_HEIGHT, alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 10, gap: 4 },
  back: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  /** The button rises above the bar. */
  consult: { height: BAR_HEIGHT + RISE, marginTop: -RISE },
  button: {
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    borderWidth: 4,
    borderColor: WHITE.WHITE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: QAR.STEELBLUE,
  },
  sign: { width: 38, height: 38 },
  bell: { width: 30, height: 30 },
});

const Label = ({ title }: { title: string }) => (
  <Typography.Default title={title} fontFamily={FAMILY.MEDIUM} size={SIZE.S16} color={GRAY.DARK_SHADE} />
);

interface QarTabProps {
  /** Opens (true) or closes the choice of ways to a doctor. */
  sendHandlePress: (isOpen: boolean) => void;
  /** That choice is open. */
  visible: boolean;
}

/** The bar of the teleconsultation home. */
export const QarTab = ({ sendHandlePress, visible }: QarTabProps) => {
  const { goBack: leave } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <Press onPress={leave} style={styles.column} testID="back">
        <Icons.Vitaro width={80} height={32} />
        <View style={styles.back}>
          <Icons.Arrow width={10} height={10} />
          <Label title="กลับสู่หน้าหลัก" />
        </View>
      </Press>
      <Press onPress={() => sendHandlePress(!visible)} aria-expanded={visible} style={[styles.column, styles.consult]}>
        <View style={styles.button}>
          <Image
            source={
              visible
                ? require('@/assets/images/icons/qarWhiteCross.png')
                : require('@/assets/images/icons/qarVideoIcon.png')
            }
            style={styles.sign}
          />
        </View>
        <Label title="ปรึกษาแพทย์" />
      </Press>
      {/* The service has no messages of its own yet. */}
      <View style={styles.column}>
        <Image source={require('@/assets/images/icons/qarBell.png')} style={styles.bell} />
        <Label title="แจ้งเตือน" />
      </View>
    </View>
  );
};
