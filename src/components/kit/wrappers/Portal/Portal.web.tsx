/*
 * Draws a portal's content into the page's body, in a fixed layer that lets the pointer through;
 * content that wants presses must turn pointer events on again for itself.
 */
import type {ReactNode} from 'react';
import {createPortal} from 'react-dom';

const LAYER = {position: 'fixed', inset: 0, display: 'flex', pointerEvents: 'none'} as const;
// Modals stand at 1000.
const BELOW_MODALS = 900;
const ABOVE_MODALS = 1100;

/** The browser's page is the host itself. */
export function PortalHost({children}: {children: ReactNode}) {
    return children;
}

export function Portal({children, isAboveModals = false}: {children: ReactNode; isAboveModals?: boolean}) {
    return createPortal(<div style={{...LAYER, zIndex: isAboveModals ? ABOVE_MODALS : BELOW_MODALS}}>{children}</div>, document.body);
}
