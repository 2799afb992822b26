import {CONST} from '@/CONST';
import {REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import {isMerchantMissing} from '@/libs/model/TransactionUtils/facts/states';
import type {Policy, Report} from '@/types';
import {buildEvent} from '../../builders';
import {getNextTime} from '../../chats/chats';
import type {Records} from '../../Records';
import {buildStepAction} from '../expenseReports';
import {toStoredAmount} from '../moneyReports';
import {getSize} from '../reportApprovals';
import {listExpenses} from '../reportPlaces';
import {isPartOfLargePurchase} from '../wholePurchases';
import {hasProblems, isQuestioned, isUnsettled, lacksFields} from './doubts';
import {getLimitsSince} from './limits';
import {takeStep} from './takeStep';

const {ACTIONS} = CONST.REPORT;

/** Some are picked for somebody to look at, whatever they come to. */
function isAudited(records: Records, report: Report, {autoApproval}: Policy, now: string): boolean {
    const {SELECTED_FOR_RANDOM_AUDIT} = ACTIONS.TYPE;
    // Submitting it again is no second try.
    if (records.store.actions.listNamed(report.reportID, SELECTED_FOR_RANDOM_AUDIT).length > 0) {
        return true;
    }
    if (Math.random() >= (autoApproval?.auditRate ?? CONST.POLICY.RANDOM_AUDIT_DEFAULT_PERCENTAGE)) {
        return false;
    }
    const created = getNextTime(records, report.reportID, now);
    records.addAction(report.reportID, buildEvent(created, report.managerID ?? 0, SELECTED_FOR_RANDOM_AUDIT, 'randomly selected for review', {}));
    return true;
}

export function approveByItself(records: Records, report: Report, policy: Policy, now: string): void {
    const {store} = records;
    const expenses = listExpenses(store, report.reportID);
    const limit = getLimitsSince(store, policy, report.submitted).approval;
    const isSmall = toStoredAmount(report, report.total ?? 0) >= 0 && getSize(report, policy) < limit;
    // Whoever has left can't correct anything any more.
    const isOwnerThere = !!store.getPolicyRole(policy.id, report.ownerAccountID ?? 0);
    if (
        !isSmall ||
        !isOwnerThere ||
        expenses.length === 0 ||
        expenses.some((expense) => isUnsettled(records, expense) || isMerchantMissing(expense)) ||
        hasProblems(records, expenses) ||
        lacksFields(records, report) ||
        isQuestioned(records, report, expenses) ||
        expenses.some((expense) => isPartOfLargePurchase(store, report, policy, expense, limit, now)) ||
        isAudited(records, report, policy, now)
    ) {
        return;
    }
    const created = getNextTime(records, report.reportID, now);
    const action = buildStepAction(ACTIONS.TYPE.APPROVED, report.managerID ?? 0, created, report);
    takeStep(records, report, {...REPORT_STATE.APPROVED, approved: now}, action, {automaticAction: true});
}
