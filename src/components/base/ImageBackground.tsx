import { ImageBackground as NativeBackground, type ImageBackgroundProps, StyleSheet } from 'react-native';
import { atOnce } from './atOnce';

const styles = StyleSheet.create({ picture: { width: 'auto', height: 'auto' } });

/**
 * A picture as large as what stands on it. By itself a browser draws it as large as its file, and `100%` leaves out the
 * padding on phones.
 */
export const ImageBackground = (props: ImageBackgroundProps) => (
  <NativeBackground {...atOnce(props.source)} {...props} imageStyle={styles.picture} />
);
