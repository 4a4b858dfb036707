import { Image, type ImageSource } from 'expo-image';
import type { ReactNode } from 'react';
import { type FlexStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STYLES } from '@/constants/styles';
import { Default as Text } from '../Typography/Default';
import { BackArrow, LeaveScreen } from './BackArrow';
import { ScreenTitle } from './ScreenTitle';

const { GRAY, SIZE } = STYLES;

export interface HeaderProps {
  isBack?: boolean;
  /** What the back arrow does; without it, it leaves the screen. */
  onPress?: () => unknown;
  IconWidth?: number;
  IconHeight?: number;
  /** "Step 2", small above the title. */
  step?: string;
  /** What the screen is called. A text looks the same on every screen; a view stands as it is. */
  title?: ReactNode;
  /** A text or a view below the title. */
  detail?: ReactNode;
  /** Stands at the left, after the back arrow. */
  children?: ReactNode;
  rightIcon?: ReactNode;
  rightBtn?: ReactNode;
  isImage?: boolean;
  src?: number | string | ImageSource;
  isSubImgHeader?: boolean;
  bgColor?: string;
  transparent?: boolean;
  isBorder?: boolean;
  justifyContent?: FlexStyle['justifyContent'];
  titleContainerStyle?: StyleProp<ViewStyle>;
}

const PICTURE = require('@/assets/images/mock/BgDefault.png');
const SUBMENU_PICTURE = require('@/assets/images/mock/SubmenuBGHeader.png');

const styles = StyleSheet.create({
  box: { width: '100%', paddingBottom: 8 },
  border: { borderBottomWidth: 1, borderBottomColor: STYLES.GRAY.GAINSBORO_PASTEL },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: STYLES.DIMENSIONS_WIDTH / 5.5,
    paddingHorizontal: 15,
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 5, alignItems: 'center', justifyContent: 'center' },
  /** Long names take less room in height so. */
  textTitle: { flex: 8, paddingVertical: 6 },
  right: { flex: 1, alignItems: 'flex-end' },
});

/** The bar at the top of a screen. It reaches under the status bar. */
export const Default = (props: HeaderProps) => {
  const { step, title, detail, isImage, isSubImgHeader, onPress, justifyContent = 'flex-start' } = props;
  const { top } = useSafeAreaInsets();
  const arrow = { width: props.IconWidth, height: props.IconHeight, reach: 20 };
  const background = props.transparent ? undefined : props.bgColor || STYLES.WHITE.WHITE;
  return (
    <View
      style={[
        styles.box,
        { paddingTop: top, backgroundColor: background },
        !props.transparent && STYLES.SHADOW_HEADER,
        props.isBorder && styles.border,
      ]}
    >
      {isImage && (
        <Image
          source={props.src || (isSubImgHeader ? SUBMENU_PICTURE : PICTURE)}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
          testID="header-picture"
        />
      )}
      <View style={[styles.row, { justifyContent }]}>
        <View style={styles.left}>
          {props.isBack && (onPress ? <BackArrow {...arrow} onPress={onPress} /> : <LeaveScreen {...arrow} />)}
          {props.children}
        </View>
        {!!title && (
          <View style={[styles.title, typeof title === 'string' && styles.textTitle, props.titleContainerStyle]}>
            {!!step && <Text title={step} size={SIZE.S21} color={GRAY.DIM_GRAY} textAlign="center" />}
            {typeof title === 'string' ? <ScreenTitle title={title} /> : <View role="heading">{title}</View>}
            {typeof detail === 'string' ? (
              <Text title={detail} size={SIZE.S20} color={GRAY.DIM_GRAY} textAlign="center" />
            ) : (
              detail
            )}
          </View>
        )}
        <View style={styles.right}>{props.rightIcon}</View>
        {props.rightBtn}
      </View>
    </View>
  );
};
