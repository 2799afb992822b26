import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {isMoneyRequestAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedParentAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {isOnHold, isScanning, wasNeverMade} from '@/libs/model/TransactionUtils/facts/states';
import {getPolicy} from '@/libs/records/policies';
import type {Maybe, Policy, Report, ReportAction, Transaction} from '@/types';
import {isInvoiceReport, isIOUReport, isMoneyRequestReport} from '../facts/kinds';
import {isProcessingReport} from '../facts/states';
import {isTrackExpenseReport} from '../relations/expenseKinds';
import {isLeftBehind} from '../relations/outstanding';
import {isActionCreator, isReportManager} from '../relations/people';
import {isReportFinished} from './expenseReports';

export type HoldRights = {canHoldRequest: boolean; canUnholdRequest: boolean};

export function canModifyHoldStatus(report: Maybe<Report>, reportAction: Maybe<ReportAction>): boolean {
    return (
        isMoneyRequestReport(report) &&
        (isActionCreator(reportAction) || isReportManager(report) || (!isIOUReport(report) && isPolicyAdmin(getPolicy(report?.policyID))))
    );
}

export function canHoldUnholdReportAction(
    report: Maybe<Report>,
    reportAction: Maybe<ReportAction>,
    holdReportAction: Maybe<ReportAction>,
    transaction: Maybe<Transaction>,
    policy: Maybe<Policy>,
): HoldRights {
    if (
        !report ||
        !isMoneyRequestAction(reportAction) ||
        isInvoiceReport(report) ||
        isLeftBehind(report) ||
        isReportFinished(report) ||
        isDeletedParentAction(reportAction)
    ) {
        return {canHoldRequest: false, canUnholdRequest: false};
    }
    const isAuthor = isActionCreator(reportAction);
    if (!isOnHold(transaction)) {
        const canBeHeld = !isScanning(transaction) && !wasNeverMade(transaction);
        const canHoldRequest = canModifyHoldStatus(report, reportAction) && canBeHeld && (isAuthor || isProcessingReport(report));
        return {canHoldRequest, canUnholdRequest: false};
    }
    const hasHeld = isActionCreator(holdReportAction);
    const canUnholdRequest = isIOUReport(report)
        ? hasHeld
        : !isTrackExpenseReport(report) && (isPolicyAdmin(policy) || (isAuthor && hasHeld) || isReportManager(report));
    return {canHoldRequest: false, canUnholdRequest};
}
