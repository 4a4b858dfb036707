import { StyleSheet, View } from 'react-native';
import { AndroidBackControl } from '@/components/base/AndroidBackControl';
import { Buttons } from '@/components/Buttons';
import { Icons } from '@/components/icons';
import { Notice } from '@/components/modals/Notice';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { ResultScreen } from '@/screens/shared/forms';
import { useAppNavigation, useParams } from '@/utils/navigation';

const ICON = STYLES.DIMENSIONS_WIDTH * 0.28;

const styles = StyleSheet.create({ buttons: { gap: 12 } });

const MyCartResultCheckout = () => {
  const { type, onPress } = useParams<'ResultCheckoutCart'>();
  const navigation = useAppNavigation();
  const isGood = type === 'success';
  const goHome = () => navigation.reset(ROUTER_PATH.TAB_STACK);
  const Icon = isGood ? Icons.Success : Icons.Error;

  return (
    <ResultScreen
      footer={
        isGood ? (
          <Buttons.DefaultButton title="common.button.next" onPress={onPress ?? goHome} />
        ) : (
          <View style={styles.buttons}>
            <Buttons.DefaultButton title="common.button.payAgain" onPress={navigation.goBack} />
            <Buttons.OutlineButton title="common.backHome" onPress={goHome} />
          </View>
        )
      }
    >
      <AndroidBackControl action={isGood ? (onPress ?? goHome) : undefined} />
      <Notice icon={<Icon width={ICON} height={ICON} />} title={isGood ? 'payment.success' : 'payment.fail'} />
    </ResultScreen>
  );
};

export default MyCartResultCheckout;
