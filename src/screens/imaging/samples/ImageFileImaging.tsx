import { StyleSheet, View } from 'react-native';
import { STYLES } from '@/constants/styles';
import { Back, Line, Sample } from './parts';

const styles = StyleSheet.create({
  frame: {
    height: STYLES.DIMENSIONS_HEIGHT * 0.2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: STYLES.GRAY.GAINSBORO_PASTEL,
  },
});

const ImageFileImaging = () => (
  <Sample>
    <Back />
    <Line>ImageFileImaging</Line>
    <View style={styles.frame}>
      <Line>รูปภาพ X - Ray</Line>
    </View>
  </Sample>
);

export default ImageFileImaging;
