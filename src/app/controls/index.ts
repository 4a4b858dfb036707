export { AndroidBackControl } from '@/components/base/AndroidBackControl';
export { EventControl } from './EventControl';
export { FlowControl } from './FlowControl';
export { HttpErrorControl } from './HttpErrorControl';
export { MQttManage } from './MQttManage';
export { NotificationControl } from './NotificationControl';
export { UpdateControl } from './UpdateControl';
export { VisitManager } from './VisitManager';
