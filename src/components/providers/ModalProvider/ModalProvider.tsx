/*
 * Makes one modal stack for as long as the provider is mounted and hands its functions down
 * through context. The stack reports changes through its subscription, and the entry on top is
 * then drawn after the children.
 */
import {Fragment, type ReactNode, useState, useSyncExternalStore} from 'react';
import {ConfirmModalWrapper} from '@/components/kit/overlays/ConfirmModal';
import {PortalHost} from '@/components/kit/wrappers/Portal';
import {ConfirmDialogContext} from '@/hooks/overlays/useConfirmModal';
import {ModalContext} from '@/hooks/overlays/useModal';
import {createModalStack} from './createModalStack';

/** Draws the top one of the modals that were opened with `useModal` and `useConfirmModal`. */
export function ModalProvider({children}: {children: ReactNode}) {
    // The stack's own props are spread last, so a caller's prop named closeModal or setAnswer
    // cannot replace them.
    const [stack] = useState(() => createModalStack(({component: Component, props}, stackProps) => <Component {...props} {...stackProps} />));
    const top = useSyncExternalStore(stack.subscribe, stack.getTop, stack.getTop);

    return (
        <ModalContext value={stack.contextValue}>
            <ConfirmDialogContext value={ConfirmModalWrapper}>
                <PortalHost>{children}</PortalHost>
                {!!top && <Fragment key={top.key}>{top.render()}</Fragment>}
            </ConfirmDialogContext>
        </ModalContext>
    );
}
