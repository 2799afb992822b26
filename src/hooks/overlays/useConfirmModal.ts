import {type ComponentType, createContext, type ReactNode, useContext, useMemo} from 'react';
import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {ImageAsset} from '@/styles';
import {CLOSED, type ModalContextValue, type ModalResult, type ModalStackProps, useModal} from './useModal';

export type ConfirmModalProps = {
    isVisible: boolean;
    title?: string;
    /** What the answer means, as a text or as content of its own. */
    prompt?: ReactNode;
    confirmText?: string;
    cancelText?: string;
    onConfirm: () => void;
    onCancel?: () => void;
    /** For a press beside the dialog. It cancels, unless this says otherwise. */
    onBackdropPress?: () => void;
    /** Called once the dialog has gone from the screen. */
    onModalHide?: () => void;
    shouldShowCancelButton?: boolean;
    /** The answer destroys something. */
    danger?: boolean;
    success?: boolean;
    isConfirmLoading?: boolean;
    shouldHandleNavigationBack?: boolean;
    shouldEnableNewFocusManagement?: boolean;
    iconSource?: ImageAsset;
    iconFill?: string;
    titleStyles?: StyleProp<TextStyle>;
    promptStyles?: StyleProp<TextStyle>;
    contentStyles?: StyleProp<ViewStyle>;
};

/** A question without the parts that the stack sees to. */
export type Question = Omit<ConfirmModalProps, 'isVisible' | 'onConfirm' | 'onCancel' | 'onModalHide'>;

/** The dialog that asks. The root's `ModalProvider` hands it down. */
export const ConfirmDialogContext = createContext<ComponentType<Question & ModalStackProps> | undefined>(undefined);

/**
 * Asks a question and waits for the answer:
 * `const {action} = await showConfirmModal({title, prompt, danger: true}); if (action !== ModalActions.CONFIRM) return;`
 */
export function useConfirmModal(): ModalContextValue & {showConfirmModal: (question: Question) => Promise<ModalResult>} {
    const modal = useModal();
    const component = useContext(ConfirmDialogContext);

    return useMemo(
        () => ({
            ...modal,
            showConfirmModal: (props) => (component ? modal.showModal({component, props}) : Promise.resolve(CLOSED)),
        }),
        [modal, component],
    );
}
