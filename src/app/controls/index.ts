export { EventControl } from './EventControl';
export { HttpErrorControl } from './HttpErrorControl';
export { MQttManage } from './MQttManage';
export { NotificationControl } from './NotificationControl';
export { PaymentControl } from './PaymentControl';
export { UpdateControl } from './UpdateControl';
export { VisitManager } from './VisitManager';
export { VisitQuestion } from './VisitQuestion';
