import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Modal } from '@/screens/shared/modals';

const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 24 },
  text: { textDecorationLine: 'underline' },
});

/** Asks to let somebody go. A sheet asks once more. */
export const RemoveLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <>
    <Press role="link" onPress={onPress} style={styles.link}>
      <Typography.Default
        title={title}
        size={STYLES.SIZE.S21}
        color={STYLES.RED.ORANGE}
        textAlign="center"
        customStyle={styles.text}
      />
    </Press>
    <Modal.DeleteMember />
  </>
);
