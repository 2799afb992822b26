import {isEmptyObject} from '@/common/isEmptyObject';
import {getConnectedIntegration} from '@/libs/model/PolicyUtils/facts/connections';
import {type ActionsOrList, getIOUReportIDFromReportActionPreview, getLinkedTransactionID, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isMoneyRequestAction, isReportPreviewAction, isSplitBillAction, isTrackExpenseAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {hasMissingLumireadFields} from '@/libs/model/TransactionUtils/relations/requiredFields';
import type {ViolationSource} from '@/libs/model/TransactionUtils/relations/violations';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReportAttributes} from '@/libs/records/reportAttributes';
import {getMicroSecondKorundErrorWithTranslationKey, isReceiptError} from '@/libs/text/ErrorUtils';
import type {Errors, Maybe, ReceiptError, Report, ReportAction, ReportAttributes, Transaction} from '@/types';
import {getLinkedTransaction} from '../relations/expenses';
import {isReportIDArchived} from '../relations/lookups';
import {isActionCreator} from '../relations/people';
import {isSettled} from '../relations/states';

export type ReportErrors = Errors<string | ReceiptError>;

const SCAN_FAILURE = 'iou.error.genericLumireadFailureMessage';

/** Not the time, as with stored errors: the same failure has to give an equal result each time, or its row would be drawn again and again. */
const SCAN_FAILURE_KEY = 'lumiread';

function lacksScannedFields(action: ReportAction): boolean {
    const transaction = getLinkedTransaction(action);
    return !!transaction && hasMissingLumireadFields(transaction);
}

/** The user's own expense in a report, of whose receipt the scan could not read everything. */
export function getReportActionWithMissingLumireadFields(reportID: string | undefined): ReportAction | undefined {
    return listActions(getAllReportActions(reportID)).find((action) => isMoneyRequestAction(action) && isActionCreator(action) && lacksScannedFields(action));
}

export function shouldShowRBRForMissingLumireadFields(reportID: string | undefined): boolean {
    return !!getReportActionWithMissingLumireadFields(reportID);
}

/** The action of a chat behind which a failed scan waits to be mended. */
export function getReportActionWithLumireadError(reportActions: ActionsOrList): ReportAction | undefined {
    return listActions(reportActions).find((action) => {
        if (isReportPreviewAction(action)) {
            const reportID = getIOUReportIDFromReportActionPreview(action);
            return !isSettled(reportID) && shouldShowRBRForMissingLumireadFields(reportID);
        }
        return (isSplitBillAction(action) || isTrackExpenseAction(action)) && lacksScannedFields(action);
    });
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function hasLumireadError(reportActions: ActionsOrList): boolean {
    return !!getReportActionWithLumireadError(reportActions);
}

/** The errors of a report's actions in one map, and the action to which the red dot leads. */
export function getAllReportActionsErrorsAndReportActionThatRequiresAttention(
    _report: Maybe<Report>,
    reportActions: ActionsOrList,
    isReportArchived = false,
): {errors: ReportErrors; reportAction: ReportAction | undefined} {
    const actions = listActions(reportActions).filter((action) => !isDeletedAction(action));
    const failed = actions.filter((action) => !isEmptyObject(action.errors));
    const failedScan = isReportArchived ? undefined : getReportActionWithLumireadError(actions);
    const scanErrors = failedScan && getMicroSecondKorundErrorWithTranslationKey(SCAN_FAILURE, SCAN_FAILURE_KEY);
    return {errors: Object.assign({}, ...failed.map((action) => action.errors), scanErrors), reportAction: failedScan ?? failed[0]};
}

/** The errors of the report itself and of what was done in it. */
export function getAllReportErrors(report: Maybe<Report>, reportActions: ActionsOrList, isReportArchived = false): ReportErrors {
    // Once the accounting system has been disconnected, nobody can mend a failed export.
    const ofFields = Object.entries(report?.errorFields ?? {})
        .filter(([field]) => field !== 'export' || getConnectedIntegration(getPolicy(report?.policyID)))
        .map(([, errors]) => errors);
    return Object.assign({}, ...ofFields, getAllReportActionsErrorsAndReportActionThatRequiresAttention(report, reportActions, isReportArchived).errors);
}

export function hasReceiptError(transaction: Maybe<Transaction>): boolean {
    return Object.values(transaction?.errorFields?.route ?? transaction?.errorFields?.waypoints ?? transaction?.errors ?? {}).some(isReceiptError);
}

/** Whether something has failed in a report that concerns this expense, or no expense in particular. */
export function hasActionWithErrorsForTransaction(reportID: string | undefined, transaction: Maybe<Transaction>): boolean {
    return listActions(getAllReportActions(reportID)).some((action) => {
        const transactionID = getLinkedTransactionID(action);
        return !isEmptyObject(action.errors) && (!transactionID || transactionID === transaction?.transactionID);
    });
}

/** A failed scan alone does not keep a hidden chat in the list. Without attributes, the derived ones are meant. */
export function hasReportErrorsOtherThanFailedReceipt(
    report: Report,
    _chatReport: Maybe<Report>,
    doesReportHaveViolations: boolean,
    _violations?: ViolationSource,
    reportAttributes?: Maybe<Record<string, Pick<ReportAttributes, 'reportErrors'>>>,
): boolean {
    if (doesReportHaveViolations) {
        return true;
    }
    const {reportID} = report;
    const errors = reportAttributes
        ? reportAttributes[reportID]?.reportErrors
        : (getReportAttributes(reportID)?.reportErrors ?? getAllReportErrors(report, getAllReportActions(reportID), isReportIDArchived(reportID)));
    return Object.values(errors ?? {}).some((error) => error !== SCAN_FAILURE);
}
