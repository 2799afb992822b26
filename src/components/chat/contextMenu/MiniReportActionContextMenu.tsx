/*
 * Shows the small form of the message menu and lets it open the full one. The list comes from a
 * module that is loaded late, and it receives the message's identifiers as one target. Its
 * overflow button hands an anchor to openOverflowMenu, which calls showContextMenu for the same
 * message.
 */
import {useMemo} from 'react';
import {CONST} from '@/CONST';
import {useLateModule} from '@/hooks/react/useLateModule';
import {type ContextMenuAnchor, showContextMenu} from '@/libs/ui/ReportActionContextMenu';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {lateMenu} from './lateMenu';

const {REPORT_ACTION} = CONST.CONTEXT_MENU_TYPES;

type MiniReportActionContextMenuProps = {
    reportID: string;
    originalReportID: string;
    reportActionID: string;
    isThreadReportParentAction: boolean;
    /**
     * Called both when the full menu appears and when it goes, so it has to find out for itself
     * which of the two is the case.
     */
    checkIfContextMenuActive: () => void;
    setIsEmojiPickerActive: (isActive: boolean) => void;
};

/** The bar at the upper right of a message. A row mounts it only while it has the pointer, the keyboard or its menu. */
export function MiniReportActionContextMenu({
    reportID,
    originalReportID,
    reportActionID,
    isThreadReportParentAction,
    checkIfContextMenuActive,
    setIsEmojiPickerActive,
}: MiniReportActionContextMenuProps) {
    const List = useLateModule(lateMenu)?.ReportActionContextMenuList;
    // Keeps the same object between drawings until one of the identifiers changes.
    const target = useMemo(
        () => ({type: REPORT_ACTION, reportID, originalReportID, reportActionID, isThreadReportParentAction}),
        [reportID, originalReportID, reportActionID, isThreadReportParentAction],
    );

    const openOverflowMenu = (anchor: ContextMenuAnchor) =>
        showContextMenu({
            type: REPORT_ACTION,
            selection: '',
            contextMenuAnchor: anchor,
            report: {reportID, originalReportID},
            reportAction: {reportActionID, isThreadReportParentAction},
            callbacks: {onShow: checkIfContextMenuActive, onHide: checkIfContextMenuActive, setIsEmojiPickerActive},
            isOverflowMenu: true,
        });

    // Nothing is drawn until the module has arrived, nor where a touch screen can be used.
    return List && !canUseTouchScreen() ? (
        <List isMini target={target} openOverflowMenu={openOverflowMenu} setIsEmojiPickerActive={setIsEmojiPickerActive} />
    ) : null;
}
