import type {Maybe, Policy, Transaction} from '@/types';
import {getForwardsToAccount, getManagerLogin, getRuleApproversOfTransactions} from './approvers';
import {isSubmitAndClose} from './workflow';

/**
 * Who has to approve a report with these expenses and this amount, each once, the first approver first.
 *
 * @param noted who had to when it was submitted. The settings don't say any more to whom somebody submitted who has left.
 */
export function getApprovalChainLogins(
    policy: Maybe<Policy>,
    ownerLogin: string,
    sortedTransactions: readonly Transaction[],
    amount: number,
    noted: readonly string[] = [],
): string[] {
    if (isSubmitAndClose(policy)) {
        return [];
    }
    const byRules = getRuleApproversOfTransactions(policy, sortedTransactions).filter((login) => login !== ownerLogin);
    const notedManager = policy?.employeeList?.[ownerLogin] ? undefined : (noted.find((login) => !byRules.includes(login)) ?? noted[0]);
    // Approvers may forward to each other in a circle.
    const managers = new Set<string>();
    for (let login = notedManager ?? getManagerLogin(policy, ownerLogin); login && !managers.has(login); login = getForwardsToAccount(policy, login, amount)) {
        managers.add(login);
    }
    const chain = [...new Set([...byRules, ...managers])];
    return policy?.preventSelfApproval && chain.at(-1) === ownerLogin ? chain.slice(0, -1) : chain;
}
