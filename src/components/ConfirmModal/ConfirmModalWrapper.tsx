import {useState} from 'react';
import {CONST} from '@/CONST';
import {useActiveElementRole} from '@/hooks/useActiveElementRole';
import type {Question} from '@/hooks/useConfirmModal';
import {useKeyboardShortcut} from '@/hooks/useKeyboardShortcut';
import {ModalActions, type ModalResult, type ModalStackProps} from '@/hooks/useModal';
import {useStableCallback} from '@/hooks/useStableCallback';
import {ConfirmModal} from './ConfirmModal';

/** A question of the modal stack. Who asked hears the answer when the dialog has gone from the screen. */
export function ConfirmModalWrapper({closeModal, ...question}: Question & ModalStackProps) {
    const [isVisible, setIsVisible] = useState(true);
    const [action, setAction] = useState<ModalResult['action']>(ModalActions.CLOSE);
    const focusedRole = useActiveElementRole();

    // Only the first answer counts: a key or a finger may still hit the dialog while it leaves.
    const answer = (chosenAction: ModalResult['action']) => {
        if (isVisible) {
            setAction(chosenAction);
            setIsVisible(false);
        }
    };
    const confirm = useStableCallback(() => answer(ModalActions.CONFIRM));

    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ENTER, confirm, {
        // On a button the key presses that button.
        isActive: isVisible && focusedRole !== CONST.ROLE.BUTTON,
        shouldPreventDefault: false,
        shouldBubble: false,
    });

    return (
        <ConfirmModal
            {...question}
            isVisible={isVisible}
            onConfirm={confirm}
            onCancel={() => answer(ModalActions.CLOSE)}
            onModalHide={() => {
                if (!isVisible) {
                    closeModal({action});
                }
            }}
        />
    );
}
