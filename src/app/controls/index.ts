export { AndroidBackControl } from './AndroidBackControl';
export { EventControl } from './EventControl';
export { HttpErrorControl } from './HttpErrorControl';
export { NotificationControl } from './NotificationControl';
