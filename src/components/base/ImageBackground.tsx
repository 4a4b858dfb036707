import { ImageBackground as NativeBackground, type ImageBackgroundProps, StyleSheet } from 'react-native';

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });

/** A picture as large as what stands on it. A browser would draw it as large as its file. */
export const ImageBackground = (props: ImageBackgroundProps) => (
  <NativeBackground {...props} imageStyle={styles.picture} />
);
