/*
 * Tells a step whether to show "not found" because its expense may not be edited. The hook asks
 * `canEdit` only for the action `EDIT`; other actions give false at once. `canEdit` then has a
 * rule of its own for split rows, bills and ordinary expenses, which differ in where their report
 * action is found.
 */
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {isMoneyRequestAction, wasActionTakenByCurrentUser} from '@/libs/model/ReportActionsUtils';
import {canEditMoneyRequest} from '@/libs/model/ReportUtils';
import {areRequiredFieldsEmpty} from '@/libs/model/TransactionUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Maybe, Report, Transaction} from '@/types';

const {ACTION, TYPE} = CONST.IOU;

function canEdit(iouType: string, reportActionID: string | undefined, report: Maybe<Report>, transaction: Maybe<Transaction>): boolean {
    // A row of a split is looked up in its split draft alone, so having found it is enough.
    if (iouType === TYPE.SPLIT_EXPENSE) {
        return !!transaction;
    }
    if (iouType === TYPE.SPLIT) {
        // The saved bill counts: what has been filled in since can be changed until it is sent
        const bill = getTransaction(transaction?.transactionID) ?? transaction;
        // A bill is opened from the chat that holds its action, so the action is sought in
        // `report` itself and the ID of the address comes first.
        const billAction = getReportAction(report?.reportID, reportActionID || report?.parentReportActionID);
        return wasActionTakenByCurrentUser(billAction) && areRequiredFieldsEmpty(bill, report);
    }
    // Here `report` is the thread, so the action lies in its parent report. The thread's own link
    // to it comes first, and the ID of the address only fills in when that is missing.
    const expenseAction = getReportAction(report?.parentReportID, report?.parentReportActionID || reportActionID);
    return (
        isMoneyRequestAction(expenseAction) &&
        canEditMoneyRequest(expenseAction, false, getReport(transaction?.reportID), getPolicy(report?.policyID), transaction)
    );
}

/** Whether a step was opened to change an expense that the user may not change. */
export function useShowNotFoundPageInIOUStep(
    action: string,
    iouType: string,
    reportActionID: string | undefined,
    report: Maybe<Report>,
    transaction: Maybe<Transaction>,
): boolean {
    return useComputed(
        () => action === ACTION.EDIT && !canEdit(iouType, reportActionID, report, transaction),
        [action, iouType, reportActionID, report, transaction],
    );
}
