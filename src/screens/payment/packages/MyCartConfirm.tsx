import { StyleSheet, View } from 'react-native';
import { Buttons } from '@/components/Buttons';
import { Typography } from '@/components/Typography';
import { Header } from '@/components/Header';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useAppNavigation, useParams } from '@/utils/navigation';

const { CHECKOUT_CART, MAIN } = ROUTER_PATH.HOME_STACK.PACKAGE;

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { flex: 1, justifyContent: 'center', padding: 24, gap: 24 },
});

/** Leads a cart to its payment; whoever comes without one finds the packages. */
const MyCartConfirm = () => {
  const { itemSelected } = useParams<'MyCartConFirm'>();
  const navigation = useAppNavigation();
  return (
    <View style={styles.ground}>
      <Header.Default isBack />
      <View style={styles.content}>
        <Typography.Heading rank="card" title="สรุปการสั่งซื้อ" />
        <Buttons.DefaultButton
          title="ชำระเงิน"
          onPress={() =>
            itemSelected ? navigation.navigate(CHECKOUT_CART, { itemSelected }) : navigation.navigate(MAIN)
          }
        />
      </View>
    </View>
  );
};

export default MyCartConfirm;
