export {DelegateNoAccessModalProvider} from './DelegateNoAccessModalProvider';
