import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { keepTogether } from '@/utils/keepTogether';
import { Typography } from '../Typography';
import { normalRange } from './labValue';

/** The limits of a range: "60-" at the end of a line would read as another one. */
const LIMITS = /[\d.,]+-[\d.,]+/g;

/** What is normal, told below a result. */
export const RangeLine = ({ range }: { range?: string | null }) => {
  const { t } = useText();
  return (
    <Typography.Default
      title={`${t('common.component.refNormalValue')} ${normalRange(range).replace(LIMITS, keepTogether)}`}
      size={STYLES.SIZE.S20}
      color={STYLES.GRAY.DARK_SHADE}
    />
  );
};
