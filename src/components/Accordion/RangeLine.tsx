import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { Typography } from '../Typography';
import { normalRange } from './labValue';

/** What is normal, told below a result. */
export const RangeLine = ({ range }: { range?: string | null }) => {
  const { t } = useText();
  return (
    <Typography.Default
      title={`${t('common.component.refNormalValue')} ${normalRange(range)}`}
      size={STYLES.SIZE.S20}
      color={STYLES.GRAY.DARK_SHADE}
    />
  );
};
