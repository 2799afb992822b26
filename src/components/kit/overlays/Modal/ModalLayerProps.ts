import type {ReactNode} from 'react';
import type {ModalProps} from './types';

export type ModalLayerProps = Pick<ModalProps, 'accessibilityLabel' | 'role' | 'restoreFocusType' | 'testID'> & {
    children: ReactNode;
    /** The modal is on screen, or on its way in or out. */
    isMounted: boolean;
    /** False while it leaves: it takes no more presses and no focus. */
    isActive: boolean;
    /** Escape, or the system's way back. */
    onRequestClose: () => void;
    /** Called once after the layer has gone. */
    onGone: () => void;
    /** The browser's way back closes the modal in place of the page. */
    shouldHandleNavigationBack: boolean;
    shouldCloseWhenBrowserNavigationChanged: boolean;
};
