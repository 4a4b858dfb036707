import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppNavigation } from '@/utils/navigation';

const styles = StyleSheet.create({
  ground: { flex: 1, justifyContent: 'center', padding: 24, gap: 16, backgroundColor: STYLES.WHITE.WHITE },
});

/** Keeps the place of a page that is still to come. */
const MedicalCertificate = () => {
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.ground}>
      <Typography.Default title="MedicalCertificate" size={STYLES.SIZE.S25} textAlign="center" />
      <Buttons.OutlineButton title="back" onPress={goBack} />
    </View>
  );
};

export default MedicalCertificate;
