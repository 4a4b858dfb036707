import { Icons } from '@/components/icons';
import { picture } from '@/components/icons/pictures';
import { STYLES } from '@/constants/styles';
import type { Id } from '@/services/types/core';

/** Most clinics have no sign of their own: a test tube says nothing wrong about them. */
const Laboratory = picture(require('@/assets/images/icons/testTube-green.png'));
const ICONS: Partial<Record<string, typeof Laboratory>> = { 1: Icons.UrologyClinic, 2: Icons.Gastroenterology };

/** The clinic that sent a request. */
export const renderClinicIcons = (id?: Id | null) => {
  const Icon = ICONS[id ?? ''] ?? Laboratory;
  return (
    <Icons.Round
      subRound
      roundWidth={50}
      roundHeight={50}
      roundRadius={50}
      borderRoundColor={STYLES.GREEN.SILVER_TREE}
      bgSubRoundColor={STYLES.GREEN.WHITE_ICE}
    >
      <Icon width={32} height={32} />
    </Icons.Round>
  );
};
