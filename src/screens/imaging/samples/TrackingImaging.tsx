import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Back, Line, Sample } from './parts';

const styles = StyleSheet.create({
  status: { minHeight: 20, padding: 8, borderWidth: 1, borderColor: STYLES.GRAY.GAINSBORO_PASTEL },
});

const TrackingImaging = () => (
  <Sample>
    <Line>TrackingImaging</Line>
    <Back />
    <View style={styles.status}>
      <Line>ทางโรงพยาบาลได้รับคำขอของคุณแล้ว</Line>
      <Line>12 พ.ค. 2565 17:08</Line>
    </View>
  </Sample>
);

export default TrackingImaging;
