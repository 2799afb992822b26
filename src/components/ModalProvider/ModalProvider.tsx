/*
 * Keeps a modal stack outside React state, offers it through context and redraws when its top
 * changes. The modal is drawn beside the children but inside both contexts, so it can open another
 * one.
 */
import {Fragment, type ReactNode, useState, useSyncExternalStore} from 'react';
import {ConfirmModalWrapper} from '@/components/ConfirmModal';
import {PortalHost} from '@/components/Portal';
import {ConfirmDialogContext} from '@/hooks/useConfirmModal';
import {ModalContext} from '@/hooks/useModal';
import {createModalStack} from './createModalStack';

/** Draws the top one of the modals that were opened with `useModal` and `useConfirmModal`. */
export function ModalProvider({children}: {children: ReactNode}) {
    // The initializer runs once per mount and keeps the stack. `stackProps` come last, so they win
    // over a modal's own props.
    const [stack] = useState(() => createModalStack(({component: Component, props}, stackProps) => <Component {...props} {...stackProps} />));
    const top = useSyncExternalStore(stack.subscribe, stack.getTop, stack.getTop);

    return (
        <ModalContext value={stack.contextValue}>
            <ConfirmDialogContext value={ConfirmModalWrapper}>
                <PortalHost>{children}</PortalHost>
                {!!top && <Fragment key={top.id}>{top.render()}</Fragment>}
            </ConfirmDialogContext>
        </ModalContext>
    );
}
