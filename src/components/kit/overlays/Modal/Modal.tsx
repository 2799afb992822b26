import {BaseModal} from './BaseModal';
import type {ModalProps} from './types';

/** Every surface that lies over the page goes through here. */
export function Modal({children, ...props}: ModalProps) {
    return <BaseModal {...props}>{children}</BaseModal>;
}
