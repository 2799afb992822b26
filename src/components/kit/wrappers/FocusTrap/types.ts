import type {ReactNode} from 'react';

export type FocusTrapSettings = {
    /** False lets the focus go; true keeps it in, also on a page that is no panel. */
    active?: boolean;
    /** Elements outside the screen that belong to it: the focus may go there too. */
    containerElements?: ReadonlyArray<Element | null>;
    /** The trap stands beside the page, and takes the focus when somebody has opened it. */
    isOpenedByPress?: boolean;
};

/** For what covers the whole window. */
export const CLOSED_IN: FocusTrapSettings = {active: true};

export type FocusTrapForScreenProps = {
    settings?: FocusTrapSettings;
    children: ReactNode;
};
