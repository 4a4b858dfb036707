import { type ImageProps, type ImageSourcePropType, Platform } from 'react-native';

/**
 * A browser's image view draws a picture at its second drawing, after whatever the screen has begun meanwhile; at its
 * first one it draws what stands in for it. A phone draws the picture itself.
 */
export const atOnce = (source?: ImageSourcePropType): Pick<ImageProps, 'defaultSource'> =>
  Platform.OS === 'web' ? { defaultSource: source as ImageProps['defaultSource'] } : {};
