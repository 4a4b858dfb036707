/*
 * Offers help by an outlined button with a phone icon, with a line of text below it unless the
 * caller hides that. The press goes through the outlined button and so shares its guard against
 * double taps.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icons } from '@/components/icons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { OutlineButton } from './OutlineButton';

export interface ContactButtonProps {
  /**
   * The outlined button drops presses within 500 ms of the last accepted one, so this isn't called
   * for each tap.
   */
  onPress: () => unknown;
  notShowText?: boolean;
  /** The line under the button, which tells how many results the screen lists. */
  customTitle?: string;
  /** Keeps clear of the window's lower edge. */
  is_padding?: boolean;
}

const WIDTH = STYLES.DIMENSIONS_WIDTH;
const ICON = WIDTH * 0.06;

/**
 * Built once, as nothing in it depends on props.
 */
const phone = (
  <Icons.Round roundPadding={ICON} roundRadius={WIDTH} borderRoundColor={STYLES.GREEN.PERSIAN}>
    <Icons.Phone width={ICON} height={ICON} />
  </Icons.Round>
);

export const ContactButton = ({ onPress, notShowText, customTitle, is_padding }: ContactButtonProps) => {
  // Used only with `is_padding`: an inset of 34 gives 34, and an inset of 0 gives 3% of the width,
  // so a gap remains on phones without one. The `flex: 1` in the title's style below makes the
  // button's inner row stretch, which lets the text start right beside the icon.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ gap: 6, paddingBottom: is_padding ? bottom || WIDTH * 0.03 : 0 }}>
      <OutlineButton
        title="common.contact.ifHasProblem"
        onPress={onPress}
        height={76}
        borderRadius={8}
        ml={16}
        mr={16}
        ph={10}
        pv={8}
        leftIcon={phone}
        customStyleText={{ flex: 1, color: STYLES.GRAY.DARK_SHADE, fontSize: STYLES.SIZE.S22, textAlign: 'left' }}
      />
      {!notShowText && (
        <Typography.Default
          title={customTitle || 'common.contact.subContractTitle'}
          color={STYLES.RED.ORANGE}
          fontFamily={STYLES.FAMILY.REGULAR}
          size={STYLES.SIZE.S21}
          textAlign="center"
          customStyle={{ marginHorizontal: 16 }}
        />
      )}
    </View>
  );
};
