export type {ConfirmModalProps} from '@/hooks/useConfirmModal';
export {ConfirmModal} from './ConfirmModal';
export {ConfirmModalWrapper} from './ConfirmModalWrapper';
