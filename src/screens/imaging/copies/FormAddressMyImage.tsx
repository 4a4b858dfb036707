import { AddressForm } from '@/screens/shared/address/AddressForm';
import type { Address } from '@/services/types/profile';
import { useParams } from '@/utils/navigation';

/** The address to change; without one, the form is for a new one. */
interface Params {
  addressData?: Address;
}

const FormAddressMyImage = () => {
  const { addressData } = useParams<'FormAddress'>() as Params;
  return <AddressForm stack="myImage" data={addressData} />;
};

export default FormAddressMyImage;
