import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Mark } from '@/components/Checkbox/Mark';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { type ChoiceProps, ChoicePress } from './ChoicePress';
import { ErrorLine } from './ErrorLine';

export interface CheckBoxImgProps extends ChoiceProps {
  img?: ReactNode;
  /** The check control stands at the start of the card. */
  isLeft?: boolean;
  /** The title stands before the picture. */
  isImgRight?: boolean;
  color?: string;
  fontSize?: number;
  fontFamily?: string;
  customStyleTitle?: StyleProp<TextStyle>;
  borderInnerColorRadio?: string;
  backgroundTab?: string;
  customContainerStyle?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
  },
  rest: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
});

/** A card with a picture, a title and a check control. */
export const CheckBoxImg = (props: CheckBoxImgProps) => {
  const { img, isLeft, isImgRight, disabled } = props;
  const title = !!props.title && (
    <Typography.Default
      title={props.title}
      color={props.color || (disabled ? STYLES.GRAY.DIM_GRAY : STYLES.BLACK)}
      size={props.fontSize || STYLES.SIZE.S22}
      fontFamily={props.fontFamily}
      customStyle={[{ marginHorizontal: 10, flexShrink: 1 }, props.customStyleTitle]}
    />
  );
  return (
    <ChoicePress {...props} dim={0.5}>
      {(pressed) => {
        const mark = !props.disabledRadio && (
          <View style={props.customStyle}>
            <Mark {...props} borderInnerColor={props.borderInnerColorRadio} borderColor={undefined} pressed={pressed} />
          </View>
        );
        return (
          <>
            <View
              style={[
                styles.card,
                { borderColor: props.borderColor, backgroundColor: props.backgroundTab || STYLES.WHITE.WHITE },
                props.customContainerStyle,
              ]}
            >
              {isLeft && mark}
              {isImgRight ? (
                <View style={[styles.rest, styles.row]}>
                  {title}
                  {img}
                </View>
              ) : (
                <>
                  {img}
                  <View style={styles.rest}>{title}</View>
                </>
              )}
              {!isLeft && mark}
            </View>
            <ErrorLine error={props.error} />
          </>
        );
      }}
    </ChoicePress>
  );
};
