export {GrowlNotification} from './GrowlNotification';
