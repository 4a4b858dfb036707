import { Image, type ImageSource } from 'expo-image';
import { type ReactNode, useMemo, useState } from 'react';
import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tokenFor, webSource } from './source';

type Picture = string | number | ImageSource;

export interface ImageProps {
  /** An address, or with `isLocal` a picture that ships with the app. */
  src?: Picture | null;
  isLocal?: boolean;
  /** Shown when there is no picture, or it does not load. */
  srcError?: Picture;
  /** Asks the hospitals' servers in the person's name. */
  isUseHeader?: boolean;
  resizeMode?: 'cover' | 'contain';
  width?: DimensionValue;
  height?: DimensionValue;
  /** Width to height, in place of a height: the frame then takes the picture's own shape, and this one until it is known. */
  shape?: number;
  customStyle?: StyleProp<ViewStyle>;
  onLoad?: () => void;
  onError?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  /** Drawn over the picture. */
  children?: ReactNode;
}

const NO_PICTURE = require('@/assets/images/icons/DoctorProfileDefault.png');

/** A picture in a frame that keeps its size whether the picture has loaded, is missing or fails. */
export const Default = (props: ImageProps) => {
  const { src, isLocal, isUseHeader, resizeMode = 'cover', width, height, shape } = props;
  const token = isUseHeader ? tokenFor(src) : undefined;
  // The same object until something changes: a new one would load the picture again.
  const source = useMemo(() => {
    if (isLocal || !src) return src || undefined;
    return typeof src === 'string' ? webSource(src, isUseHeader, token) : src;
  }, [src, isLocal, isUseHeader, token]);
  const [failed, setFailed] = useState<typeof source>();
  const [ownShape, setOwnShape] = useState<number>();
  const falls = !source || failed === source;
  const frame = shape ? { aspectRatio: ownShape ?? shape } : { height: height || '100%' };
  return (
    <View style={[{ width: width || '100%', ...frame, overflow: 'hidden' } as const, props.customStyle]}>
      <Image
        source={falls ? props.srcError || NO_PICTURE : source}
        contentFit={falls ? 'contain' : resizeMode}
        priority="normal"
        transition={150}
        onLoad={({ source: loaded }) => {
          if (shape && !falls && loaded.height) setOwnShape(loaded.width / loaded.height);
          props.onLoad?.();
        }}
        onError={() => {
          setFailed(source);
          props.onError?.();
        }}
        // Without words it only adorns: nobody wants to hear the name of its file.
        accessibilityLabel={props.accessibilityLabel ?? ''}
        testID={props.testID}
        style={StyleSheet.absoluteFill}
      />
      {props.children}
    </View>
  );
};
