import {type ComponentType, createContext, useContext} from 'react';
import type {ValueOf} from '@/types';

export const ModalActions = {
    CONFIRM: 'CONFIRM',
    CLOSE: 'CLOSE',
} as const;

export type ModalResult = {action: ValueOf<typeof ModalActions>};

/** Given to every component of the stack. */
export type ModalStackProps = {
    /** Ends the modal with an answer. Without one it ends with what `setAnswer` was told. */
    closeModal: (result?: ModalResult) => void;
    /** The answer is known, and the modal begins to leave the screen. Whatever is asked from now on waits until it has gone. */
    setAnswer: (answer: ModalResult) => void;
};

export type ShowModalOptions<Props extends object> = {
    component: ComponentType<Props & ModalStackProps>;
    props: Props;
    /** A modal that is open under this ID is not opened again. */
    id?: string;
    isCloseable?: boolean;
};

export type ModalContextValue = {
    /** Shows a modal above the others and gives its answer when it has closed. */
    showModal: <Props extends object>(options: ShowModalOptions<Props>) => Promise<ModalResult>;
    /** Ends the top modal. */
    closeModal: (result?: ModalResult) => void;
};

export const CLOSED: ModalResult = {action: ModalActions.CLOSE};

export const ModalContext = createContext<ModalContextValue>({showModal: () => Promise.resolve(CLOSED), closeModal: () => {}});

export function useModal(): ModalContextValue {
    return useContext(ModalContext);
}
