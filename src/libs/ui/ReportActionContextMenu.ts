import type {GestureResponderEvent} from 'react-native';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {getOriginalReportID} from '@/libs/model/ReportUtils';
import {canUseTouchScreen} from '@/platform/touchScreen';
import type {ReportAction, ValueOf} from '@/types';

/** The element that a menu opens from. */
export type ContextMenuAnchor = {measureInWindow?: (callback: (x: number, y: number, width: number, height: number) => void) => void} | null;

export type ShowContextMenuOptions = {
    type: ValueOf<typeof CONST.CONTEXT_MENU_TYPES>;
    /** Absent when a key or a button asks for the menu. */
    event?: GestureResponderEvent;
    /** The text or link that the menu is about; empty for a message or a chat. */
    selection: string;
    /** Where the menu stands when the event has no place. */
    contextMenuAnchor: ContextMenuAnchor;
    report?: {reportID?: string; originalReportID?: string; isArchivedRoom?: boolean; isHoravel?: boolean; isPinnedChat?: boolean; isUnreadChat?: boolean};
    reportAction?: {reportActionID?: string; draftMessage?: string; isThreadReportParentAction?: boolean};
    callbacks?: {onShow?: () => void; onHide?: () => void; setIsEmojiPickerActive?: (isActive: boolean) => void};
    /** Entries that are not offered. */
    disabledOptions?: readonly object[];
    /** A press on what opened the menu closes it. */
    shouldCloseOnTarget?: boolean;
    /** The menu always stands at its anchor, on the side that has room. */
    isOverflowMenu?: boolean;
    withoutOverlay?: boolean;
};

export type HideContextMenuOptions = {callbacks?: {onHide?: () => void}};

type DeleteModalArguments = [
    reportID: string | undefined,
    reportAction: ReportAction | undefined,
    shouldSetModalVisibility?: boolean,
    onConfirm?: () => void,
    onCancel?: () => void,
];

export type ContextMenuHandle = {
    /** Empty while no menu is open. Each opening has an ID of its own. */
    instanceIDRef: {readonly current: string};
    isContextMenuOpening: boolean;
    showContextMenu: (options: ShowContextMenuOptions) => void;
    hideContextMenu: (options?: HideContextMenuOptions) => void;
    isActiveReportAction: (reportActionID: string) => boolean;
    clearActiveReportAction: () => void;
    showDeleteModal: (...deleteArguments: DeleteModalArguments) => void;
    hideDeleteModal: () => void;
};

/** Long enough to read that something was copied. */
const HIDE_DELAY_MS = 800;

/** Set by the one context menu of the app while it is mounted. */
export const contextMenuRef: {current: ContextMenuHandle | null} = {current: null};

/** The menu comes after the first screen. Whoever is quicker gets it then. */
let awaited: ShowContextMenuOptions | undefined;

export function takeAwaitedMenu(): ShowContextMenuOptions | undefined {
    const options = awaited;
    awaited = undefined;
    return options;
}

export function hideContextMenu(shouldDelay = false, onHide?: () => void, options: HideContextMenuOptions = {}): void {
    awaited = undefined;
    const hide = () => contextMenuRef.current?.hideContextMenu({...options, callbacks: {...options.callbacks, onHide}});
    const instanceID = contextMenuRef.current?.instanceIDRef.current;
    if (!shouldDelay) {
        hide();
    } else if (instanceID !== undefined) {
        // By then the user may have closed this menu and opened another.
        startTimer(() => contextMenuRef.current?.instanceIDRef.current === instanceID && hide(), HIDE_DELAY_MS);
    }
}

/** Opens the menu of a long press, after one that is open has gone. */
export function showContextMenu(options: ShowContextMenuOptions): void {
    if (!contextMenuRef.current) {
        awaited = options;
        return;
    }
    const show = () => contextMenuRef.current?.showContextMenu(options);
    if (contextMenuRef.current?.instanceIDRef.current) {
        hideContextMenu(false, show);
    } else {
        show();
    }
}

export const isActiveReportAction = (reportActionID: string): boolean => contextMenuRef.current?.isActiveReportAction(reportActionID) ?? false;

export function clearActiveReportAction(): void {
    contextMenuRef.current?.clearActiveReportAction();
}

export function showDeleteModal(...deleteArguments: DeleteModalArguments): void {
    const [reportID] = deleteArguments;
    if (reportID) {
        contextMenuRef.current?.showDeleteModal(...deleteArguments);
    }
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function hideDeleteModal(): void {
    contextMenuRef.current?.hideDeleteModal();
}

/** Opens the menu of a message from one of its parts. A right click needs none of this: it reaches the row by itself. */
export function showContextMenuForReport(
    event: GestureResponderEvent,
    anchor: ContextMenuAnchor,
    reportID: string | undefined,
    action: ReportAction | undefined,
    checkIfContextMenuActive: () => void,
    isArchivedRoom = false,
): void {
    if (!canUseTouchScreen()) {
        return;
    }
    showContextMenu({
        type: CONST.CONTEXT_MENU_TYPES.REPORT_ACTION,
        event,
        selection: '',
        contextMenuAnchor: anchor,
        report: {reportID, originalReportID: reportID ? getOriginalReportID(reportID, action) : undefined, isArchivedRoom},
        reportAction: {reportActionID: action?.reportActionID},
        callbacks: {onShow: checkIfContextMenuActive, onHide: checkIfContextMenuActive},
    });
}
