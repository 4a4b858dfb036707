import { useState } from 'react';
import { useLoad } from '@/hooks/useLoad';
import { useOnReturn } from '@/hooks/useOnReturn';
import { AddressPage } from '@/screens/shared/address/AddressPage';
import type { Address } from '@/services/types/profile';
import { userService } from '@/services/userService';
import { useReceiptRequest } from './useReceiptRequest';

/** Where a paper receipt is sent. */
const PaymentFormAddress = () => {
  const addresses = useLoad(userService.GET_MY_ADDRESS, []);
  useOnReturn(addresses.refresh);
  /** Null once the person has taken the choice back. */
  const [chosenId, setChosenId] = useState<Address['id'] | null>();
  const requestReceipt = useReceiptRequest();

  // Who has changed an address on the way still means the one that he or she had chosen.
  const kept = addresses.data?.find(({ id }) => id === chosenId);
  const chosen = chosenId === null ? undefined : (kept ?? addresses.data?.find(({ is_default }) => is_default));

  return (
    <AddressPage
      stack="payment"
      addresses={addresses}
      SelectAddress={chosen}
      handleSelected={({ id }) => setChosenId(id === chosen?.id ? null : id)}
      onSend={() => chosen && requestReceipt({ type: 'post', address_id: chosen.id })}
    />
  );
};

export default PaymentFormAddress;
