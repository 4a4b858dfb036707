/*
 * Draws an empty state: a picture three tenths of the screen wide, a first line of text and, when
 * given, a fainter second one.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { Typography } from '@/components/Typography';
import { Icons } from '@/components/icons';
import { STYLES } from '@/constants/styles';

export interface NotFoundProps {
  /**
   * Null or an empty string falls back to 'login.dataNotFound', so blanking it doesn't hide the
   * line; `justIcons` does, together with the second line.
   */
  textLine1?: string | null;
  /**
   * Has no fallback: without text the line is left out and takes no room.
   */
  textLine2?: string | null;
  customStyle1?: StyleProp<TextStyle>;
  customStyle2?: StyleProp<TextStyle>;
  /** The picture alone. */
  justIcons?: boolean;
}

const { FAMILY, GRAY, SIZE } = STYLES;
const PICTURE = STYLES.DIMENSIONS_WIDTH * 0.3;

/** Stands where a list would be that has nothing to show. */
export const NotFound = ({ textLine1, textLine2, customStyle1, customStyle2, justIcons }: NotFoundProps) => (
  <View style={{ alignItems: 'center', justifyContent: 'center' }}>
    <Icons.NotFound width={PICTURE} height={PICTURE} />
    {!justIcons && (
      <>
        <Typography.Default
          title={textLine1 || 'login.dataNotFound'}
          size={SIZE.S24}
          color={GRAY.DIM_GRAY}
          textAlign="center"
          customStyle={customStyle1}
        />
        {!!textLine2 && (
          <Typography.Default
            title={textLine2}
            size={SIZE.S22}
            fontFamily={FAMILY.LIGHT}
            color={GRAY.DIM_GRAY}
            textAlign="center"
            customStyle={customStyle2}
          />
        )}
      </>
    )}
  </View>
);
