import type {ReactNode} from 'react';

export type FocusTrapSettings = {
    /** False lets the focus go; true keeps it in, also on a page that is no panel. */
    active?: boolean;
    /** Elements outside the screen that belong to it: the focus may go there too. */
    containerElements?: ReadonlyArray<Element | null>;
};

export type FocusTrapForScreenProps = {
    settings?: FocusTrapSettings;
    children: ReactNode;
};
