import { Icons } from '@/components/icons';
import { Ring } from '@/components/icons/Ring';
import { STYLES } from '@/constants/styles';

const SIZE = 36;
const COLORS = { green: STYLES.GREEN.PERSIAN, orange: STYLES.ORANGE.YELLOW };

/** Green for what the hospital has recorded, orange for what the person has. */
export const HandleIconVaccine = ({ color }: { color: keyof typeof COLORS }) => {
  const Syringe = color === 'green' ? Icons.SyringeVaccineNew : Icons.SyringeVaccineNewOrange;
  return (
    <Ring size={SIZE} color={COLORS[color]}>
      <Syringe width={20} height={20} />
    </Ring>
  );
};
