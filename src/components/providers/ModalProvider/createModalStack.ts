import type {ReactNode} from 'react';
import {CLOSED, type ModalContextValue, type ModalResult, type ModalStackProps, type ShowModalOptions} from '@/hooks/overlays/useModal';

export type StackEntry = {
    id: string;
    isCloseable: boolean;
    promise: Promise<ModalResult>;
    resolve: (result: ModalResult) => void;
    /** Draws the modal with what its caller gave it. */
    render: () => ReactNode;
};

type RenderModal = <Props extends object>(options: ShowModalOptions<Props>, stackProps: ModalStackProps) => ReactNode;

let lastGeneratedID = 0;

/** The modals that wait for an answer, the topmost last. It lives outside of React's state, because who opens a modal needs its promise at once. */
export function createModalStack(renderModal: RenderModal) {
    let entries: readonly StackEntry[] = [];
    const listeners = new Set<() => void>();

    const update = (next: readonly StackEntry[]) => {
        entries = next;
        for (const listener of listeners) {
            listener();
        }
    };

    const closeModal = (result = CLOSED) => {
        const top = entries.at(-1);
        if (top) {
            update(entries.slice(0, -1));
            top.resolve(result);
        }
    };

    const showModal: ModalContextValue['showModal'] = (options) => {
        const open = options.id === undefined ? undefined : entries.find(({id}) => id === options.id);
        if (open) {
            return open.promise;
        }
        if (options.id === undefined) {
            lastGeneratedID += 1;
        }
        let resolve: StackEntry['resolve'] = () => {};
        const promise = new Promise<ModalResult>((resolvePromise) => {
            resolve = resolvePromise;
        });
        const entry: StackEntry = {
            id: options.id ?? String(lastGeneratedID),
            isCloseable: options.isCloseable ?? true,
            promise,
            resolve,
            render: () =>
                renderModal(options, {
                    // A covered modal must not answer for the one above it.
                    closeModal: (result) => {
                        if (entries.at(-1) === entry) {
                            closeModal(result);
                        }
                    },
                }),
        };
        update([...entries, entry]);
        return promise;
    };

    return {
        contextValue: {showModal, closeModal} satisfies ModalContextValue,
        getTop: () => entries.at(-1),
        subscribe: (listener: () => void) => {
            listeners.add(listener);
            return () => {
                listeners.delete(listener);
            };
        },
    };
}
