import { useReadOut } from '@/components/base/useReadOut';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';

export const ErrorLine = ({ error }: { error?: string | null | false }) => {
  const { t } = useText();
  useReadOut(error);
  if (!error) return null;
  return (
    <Typography.Default
      title={`*${t(error)}`}
      accessibilityRole="alert"
      size={STYLES.SIZE.S18}
      fontFamily={STYLES.FAMILY.REGULAR}
      color={STYLES.ORANGE.BITTERSWEET}
      customStyle={{ marginTop: 4 }}
    />
  );
};
