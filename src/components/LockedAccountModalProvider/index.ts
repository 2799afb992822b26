export {LockedAccountModalProvider} from './LockedAccountModalProvider';
