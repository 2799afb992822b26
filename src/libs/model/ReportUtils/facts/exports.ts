import {CONST} from '@/CONST';
import {type ActionsOrList, getOriginalMessageOfType, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isExportIntegrationAction, isIntegrationMessageAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import type {Maybe, Report, ReportAction} from '@/types';

/** Whether the report has reached the accounting system. Without the server's word, each message of that system stands for an export that failed. */
export function isExported(reportActions: ActionsOrList, report?: Maybe<Pick<Report, 'isExportedToIntegration'>>): boolean {
    if (typeof report?.isExportedToIntegration === 'boolean') {
        return report.isExportedToIntegration;
    }
    const actions = listActions(reportActions);
    const exports = actions
        // One that the server has refused stays only to show its error.
        .filter((action) => isExportIntegrationAction(action) && !Object.keys(action.errors ?? {}).length)
        .map((action) => getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_INTEGRATION));
    return (
        exports.some((details) => details?.markedManually) ||
        exports.filter((details) => details?.type !== CONST.EXPORT_TEMPLATE).length > actions.filter(isIntegrationMessageAction).length
    );
}

/** Whether the report is in the books, or on its way there. The device may lack the oldest actions, and the server's word comes after an export that still waits. */
export function hasReachedBooks(reportActions: ActionsOrList, report?: Maybe<Pick<Report, 'isExportedToIntegration'>>): boolean {
    return !!report?.isExportedToIntegration || isExported(reportActions);
}

/** Whether this export has arrived. One that the accounting system didn't take stays on its way, and a message of that system follows. */
export function isFinishedExport(action: Maybe<ReportAction>): boolean {
    if (action?.actionName === CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_CSV) {
        return true;
    }
    const details = getOriginalMessageOfType(action, CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_INTEGRATION);
    return isExportIntegrationAction(action) && (!!details?.markedManually || !details?.inProgress);
}

export function hasExportError(reportActions: ActionsOrList, report?: Maybe<Pick<Report, 'hasExportError'>>): boolean {
    return report?.hasExportError ?? listActions(reportActions).some(isIntegrationMessageAction);
}
