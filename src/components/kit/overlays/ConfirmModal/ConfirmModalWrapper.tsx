import {useState} from 'react';
import {CONST} from '@/CONST';
import {useActiveElementRole} from '@/hooks/input/useActiveElementRole';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import type {Question} from '@/hooks/overlays/useConfirmModal';
import {ModalActions, type ModalResult, type ModalStackProps} from '@/hooks/overlays/useModal';
import type {KeyCommand} from '@/libs/ui/KeyboardShortcut';
import {ConfirmModal} from './ConfirmModal';

/** A question of the modal stack. Who asked hears the answer when the dialog has gone from the screen. */
export function ConfirmModalWrapper({closeModal, setAnswer, ...question}: Question & ModalStackProps) {
    const [isVisible, setIsVisible] = useState(true);
    const focusedRole = useActiveElementRole();

    // Only the first answer counts: a key or a finger may still hit the dialog while it leaves.
    const answer = (action: ModalResult['action']) => {
        if (isVisible) {
            setAnswer({action});
            setIsVisible(false);
        }
    };
    const confirm = () => answer(ModalActions.CONFIRM);
    const confirmByKey = (event?: KeyCommand) => {
        // A key that is still held has opened the question, and does not answer it.
        if (!event?.isRepeat) {
            confirm();
        }
    };

    useKeyboardShortcut(CONST.KEYBOARD_SHORTCUTS.ENTER, confirmByKey, {
        // On a button or a link the key presses that.
        isActive: isVisible && focusedRole !== CONST.ROLE.BUTTON && focusedRole !== CONST.ROLE.LINK,
        shouldPreventDefault: false,
        shouldBubble: false,
        // It is asked for here, outside the dialog that it answers.
        isAlwaysInFront: true,
    });

    return (
        <ConfirmModal
            {...question}
            isVisible={isVisible}
            onConfirm={confirm}
            onCancel={() => answer(ModalActions.CLOSE)}
            onModalHide={() => {
                if (!isVisible) {
                    closeModal();
                }
            }}
        />
    );
}
