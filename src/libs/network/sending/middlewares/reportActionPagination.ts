import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getSortedReportActionsForDisplay} from '@/libs/model/ReportActionsUtils';
import type {ReportAction, ReportActions} from '@/types';
import {registerPaginationConfig} from './Pagination';

/** Chats are loaded page by page. */
export function startReportActionPagination(): void {
    registerPaginationConfig({
        initialCommand: WRITE_COMMANDS.OPEN_REPORT,
        previousCommand: READ_COMMANDS.GET_OLDER_ACTIONS,
        nextCommand: READ_COMMANDS.GET_NEWER_ACTIONS,
        resourceCollectionKey: KORUNDKEYS.COLLECTION.REPORT_ACTIONS,
        pageCollectionKey: KORUNDKEYS.COLLECTION.REPORT_ACTIONS_PAGES,
        // Pages are told apart by all of their actions, also by those that nobody sees.
        sortItems: (reportActions: ReportActions) => getSortedReportActionsForDisplay(reportActions, true, true),
        getItemID: (reportAction: ReportAction) => reportAction.reportActionID,
    });
}
