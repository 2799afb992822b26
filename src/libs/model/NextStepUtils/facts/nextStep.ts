/** Who has to do what next. It is the same for everybody who sees the report, and the local server works it out with this too. */

import {addMonths} from 'date-fns/addMonths';
import {format} from 'date-fns/format';
import {getDaysInMonth} from 'date-fns/getDaysInMonth';
import {parseISO} from 'date-fns/parseISO';
import {setDate} from 'date-fns/setDate';
import {CONST} from '@/CONST';
import {
    arePaymentsEnabled,
    getCorrectedAutoReportingFrequency,
    isInstantSubmitEnabled,
    isSubmissionAutomatic,
    isSubmitAndClose,
} from '@/libs/model/PolicyUtils/facts/workflow';
import {hadApprovers} from '@/libs/model/ReportUtils/facts/approval';
import {listMissingFields} from '@/libs/model/ReportUtils/facts/reportFields';
import type {AutoReportingFrequency, Maybe, Policy, Report, ReportNextStep, ReportStatusNum} from '@/types';

/** In place of an account: any admin of the workspace. */
export const ANY_ADMIN = -1;

/** Of whom something is wanted. What is submitted by itself waits for nobody. */
export function findAwaitedAccountID({nextStep}: Pick<Report, 'nextStep'>): number | undefined {
    return nextStep?.messageKey === 'waitingForAutomaticSubmit' ? undefined : nextStep?.actorAccountID;
}

export type NextStepKey =
    | 'noFurtherAction'
    | 'waitingForAutomaticSubmit'
    | 'waitingToAddBankAccount'
    | 'waitingToAddExpenses'
    | 'waitingToApprove'
    | 'waitingToFixIssues'
    | 'waitingToPay'
    | 'waitingToSubmit';

export type DecidedNextStep = ReportNextStep & {messageKey: NextStepKey};

export type ReportSituation = {
    report: Report;
    policy: Maybe<Policy>;
    statusNum: ReportStatusNum;
    /** Whose approval a submitted report waits for. */
    approverAccountID?: number;
    /** The one member who pays, where the workspace has named one. */
    reimburserAccountID?: number;
    hasViolations?: boolean;
    shouldFixViolations?: boolean;
    /** A report that was taken back is not submitted by the schedule. */
    isReopen?: boolean;
    /** The report's workspace is gone. */
    isArchived?: boolean;
    /** The day where the report's owner lives: their workspace submits by that. */
    today: string;
};

const {ICONS} = CONST.NEXT_STEP;
const {STATUS_NUM} = CONST.REPORT;
const {AUTO_REPORTING_FREQUENCIES: FREQUENCIES, AUTO_REPORTING_OFFSET} = CONST.POLICY;

const DONE: DecidedNextStep = {messageKey: 'noFurtherAction', icon: ICONS.CHECKMARK};

const ETA_KEYS: Readonly<Partial<Record<AutoReportingFrequency, string>>> = {
    [FREQUENCIES.INSTANT]: 'shortly',
    [FREQUENCIES.IMMEDIATE]: 'today',
    [FREQUENCIES.WEEKLY]: 'endOfWeek',
    [FREQUENCIES.SEMI_MONTHLY]: 'semiMonthly',
    [FREQUENCIES.TRIP]: 'endOfTrip',
};

function waitFor(accountID: Maybe<number>, messageKey: NextStepKey): DecidedNextStep {
    return {messageKey, icon: ICONS.HOURGLASS, actorAccountID: accountID || ANY_ADMIN};
}

function getMonthlyEta(offset: Policy['autoReportingOffset'], today: string): ReportNextStep['eta'] {
    if (offset === AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH || offset === AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH) {
        return {etaKey: offset};
    }
    const [day, date] = [Number(offset) || 1, parseISO(today)];
    const month = day < date.getDate() ? addMonths(date, 1) : date;
    return {dateTime: format(setDate(month, Math.min(day, getDaysInMonth(month))), CONST.DATE.FNS_FORMAT_STRING)};
}

/** When the workspace submits open reports by itself. Nothing where people do it. */
function getSubmissionEta(policy: Maybe<Policy>, today: string): ReportNextStep['eta'] {
    const frequency = getCorrectedAutoReportingFrequency(policy);
    if (!frequency || !isSubmissionAutomatic(policy)) {
        return undefined;
    }
    const etaKey = ETA_KEYS[frequency];
    return frequency === FREQUENCIES.MONTHLY ? getMonthlyEta(policy?.autoReportingOffset, today) : etaKey ? {etaKey} : undefined;
}

function decideForOpenReport({report, policy, hasViolations, shouldFixViolations, isReopen, today}: ReportSituation): DecidedNextStep {
    const owner = report.ownerAccountID;
    const wasTakenBack = isReopen || report.hasReportBeenReopened || report.hasReportBeenRetracted;
    const eta = wasTakenBack ? undefined : getSubmissionEta(policy, today);
    // The schedule passes over reports with violations and those that lack something. By hand they can still be submitted.
    const isPassedOver = hasViolations || (!isInstantSubmitEnabled(policy) && listMissingFields(report, policy).length > 0);
    if (shouldFixViolations || (eta && isPassedOver)) {
        return waitFor(owner, 'waitingToFixIssues');
    }
    if (!isReopen && !report.total && !report.transactionCount) {
        return waitFor(owner, 'waitingToAddExpenses');
    }
    return eta ? {...waitFor(owner, 'waitingForAutomaticSubmit'), eta} : waitFor(owner, 'waitingToSubmit');
}

function decideAboutPayment({report, policy, reimburserAccountID}: ReportSituation): DecidedNextStep {
    // Totals of expense reports are stored the other way round.
    const isOwed = (report.total ?? 0) - (report.nonReimbursableTotal ?? 0) < 0;
    return isOwed && arePaymentsEnabled(policy) ? waitFor(reimburserAccountID, 'waitingToPay') : DONE;
}

export function decideNextStep(situation: ReportSituation): DecidedNextStep {
    const {report, policy, statusNum, approverAccountID} = situation;
    if (report.isWaitingOnBankAccount && statusNum !== STATUS_NUM.OPEN) {
        return waitFor(report.ownerAccountID, 'waitingToAddBankAccount');
    }
    if (statusNum === STATUS_NUM.REIMBURSED || situation.isArchived) {
        return DONE;
    }
    if (report.type === CONST.REPORT.TYPE.IOU || report.type === CONST.REPORT.TYPE.INVOICE) {
        return report.total && statusNum !== STATUS_NUM.CLOSED ? waitFor(report.managerID, 'waitingToPay') : DONE;
    }
    if (statusNum === STATUS_NUM.OPEN) {
        return decideForOpenReport(situation);
    }
    const waitsForApproval = statusNum === STATUS_NUM.SUBMITTED && hadApprovers(report);
    if (statusNum === STATUS_NUM.APPROVED || (isSubmitAndClose(policy) && !waitsForApproval)) {
        return decideAboutPayment(situation);
    }
    return statusNum === STATUS_NUM.SUBMITTED ? waitFor(approverAccountID, 'waitingToApprove') : DONE;
}
