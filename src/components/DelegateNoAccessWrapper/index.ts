export {DelegateNoAccessWrapper} from './DelegateNoAccessWrapper';
