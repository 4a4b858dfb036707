import { RequestSent } from './RequestSent';

const SuccessSendEmail = () => <RequestSent text="myhealth.cdRequest.sentRequestDetail" />;

export default SuccessSendEmail;
