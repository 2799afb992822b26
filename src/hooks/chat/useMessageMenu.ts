import {use} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {isArchivedNonExpenseReport} from '@/libs/model/ReportUtils';
import {showContextMenuForReport} from '@/libs/ui/ReportActionContextMenu';
import {ShowContextMenuContext} from './ShowContextMenuContext';

/** The long press of a part of a message that takes presses itself, and so keeps them from its row. */
export function useMessageMenu(): (event?: GestureResponderEvent) => void {
    const {anchor, onShowContextMenu, report, isReportArchived, action, checkIfContextMenuActive, isDisabled, shouldDisplayContextMenu} =
        use(ShowContextMenuContext);
    return (event) =>
        onShowContextMenu(() => {
            if (event && !isDisabled && shouldDisplayContextMenu) {
                showContextMenuForReport(
                    event,
                    anchor,
                    report?.reportID,
                    action,
                    checkIfContextMenuActive,
                    isArchivedNonExpenseReport(report, isReportArchived),
                );
            }
        });
}
