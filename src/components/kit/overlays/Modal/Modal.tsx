import {useEffect, useState} from 'react';
import {BaseModal} from './BaseModal';
import {watchFocus} from './focusBeforeDialog';
import type {ModalProps} from './types';

/** Every surface that lies over the page goes through here. A page holds many of them, and those that nobody opens cost it next to nothing. */
export function Modal({children, ...props}: ModalProps) {
    const {isVisible} = props;
    const [hasOpened, setHasOpened] = useState(isVisible);
    if (isVisible && !hasOpened) {
        setHasOpened(true);
    }
    useEffect(watchFocus, []);

    return hasOpened ? <BaseModal {...props}>{children}</BaseModal> : null;
}
