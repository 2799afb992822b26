export type {ConfirmModalProps} from '@/hooks/overlays/useConfirmModal';
export {ConfirmModal} from './ConfirmModal';
export {ConfirmModalWrapper} from './ConfirmModalWrapper';
