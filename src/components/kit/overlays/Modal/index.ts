export {Modal} from './Modal';
export type {ModalProps, ModalType, /** @deprecated Nothing uses this. It stays because its name is agreed. */ PopoverAnchorPosition} from './types';
