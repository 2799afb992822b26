import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getApprovalChainLogins} from '@/libs/model/PolicyUtils/facts/approvalChain';
import {getAmountToApprove} from '@/libs/model/ReportUtils/facts/expenses';
import {sortTransactions} from '@/libs/model/TransactionUtils/facts/states';
import type {Policy, Report, Transaction} from '@/types';
import type {Records} from '../Records';
import {canConvert, convert} from './exchangeRates';
import {policyOf} from './moneyReports';

const {STATUS_NUM, TYPE} = CONST.REPORT;

/** In the currency of the workspace's limits. A report that was begun in another one has kept that one's. Without an exchange rate it is over all of them. */
export function getSize(report: Report, {outputCurrency}: Policy): number {
    const {currency = outputCurrency} = report;
    return canConvert(currency, outputCurrency) ? convert(getAmountToApprove(report), currency, outputCurrency) : Number.POSITIVE_INFINITY;
}

/** Who has to approve a report, by the present settings. */
export function getApprovalChain({store}: Pick<Records, 'store'>, policy: Policy, report: Report, expenses: readonly Transaction[]): string[] {
    const {login} = store.accounts.get(report.ownerAccountID ?? 0);
    return getApprovalChainLogins(policy, login, sortTransactions(expenses), getSize(report, policy), Object.keys(report.approvals ?? {}));
}

/** Who has yet to approve a submitted report: by the present settings, and then whoever had to when it was submitted. */
export function listMissingApprovals({store}: Pick<Records, 'store'>, report: Report): string[] {
    const policy = store.getPolicy(report.policyID ?? '');
    if (!policy) {
        return [];
    }
    const given = report.approvals ?? {};
    const expenses = store.listTransactionsOfReport(report.reportID).flatMap((transactionID) => store.getTransaction(transactionID) ?? []);
    const wanted = new Set([...getApprovalChain({store}, policy, report, expenses), ...Object.keys(given)]);
    const barred = policy.preventSelfApproval ? store.accounts.get(report.ownerAccountID ?? 0).login : undefined;
    return [...wanted].filter((login) => !given[login] && policy.employeeList?.[login] && login !== barred);
}

/** Notes who has to approve a report as soon as it is submitted, so that a later change of the workflow takes none of them away. */
export function refreshApprovals(records: Records, report: Report, expenses: readonly Transaction[]): Report {
    const {approvals: before, reportID, statusNum, type} = report;
    const policy = policyOf(records, report);
    if (type !== TYPE.EXPENSE || !policy || statusNum !== (before ? STATUS_NUM.OPEN : STATUS_NUM.SUBMITTED)) {
        return report;
    }
    const chain = before ? [] : getApprovalChain(records, policy, report, expenses);
    const approvals = chain.length > 0 ? Object.fromEntries(chain.map((login) => [login, false])) : null;
    if (approvals || before) {
        records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {approvals});
    }
    return {...report, approvals};
}
