import { Header } from '@/components/Header';
import { Icons } from '@/components/icons';
import { ScreenWindow } from '@/components/modals/Window';
import { Page } from '@/screens/shared/Page';
import { BankPage } from '../PaymentCheckOut/BankPage';
import { OptionList } from '../PaymentCheckOut/PaymentOptions';
import { TotalBar } from './TotalBar';
import { useMyCartCheckout } from './useMyCartCheckout';

/** The provider needs a moment after its page has come. */
const SAY_SO = "setTimeout(function () { tellApp('payment_success'); }, 3000);";

/** The provider's page is asked for the way a computer does. */
const DESKTOP =
  'Mozilla/5.0 (Windows NT 10.0; Win64; x64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/78.0.3904.97 Safari/537.36';

const MyCartCheckout = () => {
  const checkout = useMyCartCheckout();
  const { pageAddress, leavePage } = checkout;
  return (
    <Page
      isList
      title="payment.paymentOption.title"
      footer={<TotalBar total={checkout.sumTotal} disabled={!checkout.canBuy} onPress={checkout.postCheckOutPackage} />}
    >
      <OptionList {...checkout.options} chosen={checkout.chosen} choose={checkout.choose} />
      <ScreenWindow isOpen={!!pageAddress} onBack={leavePage}>
        <Header.Default isBack onPress={leavePage} title="payment.paymentOption.title">
          <Icons.Vitaro width={64} height={28} />
        </Header.Default>
        {!!pageAddress && (
          <BankPage address={pageAddress} script={SAY_SO} userAgent={DESKTOP} onMessage={checkout.hearPage} />
        )}
      </ScreenWindow>
    </Page>
  );
};

export default MyCartCheckout;
