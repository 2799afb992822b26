import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getLinkedTransactionID, getReportActionMessage, isCreatedTaskReportAction, isReportPreviewAction, listActions} from '@/libs/model/ReportActionsUtils';
import {getOriginalReportID} from '@/libs/model/ReportUtils';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getReport, getReportMetadata} from '@/libs/records/reports';
import type {Maybe, ReportAction} from '@/types';
import {mergeActionUpdate} from './actionUpdates';
import {deleteReport} from './deleteReport';
import {forgetFileOf} from './unsentFile';

const {REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;

/** What never reached the server goes with its error, and so does what it has brought along. */
function removeUnsentAction(reportID: string, action: ReportAction): void {
    forgetFileOf(action);
    const transactionID = getLinkedTransactionID(action);
    if (transactionID) {
        Korund.set(memberKey(TRANSACTION, transactionID), null);
    }
    if (transactionID && action.childReportID) {
        Korund.set(memberKey(REPORT, action.childReportID), null);
    }
    Korund.update([mergeActionUpdate(reportID, action.reportActionID, null)]);
    if (isReportPreviewAction(action) && getReportMetadata(action.childReportID)?.isOptimisticReport) {
        deleteReport(action.childReportID, true);
    }
    const taskReportID = getReportActionMessage(action)?.taskReportID;
    if (taskReportID && isCreatedTaskReportAction(action)) {
        deleteReport(taskReportID);
    }
}

/** Closes the errors of one action, or only those with the given keys. */
export function clearReportActionErrors(reportID: string | undefined, action: ReportAction, keys?: readonly string[]): void {
    const originalReportID = getOriginalReportID(reportID, action);
    if (!action.reportActionID || !originalReportID) {
        return;
    }
    if (action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD || action.isOptimisticAction) {
        removeUnsentAction(originalReportID, action);
        return;
    }
    const errors = keys ? Object.fromEntries(keys.map((key) => [key, null])) : null;
    Korund.update([mergeActionUpdate(originalReportID, action.reportActionID, {errors})]);
}

/**
 * Closes the errors of an action, and the same errors wherever a refusal has put them above and below it.
 *
 * @param skipped the direction that the walk has come from
 */
export function clearAllRelatedReportActionErrors(
    reportID: string | undefined,
    action: Maybe<ReportAction>,
    skipped?: 'parent' | 'child',
    givenKeys?: readonly string[],
): void {
    const keys = givenKeys ?? Object.keys(action?.errors ?? {});
    if (!action || keys.length === 0 || !reportID) {
        return;
    }
    const findSharedKeys = (related: Maybe<ReportAction>) => keys.filter((key) => related?.errors?.[key]);
    // Read first: the action may take its thread with it.
    const {parentReportID, parentReportActionID} = getReport(reportID) ?? {};
    const children = skipped === 'child' ? [] : listActions(getAllReportActions(action.childReportID));
    clearReportActionErrors(reportID, action, givenKeys);

    if (skipped !== 'parent') {
        const parentAction = getReportAction(parentReportID, parentReportActionID);
        clearAllRelatedReportActionErrors(parentReportID, parentAction, 'child', findSharedKeys(parentAction));
    }
    for (const child of children) {
        if (getReportAction(action.childReportID, child.reportActionID)) {
            clearAllRelatedReportActionErrors(action.childReportID, child, 'parent', findSharedKeys(child));
        }
    }
}
