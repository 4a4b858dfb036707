import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';

const { BLUE, GRAY, SIZE } = STYLES;

const styles = StyleSheet.create({
  sentence: { minHeight: 44, justifyContent: 'center' },
  document: { textDecorationLine: 'underline' },
});

const TEXT = { size: SIZE.S21, color: GRAY.DARK_SHADE } as const;

interface ConsentSentenceProps {
  /** What is asked for. */
  title: string;
  condition: string;
  document: string;
  following: string;
  onPress: () => void;
}

/** Says what the person agrees to; the whole sentence opens the document that it names. */
export const ConsentSentence = ({ title, condition, document, following, onPress }: ConsentSentenceProps) => (
  <>
    <Typography.Heading title={title} textAlign="center" />
    <Press role="link" onPress={onPress} style={styles.sentence}>
      <Typography.Default {...TEXT}>
        <Typography.Default {...TEXT} title={condition} />
        <Typography.Default {...TEXT} title={document} color={BLUE.CERULEAN} customStyle={styles.document} />
        <Typography.Default {...TEXT} title={following} />
      </Typography.Default>
    </Press>
  </>
);
