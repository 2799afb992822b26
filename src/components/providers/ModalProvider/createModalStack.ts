import type {ReactNode} from 'react';
import {CLOSED, type ModalContextValue, type ModalResult, type ModalStackProps, type ShowModalOptions} from '@/hooks/overlays/useModal';

export type StackEntry = {
    /** No two modals share it, not even two that were opened one after the other under the same ID. */
    key: number;
    id?: string;
    isCloseable: boolean;
    /** What the user has answered. The modal is on its way out then. */
    answer?: ModalResult;
    promise: Promise<ModalResult>;
    resolve: (result: ModalResult) => void;
    /** Draws the modal with what its caller gave it. */
    render: () => ReactNode;
};

type RenderModal = <Props extends object>(options: ShowModalOptions<Props>, stackProps: ModalStackProps) => ReactNode;

let lastKey = 0;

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

    const closeModal = (result?: ModalResult) => {
        const top = entries.at(-1);
        if (top) {
            update(entries.slice(0, -1));
            top.resolve(top.answer ?? result ?? CLOSED);
        }
    };

    const showModal: ModalContextValue['showModal'] = (options) => {
        const open = options.id === undefined ? undefined : entries.find(({id, answer}) => id === options.id && !answer);
        if (open) {
            return open.promise;
        }
        let resolve: StackEntry['resolve'] = () => {};
        const promise = new Promise<ModalResult>((resolvePromise) => {
            resolve = resolvePromise;
        });
        lastKey += 1;
        const entry: StackEntry = {
            key: lastKey,
            id: options.id,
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
                    setAnswer: (answer) => {
                        entry.answer ??= answer;
                    },
                }),
        };
        // One that leaves stays on top until it has gone: covered, it could not deliver its answer, and would be asked again later.
        const leaving = entries.filter(({answer}) => answer);
        update([...entries.filter(({answer}) => !answer), entry, ...leaving]);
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
