/*
 * Draws bitmap icons. Each component here picks a source from its own props and leaves the styling
 * to Picture, which asks `style` for size, tint and turn. A source that can't be found is passed
 * on as undefined, and Picture turns it into an empty box.
 */
import { Image, type ImageSourcePropType, type StyleProp, View, type ViewStyle } from 'react-native';
import { atOnce } from '../base/atOnce';
import { type IconProps, style } from './style';

/** A picture in the size, tint and turn that its inputs ask for. */
export const Picture = ({ source, ...props }: IconProps & { source?: ImageSourcePropType }) => {
  // Fit and tint go to Image as props of their own; what remains is a style that a plain View can
  // take too.
  const { resizeMode, tintColor, ...box } = style(props).iconStyle;
  // Keeps the icon's place in the layout when there is no picture.
  if (!source) return <View style={box} />;
  return <Image {...atOnce(source)} source={source} resizeMode={resizeMode} tintColor={tintColor} style={box} />;
};

/**
 * Call it at module level: each call makes a new component type, and one made during a render
 * would be remounted every time.
 */
export const picture = (source: ImageSourcePropType) => {
  const PictureIcon = (props: IconProps) => <Picture {...props} source={source} />;
  return PictureIcon;
};

const LEFT = require('@/assets/images/icons/Arrow.png');
const THIN_RIGHT = require('@/assets/images/icons/ArrowRight.png');

/** Points to the left; the thin one to the right. */
export const Arrow = ({ type, ...props }: IconProps & { type?: string }) => (
  <Picture {...props} source={type === 'thin' ? THIN_RIGHT : LEFT} />
);

const SEARCH = require('@/assets/images/icons/searchData.png');
const QAR_SEARCH: Record<number, ImageSourcePropType> = {
  1: require('@/assets/images/icons/qarLoading2.png'),
  2: require('@/assets/images/icons/qarLoading.png'),
  3: require('@/assets/images/mock/qarOTP.png'),
};

export const SearchData = ({ qar, pictureNumber, ...props }: IconProps & { qar?: boolean; pictureNumber?: number }) => (
  <Picture {...props} source={qar ? QAR_SEARCH[pictureNumber ?? 0] : SEARCH} />
);

export interface QarIconProps extends IconProps {
  /** Wins over `image`. */
  imageUrl?: string | null;
  image?: ImageSourcePropType;
  viewStyle?: StyleProp<ViewStyle>;
}

export const QarIcon = ({ imageUrl, image, viewStyle, ...props }: QarIconProps) => (
  <View style={viewStyle}>
    <Picture {...props} source={imageUrl ? { uri: imageUrl } : image} />
  </View>
);
