import { StyleSheet } from 'react-native';
import { CardWindow } from '@/components/modals/Window';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import type { TestActions } from './useLoginMigrate';

const styles = StyleSheet.create({ action: { textDecorationLine: 'underline', padding: 12, minHeight: 44 } });

/** Shows how the move from the previous app went. Neither login nor token appears here. */
export const TestSheet = ({ isVisible, hide, logIn, copyLastReply, search }: TestActions) => (
  <CardWindow isOpen={isVisible} onPressOutside={hide}>
    {Object.entries({ 'Login 2.0': logIn, errorText: copyLastReply, 'fetch key': search }).map(([title, act]) => (
      <Typography.Default
        key={title}
        title={title}
        onPress={() => void act()}
        size={STYLES.SIZE.S22}
        customStyle={styles.action}
      />
    ))}
  </CardWindow>
);
