import { Button } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useAppNavigation } from '@/utils/navigation';

/** Keeps the place of a privacy notice. */
const PDPA = () => {
  const navigation = useAppNavigation();
  return (
    <SafeAreaView style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <Typography.Default title="PDPA" />
      <Button
        title="next to Input Phone/email"
        onPress={() => navigation.navigate(ROUTER_PATH.AUTH_STACK.INPUT_LOGIN)}
      />
    </SafeAreaView>
  );
};

export default PDPA;
