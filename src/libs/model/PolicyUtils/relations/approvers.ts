import {getAccountIDsByLogins} from '@/libs/model/PersonalDetailsUtils/relations/lookups';
import {sortTransactions} from '@/libs/model/TransactionUtils/facts/states';
import {getPersonalDetail} from '@/libs/records/people';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Maybe, Policy, Report, Transaction} from '@/types';
import {getManagerLogin, getRuleApproversOfTransactions, getSubmitToLogin} from '../facts/approvers';

type OwnedReport = Maybe<Partial<Pick<Report, 'ownerAccountID' | 'reportID'>>>;

const NO_APPROVER = -1;

const getOwnerLogin = (report: OwnedReport) => getPersonalDetail(report?.ownerAccountID)?.login ?? '';
const toAccountID = (login: string) => (login ? (getAccountIDsByLogins([login])[0] ?? NO_APPROVER) : NO_APPROVER);

/** Most workspaces have no rules, and then the report's expenses need not be read. */
function getExpensesForRules(policy: Maybe<Policy>, report: OwnedReport): Transaction[] {
    return policy?.rules?.approvalRules?.length ? sortTransactions(getReportTransactions(report?.reportID)) : [];
}

/**
 * The logins that the workspace's rules name for the report's categories, then for its tags.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getRuleApprovers(policy: Maybe<Policy>, report: OwnedReport): string[] {
    return getRuleApproversOfTransactions(policy, getExpensesForRules(policy, report));
}

/** The first approver of the report's owner, rules aside. Empty when there is none. */
export function getManagerAccountEmail(policy: Maybe<Policy>, report: OwnedReport): string {
    return getManagerLogin(policy, getOwnerLogin(report));
}

/** -1 when there is none. */
export function getManagerAccountID(policy: Maybe<Policy>, report: OwnedReport): number {
    return toAccountID(getManagerAccountEmail(policy, report));
}

/** To whom the report goes first. -1 when there is nobody. */
export function getSubmitToAccountID(policy: Maybe<Policy>, report: OwnedReport): number {
    return toAccountID(getSubmitToLogin(policy, getOwnerLogin(report), getExpensesForRules(policy, report)));
}
