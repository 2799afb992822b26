export {ConfirmModal} from './ConfirmModal';
export {ConfirmModalWrapper} from './ConfirmModalWrapper';
