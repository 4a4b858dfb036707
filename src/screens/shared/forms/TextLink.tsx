import { StyleSheet } from 'react-native';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  link: { alignSelf: 'center', minHeight: 44, paddingHorizontal: 24, paddingVertical: 10 },
});

/** The second way on, below the button of the first. */
export const TextLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Typography.Default
    title={title}
    onPress={onPress}
    size={STYLES.SIZE.S20}
    color={STYLES.BLUE.CERULEAN}
    textAlign="center"
    customStyle={styles.link}
  />
);
