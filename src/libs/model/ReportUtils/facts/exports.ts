import {CONST} from '@/CONST';
import {type ActionsOrList, getOriginalMessageOfType, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isExportIntegrationAction, isIntegrationMessageAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import type {Maybe, Report} from '@/types';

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

export function hasExportError(reportActions: ActionsOrList, report?: Maybe<Pick<Report, 'hasExportError'>>): boolean {
    return report?.hasExportError ?? listActions(reportActions).some(isIntegrationMessageAction);
}
