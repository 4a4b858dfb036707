import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { CARD_SHADOW } from '@/components/Cards/Default';
import { Onward } from '@/components/icons/Onward';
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
  circle: {
    width: 42,
    height: 42,
    borderRadius: 21,
    borderWidth: 1,
    borderColor: STYLES.GREEN.SILVER_TREE,
    alignItems: 'center',
    justifyContent: 'center',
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
    <View style={styles.circle}>{icon}</View>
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
