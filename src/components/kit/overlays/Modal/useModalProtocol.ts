import {useCallback, useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {onModalDidClose, setCloseModal, setModalVisibility, willAlertModalBecomeVisible} from '@/libs/actions/Modal';
import type {ModalProps, ModalType} from './types';

const {MODAL_TYPE} = CONST.MODAL;

type Parameters = Pick<ModalProps, 'isVisible' | 'onClose' | 'onModalHide'> & {
    type: ModalType;
    isMounted: boolean;
    shouldSetModalVisibility: boolean;
};

/** Kinds of the modals on screen, the topmost last. */
const shownTypes: ModalType[] = [];

function announce(type: ModalType): () => void {
    shownTypes.push(type);
    willAlertModalBecomeVisible(true, type === MODAL_TYPE.POPOVER || type === MODAL_TYPE.BOTTOM_DOCKED);
    setModalVisibility(true, type);

    return () => {
        shownTypes.splice(shownTypes.lastIndexOf(type), 1);
        const typeBelow = shownTypes.at(-1);
        if (typeBelow) {
            setModalVisibility(true, typeBelow);
        } else {
            willAlertModalBecomeVisible(false);
            setModalVisibility(false);
        }
    };
}

/**
 * Makes a modal known to the rest of the app: others can close it, see that it is there, and wait until it has gone.
 * Returns what reports that it has gone from the screen.
 */
export function useModalProtocol({isVisible, isMounted, type, onClose, onModalHide, shouldSetModalVisibility}: Parameters): () => void {
    const latest = useRef({isVisible, onClose, onModalHide});
    const unregister = useRef(() => {});
    const isHideOwed = useRef(false);

    useEffect(() => {
        latest.current = {isVisible, onClose, onModalHide};
    }, [isVisible, onClose, onModalHide]);

    const closeFromOutside = useCallback(() => {
        if (latest.current.isVisible) {
            latest.current.onClose?.();
        }
    }, []);

    useEffect(() => {
        if (isVisible) {
            unregister.current = setCloseModal(closeFromOutside);
            isHideOwed.current = true;
        }
    }, [isVisible, closeFromOutside]);

    // It stays known until it has gone, so that those who close it now still wait for the end of its way out.
    useEffect(() => (isMounted ? () => unregister.current() : undefined), [isMounted]);

    useEffect(() => (isMounted && shouldSetModalVisibility ? announce(type) : undefined), [isMounted, shouldSetModalVisibility, type]);

    const finish = useCallback((isHolderGone: boolean) => {
        if (!isHideOwed.current) {
            return;
        }
        isHideOwed.current = false;
        if (!isHolderGone) {
            latest.current.onModalHide?.();
        }
        onModalDidClose();
    }, []);

    // Whoever waits for the closing must not wait for ever when the modal is removed together with its page.
    useEffect(() => () => finish(true), [finish]);

    return useCallback(() => finish(false), [finish]);
}
