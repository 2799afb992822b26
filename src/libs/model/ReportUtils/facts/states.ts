import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {Errors, Maybe, Report, ReportAction, ReportNameValuePairs} from '@/types';
import {isExpenseReport, isInvoiceReport, isMoneyRequestReport} from './kinds';

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;

/** The origin that the server notes on a report which its scheduled submission has split off another. */
const HARVEST_ORIGIN = 'harvest';

type WithState = Maybe<Pick<Report, 'stateNum' | 'statusNum'>>;

export function isOpenReport(report: WithState): boolean {
    return report?.stateNum === STATE_NUM.OPEN && report.statusNum === STATUS_NUM.OPEN;
}

export function isOpenExpenseReport(report: Maybe<Report>): boolean {
    return isExpenseReport(report) && isOpenReport(report);
}

export function isOpenInvoiceReport(report: Maybe<Report>): boolean {
    return isInvoiceReport(report) && report?.statusNum === STATUS_NUM.OPEN;
}

/** Submitted, and waiting for approval or payment. */
export function isProcessingReport(report: WithState): boolean {
    return report?.stateNum === STATE_NUM.SUBMITTED && report.statusNum === STATUS_NUM.SUBMITTED;
}

export function isClosedReport(report: WithState): boolean {
    return report?.statusNum === STATUS_NUM.CLOSED;
}

/** Approved, and neither closed nor paid since. Without the report, the action that it hangs from knows its state. */
export function isReportApproved({report, parentReportAction}: {report?: WithState; parentReportAction?: Maybe<ReportAction>}): boolean {
    return report
        ? report.stateNum === STATE_NUM.APPROVED && report.statusNum === STATUS_NUM.APPROVED
        : parentReportAction?.childStateNum === STATE_NUM.APPROVED && parentReportAction.childStatusNum === STATUS_NUM.APPROVED;
}

/** A payment that waits for the payee's bank account leaves the report approved, so it does not count. */
export function isPaid(report: WithState): boolean {
    return report?.statusNum === STATUS_NUM.REIMBURSED;
}

/** Approved or paid: what was in it has been agreed to. */
export function isAcceptedReport(report: WithState): boolean {
    return isPaid(report) || report?.statusNum === STATUS_NUM.APPROVED;
}

/** Nobody has anything more to mend in it, so later rules don't hold for it. */
export function isFinishedReport(report: WithState): boolean {
    return isAcceptedReport(report) || isClosedReport(report);
}

/**
 * How far a report has come, as people read it. A payment that waits for somebody to add a bank account hasn't reached them, so until then
 * their report is approved, or a debt between two people outstanding.
 */
export function getShownState(
    report: Maybe<Pick<Report, 'isWaitingOnBankAccount' | 'stateNum' | 'statusNum' | 'type'>>,
): Pick<Report, 'stateNum' | 'statusNum'> {
    if (!report?.isWaitingOnBankAccount || !isPaid(report)) {
        return {stateNum: report?.stateNum, statusNum: report?.statusNum};
    }
    return report.type === CONST.REPORT.TYPE.IOU
        ? {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED}
        : {stateNum: STATE_NUM.APPROVED, statusNum: STATUS_NUM.APPROVED};
}

/** Marked as paid elsewhere. A payment through the app moves the state on as well. */
export function isReportManuallyReimbursed(report: WithState): boolean {
    return report?.stateNum === STATE_NUM.APPROVED && isPaid(report);
}

export function canBeExported(report: Maybe<Report>): boolean {
    return isExpenseReport(report) && (isReportApproved({report}) || isClosedReport(report) || isPaid(report));
}

export function isArchivedReport(nameValuePairs: Maybe<Pick<ReportNameValuePairs, 'private_isArchived'>>): boolean {
    return !!nameValuePairs?.private_isArchived;
}

/** Expense reports are never left for good: whoever archives their chat still has to settle them. */
export function isArchivedNonExpenseReport(report: Maybe<Report>, isArchived = false): boolean {
    return !!report && isArchived && !isMoneyRequestReport(report);
}

export function isHarvestCreatedExpenseReport(origin: Maybe<string>, originalID: Maybe<string>): boolean {
    return origin === HARVEST_ORIGIN && !!originalID;
}

/** An expense report goes with its preview, so the mark may be on either. */
export function isReportPendingDeletion(report: Maybe<Pick<Report, 'pendingAction' | 'pendingFields'>>): boolean {
    return [report?.pendingAction, report?.pendingFields?.preview].includes(CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE);
}

/** Why the server would not make a report that the device shows already. */
export function getCreationReportErrors(report: Maybe<Report>): Errors | undefined {
    const {addWorkspaceRoom, createChat, createReport} = report?.errorFields ?? {};
    return addWorkspaceRoom ?? createChat ?? createReport ?? undefined;
}

/** The server doesn't know a report that it has refused to make either. That one stays in sight: it holds the reason, and perhaps a receipt. */
export function isReportNotFound(report: Maybe<Report>): boolean {
    return !!report?.errorFields?.notFound && !getCreationReportErrors(report);
}

/** The word for a status in a report's title. Everybody sees the same title, so it is English. */
export function getHumanReadableStatus(statusNum: number): string {
    const name = Object.entries(STATUS_NUM).find(([, value]) => value === statusNum)?.[0];
    return name ? Str.UCFirst(name.toLowerCase()) : 'Unknown';
}
