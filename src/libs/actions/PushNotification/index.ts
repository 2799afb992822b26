export {PushNotification} from './PushNotification';
export {startPushNotifications} from './startPushNotifications';
