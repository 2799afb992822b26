/*
 * Gives a row its ref, its menu and the flags that tell what is open for it. The row opens the
 * menu with showMenu, and the parts of its message get the same anchor and action through
 * contextValue. Both ways report back through checkIfContextMenuActive.
 */
import {useRef, useState} from 'react';
import type {GestureResponderEvent, ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import type {ShowContextMenuContextValue} from '@/hooks/chat/ShowContextMenuContext';
import {isActiveReportAction, showContextMenu} from '@/libs/ui/ReportActionContextMenu';
import type {Report, ReportAction} from '@/types';

type RowMenuSettings = {
    action: ReportAction;
    report: Report;
    originalReportID: string;
    isReportArchived: boolean;
    isThreadReportParentAction: boolean;
    isDisabled: boolean;
};

const runAtOnce = (showMenu: () => void) => showMenu();

/** How a row and the parts of its message open the menu, and whether the menu or the emoji picker is open for it. */
export function useRowMenu({action, report, originalReportID, isReportArchived, isThreadReportParentAction, isDisabled}: RowMenuSettings) {
    const {reportActionID} = action;
    const rowRef = useRef<ViewInstance>(null);
    const [isMenuActive, setIsMenuActive] = useState(false);
    const [isEmojiPickerActive, setIsEmojiPickerActive] = useState(false);
    // Showing and hiding share this callback. It asks whether the open menu belongs to this action
    // instead of assuming it, so the flag is right after either event.
    const checkIfContextMenuActive = () => setIsMenuActive(isActiveReportAction(reportActionID));

    const showMenu = (event?: GestureResponderEvent) => {
        showContextMenu({
            type: CONST.CONTEXT_MENU_TYPES.REPORT_ACTION,
            event,
            selection: '',
            contextMenuAnchor: rowRef.current,
            report: {reportID: report.reportID, originalReportID},
            reportAction: {reportActionID, isThreadReportParentAction},
            callbacks: {onShow: checkIfContextMenuActive, onHide: checkIfContextMenuActive, setIsEmojiPickerActive},
        });
    };

    // The anchor looks up the ref when it is measured, not now, because the ref is still empty
    // during the first render.
    const contextValue: ShowContextMenuContextValue = {
        anchor: {measureInWindow: (callback) => rowRef.current?.measureInWindow(callback)},
        onShowContextMenu: runAtOnce,
        report,
        isReportArchived,
        action,
        checkIfContextMenuActive,
        isDisabled,
        shouldDisplayContextMenu: !isDisabled,
    };

    return {rowRef, contextValue, showMenu, isMenuActive, isEmojiPickerActive, setIsEmojiPickerActive, checkIfContextMenuActive};
}
