import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { CALL_CENTRE } from '@/constants/callCentre';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { keepTogether } from '@/utils/keepTogether';

const ICON = STYLES.DIMENSIONS_WIDTH * 0.06;

/** Whom to ask about the benefits. */
export const ContactLine = ({ number, onPress }: { number?: string | null; onPress: () => void }) => {
  const { t } = useText();
  return (
    <Buttons.OutlineButton
      title={t('contractCompany.contactUsLine', { contactNumber: keepTogether(number || CALL_CENTRE) })}
      onPress={onPress}
      height={76}
      borderRadius={8}
      ph={10}
      pv={8}
      leftIcon={
        <Icons.Round roundPadding={ICON} roundRadius={ICON * 2} borderRoundColor={STYLES.GREEN.PERSIAN}>
          <Icons.Phone width={ICON} height={ICON} />
        </Icons.Round>
      }
      customStyleText={{ flex: 1, color: STYLES.GRAY.DARK_SHADE, fontSize: STYLES.SIZE.S21, textAlign: 'left' }}
    />
  );
};
