import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { useAppNavigation } from '@/utils/navigation';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { flex: 1, justifyContent: 'center', padding: 24, gap: 24 },
});

interface KindProps {
  title: string;
  header?: ReactNode;
  /** Leads back when absent. */
  button?: { title: string; onPress: () => void };
}

/** One kind of favourites. The back end lists none of them yet. */
export const Kind = ({ title, header, button }: KindProps) => {
  const { goBack } = useAppNavigation();
  const { title: name, onPress } = button ?? { title: 'Back', onPress: goBack };
  return (
    <View style={styles.ground}>
      {header}
      <SafeAreaView edges={['bottom']} style={styles.content}>
        <Typography.Default title={title} size={STYLES.SIZE.S24} textAlign="center" />
        <Buttons.OutlineButton title={name} onPress={onPress} />
      </SafeAreaView>
    </View>
  );
};
