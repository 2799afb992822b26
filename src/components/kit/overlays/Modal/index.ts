export {Modal} from './Modal';
export type {ModalProps, ModalType, PopoverAnchorPosition} from './types';
