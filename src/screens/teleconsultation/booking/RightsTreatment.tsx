/*
 * Offers five ways of paying as one step of the booking and then opens QarSelectDoctorClinic. The
 * cards come from a fixed list, so there is nothing to load or to retry. They share one handler,
 * which writes to the call steps in the store before it navigates.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { StepScreen } from '@/screens/shared/StepScreen';
import { useAppDispatch, useAppSelector } from '@/store';
import { callingState, setCallingStep } from '@/store/callSteps';
import { useAppNavigation } from '@/utils/navigation';

const { FAMILY, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 100,
    paddingVertical: 10,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: GRAY.GAINSBORO_PASTEL,
    borderRadius: 10,
    backgroundColor: '#F9FAFA',
  },
  icon: { flex: 1, alignItems: 'center' },
  texts: { flex: 3 },
});

interface Right {
  title: string;
  /**
   * Absent or empty, it leaves its line out. The list tests it with a double negation because
   * React Native cannot render a bare string, not even an empty one, straight inside a View.
   */
  detail?: string;
  image: ImageSourcePropType;
}

/**
 * The title is also the React key of its card, so no two entries may have the same one. The paths
 * are written out in each require because the bundler resolves them at build time and cannot
 * follow a path put together from variables.
 */
const RIGHTS: Right[] = [
  { title: 'ชำระเงินด้วยตนเอง', image: require('@/assets/images/icons/qarRightWalletIcon.png') },
  {
    title: 'บริษัทคู่สัญญา',
    detail: 'บริษัทตัวอย่าง...',
    image: require('@/assets/images/icons/qarRightPreserveIcon.png'),
  },
  {
    title: 'ประกันสังคม',
    detail: 'โรงพยาบาลตัวอย่าง',
    image: require('@/assets/images/icons/qarSsoIcon.png'),
  },
  { title: 'ประกันสุขภาพ', image: require('@/assets/images/icons/qarShieldIcon.png') },
  { title: 'ประกันสุขภาพร่วมกับประกันสังคม', image: require('@/assets/images/icons/qarShieldSso.png') },
];

/** Who pays. */
const RightsTreatment = () => {
  const dispatch = useAppDispatch();
  // The steps recorded so far, among them the hospital. choose spreads them into the new value, so
  // that what was picked earlier stays in it.
  const callSteps = useAppSelector(callingState);
  const { navigate } = useAppNavigation();
  const choose = () => {
    // Nothing reads the right yet: whichever is pressed, the booking counts as self-paid.
    dispatch(setCallingStep({ ...callSteps, treatmentType: 'SELF_PAY' }));
    navigate('QarSelectDoctorClinic');
  };
  return (
    <StepScreen title="เลือกสิทธิ์การรักษา">
      {RIGHTS.map(({ title, detail, image }) => (
        <Press key={title} onPress={choose} style={styles.card}>
          <View style={styles.icon}>
            <Icons.QarIcon image={image} width={50} height={50} />
          </View>
          <View style={styles.texts}>
            <Typography.Default title="สิทธิ์: " size={SIZE.S19} color={GRAY.DARK_SHADE} />
            <Typography.Default title={title} size={SIZE.S24} fontFamily={FAMILY.MEDIUM} color={GRAY.DARK_SHADE} />
            {!!detail && <Typography.Default title={detail} size={SIZE.S19} color={GRAY.DARK_SHADE} />}
          </View>
        </Press>
      ))}
    </StepScreen>
  );
};

export default RightsTreatment;
