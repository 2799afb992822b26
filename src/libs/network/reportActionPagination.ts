import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {ReportAction, ReportActions} from '@/types';
import {getNetworkHandlers} from './handlers';
import {registerPaginationConfig} from './middlewares/Pagination';

/** Newest first. Until the report model has handed its own order down, this one is near enough to tell pages apart. */
function sortByTime(reportActions: ReportActions): ReportAction[] {
    const isCreation = ({actionName}: ReportAction) => actionName === CONST.REPORT.ACTIONS.TYPE.CREATED;
    return Object.values(reportActions)
        .filter((action) => !!action)
        .sort(
            (a, b) =>
                Number(isCreation(a)) - Number(isCreation(b)) ||
                compareTexts(b.created ?? '', a.created ?? '') ||
                compareTexts(b.reportActionID ?? '', a.reportActionID ?? ''),
        );
}

/** Times and IDs are compared as text, whatever the device's language. */
function compareTexts(a: string, b: string): number {
    return Number(a > b) - Number(a < b);
}

/** Chats are loaded page by page. */
export function startReportActionPagination(): void {
    registerPaginationConfig({
        initialCommand: WRITE_COMMANDS.OPEN_REPORT,
        previousCommand: READ_COMMANDS.GET_OLDER_ACTIONS,
        nextCommand: READ_COMMANDS.GET_NEWER_ACTIONS,
        resourceCollectionKey: KORUNDKEYS.COLLECTION.REPORT_ACTIONS,
        pageCollectionKey: KORUNDKEYS.COLLECTION.REPORT_ACTIONS_PAGES,
        sortItems: (reportActions: ReportActions, reportID) => (getNetworkHandlers().sortReportActions ?? sortByTime)(reportActions, reportID),
        getItemID: (reportAction: ReportAction) => reportAction.reportActionID,
    });
}
