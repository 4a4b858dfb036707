import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';

const { BLUE, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  back: { minHeight: 44, alignSelf: 'flex-start', justifyContent: 'center' },
  box: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: GRAY.GAINSBORO_PASTEL,
    borderRadius: 8,
  },
});

/** These screens show the same words in every language. */
export const Line = ({ children }: { children: string }) => (
  <Typography.Default size={SIZE.S21} color={GRAY.DARK_SHADE}>
    {children}
  </Typography.Default>
);

export const Back = () => {
  const { goBack } = useAppNavigation();
  return (
    <Press onPress={goBack} style={styles.back}>
      <Typography.Default size={SIZE.S22} color={BLUE.CERULEAN}>
        back
      </Typography.Default>
    </Press>
  );
};

export const Box = ({ lines, onPress }: { lines: string[]; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.box}>
    {lines.map((line) => (
      <Line key={line}>{line}</Line>
    ))}
  </Press>
);

/** A page of fixed content. */
export const Sample = ({ children }: { children: ReactNode }) => (
  <Page header={null} gap={12}>
    {children}
  </Page>
);
