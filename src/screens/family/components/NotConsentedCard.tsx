import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Cards } from '@/components/Cards';
import { Icons } from '@/components/icons';
import { Ring } from '@/components/icons/Ring';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { GRAY, GREEN, SIZE } = STYLES;
const FRAME = 64;

const styles = StyleSheet.create({ card: { alignItems: 'center', gap: 14, padding: 20 } });

/** Stands where health records would be that nobody has agreed to share. */
export const NotConsentedCard = ({ text, children }: { text: string; children?: ReactNode }) => (
  <Cards.Default borderRadius={16} customStyle={styles.card}>
    <Ring size={FRAME} color={GREEN.BERMUDA}>
      <Icons.Shield width={35} height={35} />
    </Ring>
    <Typography.Heading title="My Family Health" textAlign="center" />
    <Typography.Default title={text} size={SIZE.S21} color={GRAY.DARK_SHADE} textAlign="center" />
    {children}
  </Cards.Default>
);
