import { RequestSent } from './RequestSent';

const MyAddress = () => <RequestSent text="login.plsWaitConfirmFromHospital" />;

export default MyAddress;
