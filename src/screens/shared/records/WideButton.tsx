import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { CARD_SHADOW } from '@/components/Cards/Default';
import { Onward } from '@/components/icons/Onward';
import { Ring } from '@/components/icons/Ring';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: STYLES.ORANGE.YELLOW,
    backgroundColor: STYLES.WHITE.WHITE,
    boxShadow: CARD_SHADOW,
  },
  title: { flex: 1 },
});

interface WideButtonProps {
  /** Stands in a circle, up to 28 points wide. */
  icon: ReactNode;
  title: string;
  onPress: () => unknown;
}

/** Leads to another kind of view of the same records. */
export const WideButton = ({ icon, title, onPress }: WideButtonProps) => (
  <Press onPress={onPress} style={styles.bar}>
    <Ring size={42} color={STYLES.GREEN.SILVER_TREE}>
      {icon}
    </Ring>
    <Typography.Default
      title={title}
      size={STYLES.SIZE.S22}
      fontFamily={STYLES.FAMILY.BOLD}
      color={STYLES.BLUE.CERULEAN}
      customStyle={styles.title}
    />
    <Onward />
  </Press>
);
