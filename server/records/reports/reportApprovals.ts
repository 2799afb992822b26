import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {getApprovalChainLogins} from '@/libs/model/PolicyUtils/facts/approvalChain';
import {getAmountToApprove} from '@/libs/model/ReportUtils/facts/expenses';
import {sortTransactions} from '@/libs/model/TransactionUtils/facts/states';
import type {Report, Transaction} from '@/types';
import type {Records} from '../Records';
import {convert} from './exchangeRates';
import {policyOf} from './moneyReports';

const {STATUS_NUM, TYPE} = CONST.REPORT;

/** Notes who has to approve a report as soon as it is submitted, so that a later change of the workflow takes none of them away. */
export function refreshApprovals(records: Records, report: Report, expenses: readonly Transaction[]): Report {
    const {approvals: before, currency, ownerAccountID = 0, reportID, statusNum, type} = report;
    const policy = policyOf(records, report);
    if (type !== TYPE.EXPENSE || !policy || statusNum !== (before ? STATUS_NUM.OPEN : STATUS_NUM.SUBMITTED)) {
        return report;
    }
    // Limits are in the workspace's currency, and a report may have come from another one.
    const amount = convert(getAmountToApprove(report), currency ?? policy.outputCurrency, policy.outputCurrency);
    const chain = before ? [] : getApprovalChainLogins(policy, records.store.accounts.get(ownerAccountID).login, sortTransactions(expenses), amount);
    const approvals = chain.length > 0 ? Object.fromEntries(chain.map((login) => [login, false])) : null;
    if (approvals || before) {
        records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {approvals});
    }
    return {...report, approvals};
}
