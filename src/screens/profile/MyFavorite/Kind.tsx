import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';

interface KindProps {
  title: string;
  header?: ReactNode;
  /** Leads back when absent. */
  button?: { title: string; onPress: () => void };
}

/** One kind of favourites. The back end lists none of them yet. */
export const Kind = ({ title, header = null, button }: KindProps) => {
  const { goBack } = useAppNavigation();
  const { title: name, onPress } = button ?? { title: 'Back', onPress: goBack };
  return (
    <Page
      header={header}
      instead={
        <View style={{ gap: 24 }}>
          <Typography.Default title={title} size={STYLES.SIZE.S24} textAlign="center" />
          <Buttons.OutlineButton title={name} onPress={onPress} />
        </View>
      }
    />
  );
};
