import { type DimensionValue, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { SMALLEST_TARGET } from '@/components/base/Press';
import { Default as Card } from '@/components/Cards/Default';
import { Mark } from '@/components/Checkbox/Mark';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { type ChoiceProps, ChoicePress } from './ChoicePress';
import { ErrorLine } from './ErrorLine';

export interface CheckBoxProps extends ChoiceProps {
  subTitle?: string | null;
  /** Stands above the card. */
  label?: string | null;
  width?: DimensionValue;
  /** The least height: the card grows with its texts. */
  height?: DimensionValue;
  color?: string;
  fontSize?: number;
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  numberOfLines?: number;
  customStyleTitle?: StyleProp<TextStyle>;
  subColor?: string;
  subFontSize?: number;
  subFontFamily?: string;
  borderColorItem?: string;
  borderColorRadio?: string;
}

const { SIZE, GRAY, DIMENSIONS_WIDTH, DIMENSIONS_HEIGHT } = STYLES;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 10, maxWidth: '100%' },
  texts: { flex: 1 },
});

/** A white card with a check control and a title. */
export const CheckBox = (props: CheckBoxProps) => {
  const { title, subTitle, disabled, error } = props;
  const borderColor = props.borderColorItem || (error ? STYLES.ORANGE.BITTERSWEET : undefined);
  return (
    <ChoicePress {...props} dim={0.85}>
      {(pressed) => (
        <>
          {!!props.label && (
            <Typography.Default title={props.label} size={SIZE.S20} fontFamily={STYLES.FAMILY.REGULAR} />
          )}
          <Card
            pd={10}
            width={props.width || DIMENSIONS_WIDTH * 0.5}
            height={props.height || Math.max(SMALLEST_TARGET, DIMENSIONS_HEIGHT * 0.05)}
            backgroundColor={disabled ? GRAY.GAINSBORO : STYLES.WHITE.WHITE}
            borderWidth={borderColor ? 1 : 0}
            borderColor={borderColor}
            customStyle={[styles.card, { alignItems: subTitle ? 'flex-start' : 'center' }]}
          >
            {!props.disabledRadio && (
              <View style={props.customStyle}>
                <Mark {...props} borderInnerColor={props.borderColorRadio} pressed={pressed} />
              </View>
            )}
            {!!title && (
              <View style={styles.texts}>
                <Typography.Default
                  title={title}
                  color={props.color || (disabled ? GRAY.DIM_GRAY : STYLES.BLACK)}
                  size={props.fontSize || (subTitle ? SIZE.S20 : SIZE.S22)}
                  fontFamily={props.fontFamily}
                  fontWeight={props.fontWeight}
                  numberOfLines={props.numberOfLines}
                  customStyle={props.customStyleTitle}
                />
                {!!subTitle && (
                  <Typography.Default
                    title={subTitle}
                    color={props.subColor}
                    size={props.subFontSize || SIZE.S20}
                    fontFamily={props.subFontFamily}
                  />
                )}
              </View>
            )}
          </Card>
          <ErrorLine error={error} />
        </>
      )}
    </ChoicePress>
  );
};
