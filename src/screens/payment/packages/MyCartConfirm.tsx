import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { Middle } from '@/screens/shared/Content';
import { Page } from '@/screens/shared/Page';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { CHECKOUT_CART, MAIN } = ROUTER_PATH.HOME_STACK.PACKAGE;

/** Leads a cart to its payment; whoever comes without one finds the packages. */
const MyCartConfirm = () => {
  const { itemSelected } = useParams<'MyCartConFirm'>();
  const navigation = useAppNavigation();
  return (
    <Page>
      <Middle style={{ gap: 24 }}>
        <Typography.Heading rank="card" title="สรุปการสั่งซื้อ" />
        <Buttons.DefaultButton
          title="ชำระเงิน"
          onPress={() =>
            itemSelected ? navigation.navigate(CHECKOUT_CART, { itemSelected }) : navigation.navigate(MAIN)
          }
        />
      </Middle>
    </Page>
  );
};

export default MyCartConfirm;
