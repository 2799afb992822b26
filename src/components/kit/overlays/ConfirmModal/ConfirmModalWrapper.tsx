import {useState} from 'react';
import type {Question} from '@/hooks/overlays/useConfirmModal';
import {ModalActions, type ModalResult, type ModalStackProps} from '@/hooks/overlays/useModal';
import {ConfirmModal} from './ConfirmModal';

/** A question of the modal stack. Who asked hears the answer when the dialog has gone from the screen. */
export function ConfirmModalWrapper({closeModal, setAnswer, ...question}: Question & ModalStackProps) {
    const [isVisible, setIsVisible] = useState(true);

    // Only the first answer counts: a key or a finger may still hit the dialog while it leaves.
    const answer = (action: ModalResult['action']) => {
        if (isVisible) {
            setAnswer({action});
            setIsVisible(false);
        }
    };
    return (
        <ConfirmModal
            {...question}
            isVisible={isVisible}
            onConfirm={() => answer(ModalActions.CONFIRM)}
            onCancel={() => answer(ModalActions.CLOSE)}
            onModalHide={() => {
                if (!isVisible) {
                    closeModal();
                }
            }}
        />
    );
}
