export {Backdrop, type BackdropProps} from './Backdrop';
export {Modal} from './Modal';
export type {ModalAnimation, ModalProps, ModalType, PopoverAnchorPosition} from './types';
