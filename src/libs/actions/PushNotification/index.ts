export {clearReportNotifications} from './clearReportNotifications';
export {PushNotification} from './PushNotification';
export {startPushNotifications} from './startPushNotifications';
