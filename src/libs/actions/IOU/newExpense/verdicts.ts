import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {ANY_ADMIN, buildNextStepNew, buildOptimisticNextStep, findAwaitedAccountID} from '@/libs/model/NextStepUtils';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {judgeExpense, readCircumstances, readWorkspaceRules} from '@/libs/model/ViolationsUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {Permissions} from '@/libs/records/Permissions';
import {getPolicy} from '@/libs/records/policies';
import {getReportsOfChat} from '@/libs/records/reports';
import {getReportTransactions, getStoredViolations} from '@/libs/records/transactions';
import type {NextStep, Policy, Report, Transaction, TransactionViolations} from '@/types';
import type {NewExpenseOptions} from './types';

/** What the workspace has against the expense. */
export function findViolations({destination, policyParams}: NewExpenseOptions, transaction: Transaction, report: Report | undefined): TransactionViolations {
    const {policy} = destination;
    const before = getStoredViolations(transaction.transactionID) ?? [];
    if (!policy || !report) {
        return before;
    }
    return judgeExpense({...readWorkspaceRules(policy, policyParams), ...readCircumstances(report, transaction), transaction}, before);
}

export const isBlocking = (violations: TransactionViolations = []) => violations.some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION);

/** Both forms of the next step. A report that is under way stays with its approver. */
export function predictNextStep(report: Report, policy: Policy | undefined, hasViolations: () => boolean) {
    const predictedNextStatus = report.statusNum ?? CONST.REPORT.STATUS_NUM.OPEN;
    const options = {
        report,
        policy,
        predictedNextStatus,
        bypassNextApproverID: report.managerID ?? undefined,
        hasViolations: predictedNextStatus === CONST.REPORT.STATUS_NUM.OPEN && hasViolations(),
        isASAPSubmitBetaEnabled: Permissions.isBetaEnabled(CONST.BETAS.ASAP_SUBMIT, Korund.get(KORUNDKEYS.BETAS)),
    };
    return {keyed: buildOptimisticNextStep(options) ?? undefined, inParts: buildNextStepNew(options)};
}

export function findNextStep({destination}: NewExpenseOptions, report: Report, violations: TransactionViolations) {
    const hasEarlierViolations = () => getReportTransactions(report.reportID).some(({transactionID}) => isBlocking(getStoredViolations(transactionID)));
    return predictNextStep(report, destination.policy, () => isBlocking(violations) || hasEarlierViolations());
}

export function setNextStepUpdate(reportID: string, nextStep: NextStep | null): KorundUpdate {
    return setUpdate(memberKey(KORUNDKEYS.COLLECTION.NEXT_STEP, reportID), nextStep);
}

/** Whether the user, as the one whose turn it is or as any admin, has to go on with a report. */
export function waitsForUser(report: Report | undefined): boolean {
    const awaitedID = report && findAwaitedAccountID(report);
    return awaitedID === ANY_ADMIN ? isPolicyAdmin(getPolicy(report?.policyID)) : !!awaitedID && awaitedID === getCurrentUserAccountID();
}

/** Whether some report of the chat waits for the user once this one has changed. The others are asked only when this one has stopped waiting. */
export function isUserAwaited(chat: Report, report: Report, before: Report | undefined): boolean {
    if (waitsForUser(report)) {
        return true;
    }
    return waitsForUser(before)
        ? getReportsOfChat(chat.reportID).some((other) => other.reportID !== report.reportID && waitsForUser(other))
        : !!chat.hasOutstandingChildRequest;
}
