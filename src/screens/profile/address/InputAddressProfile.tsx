import { AddressForm } from '@/screens/shared/address/AddressForm';
import { useParams } from '@/utils/navigation';

const InputAddressProfile = () => {
  const { addressData, stack = 'profile', is_add_address } = useParams<'InputAddressProfile'>();
  return <AddressForm data={addressData} stack={stack} is_add_address={is_add_address} />;
};

export default InputAddressProfile;
