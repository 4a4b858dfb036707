import { StyleSheet } from 'react-native';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import type { AppNavigation } from '@/utils/navigation';

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline', paddingHorizontal: 24, paddingVertical: 12, marginTop: 8 },
});

/** Whoever has forgotten the PIN, or may not set one yet, first proves who he or she is. */
export const proveIdentity = ({ navigate }: Pick<AppNavigation, 'navigate'>): void =>
  navigate(ROUTER_PATH.AUTH_STACK.LIST_ACCOUNTS_FORGET_PIN);

/** Stands below the keys of a PIN that has to be known. */
export const ForgetPin = ({ onPress }: { onPress: () => void }) => (
  <Typography.Default
    title="login.textForgetPin"
    onPress={onPress}
    size={STYLES.SIZE.S22}
    color={STYLES.BLUE.CERULEAN}
    customStyle={styles.link}
  />
);
