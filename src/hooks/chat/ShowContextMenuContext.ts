import {createContext} from 'react';
import type {ContextMenuAnchor} from '@/libs/ui/ReportActionContextMenu';
import type {Report, ReportAction} from '@/types';

export type ShowContextMenuContextValue = {
    anchor: ContextMenuAnchor;
    /** The row's gate: it runs the function that opens the menu when it is ready for that. */
    onShowContextMenu: (showMenu: () => void) => void;
    report: Report | undefined;
    isReportArchived: boolean;
    action: ReportAction | undefined;
    transactionThreadReport?: Report;
    /** Runs when the menu shows and when it hides. */
    checkIfContextMenuActive: () => void;
    isDisabled: boolean;
    shouldDisplayContextMenu: boolean;
};

/** What a row tells the parts of its message. Outside a row they open no menu. */
export const ShowContextMenuContext = createContext<ShowContextMenuContextValue>({
    anchor: null,
    onShowContextMenu: (showMenu) => showMenu(),
    report: undefined,
    isReportArchived: false,
    action: undefined,
    checkIfContextMenuActive: () => {},
    isDisabled: true,
    shouldDisplayContextMenu: true,
});
