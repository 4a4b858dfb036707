import { Buttons } from '@/components/Buttons';
import { STYLES } from '@/constants/styles';
import type { Loaded } from '@/hooks/useLoad';
import type { Address } from '@/services/types/profile';
import { Page } from '../Page';
import { AddressSelectWidget, type AddressSelectWidgetProps } from './AddressSelectWidget';

interface AddressPageProps extends Omit<AddressSelectWidgetProps, 'data'> {
  title?: string;
  addresses: Loaded<Address[]>;
  /** Sends something to the chosen address. */
  onSend?: () => unknown;
}

/** The person's addresses as a page of their own. */
export const AddressPage = ({
  title = 'myProfile.addressForm.myAddress',
  addresses,
  onSend,
  ...list
}: AddressPageProps) => (
  <Page
    title={title}
    ground={STYLES.WHITE.GHOST}
    of={addresses}
    footer={
      !!onSend &&
      !!addresses.data?.length && (
        <Buttons.DefaultButton title="myhealth.myImage.sentRequest" disabled={!list.SelectAddress} onPress={onSend} />
      )
    }
  >
    <AddressSelectWidget {...list} data={addresses.data} />
  </Page>
);
