export {ModalProvider} from './ModalProvider';
