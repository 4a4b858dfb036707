import { Button } from 'react-native';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation } from '@/utils/navigation';

/** Keeps the place of a privacy notice. */
const PDPA = () => {
  const navigation = useAppNavigation();
  return (
    <Page header={null}>
      <Middle style={{ alignItems: 'center' }}>
        <Typography.Default title="PDPA" />
        <Button
          title="next to Input Phone/email"
          onPress={() => navigation.navigate(ROUTER_PATH.AUTH_STACK.INPUT_LOGIN)}
        />
      </Middle>
    </Page>
  );
};

export default PDPA;
