/** Who approves, by logins. The local server works it out with these too. */
import {CONST} from '@/CONST';
import {findMatchingRule, getCategoryApproverRule} from '@/libs/model/CategoryUtils/facts/rules';
import {getCategory, getTag} from '@/libs/model/TransactionUtils/facts/fields';
import type {ApprovalRule, Maybe, Policy, Transaction} from '@/types';
import {getTagArrayFromName} from './tagNames';
import {getApprovalWorkflow, getDefaultApprover, isSubmitAndClose} from './workflow';

const {BASIC, OPTIONAL} = CONST.POLICY.APPROVAL_MODE;

function hasOneApproverForAll(policy: Maybe<Policy>): boolean {
    const mode = getApprovalWorkflow(policy);
    return mode === OPTIONAL || mode === BASIC;
}

/** Whether anybody's reports can reach this login for approval. */
export function isApprover(policy: Maybe<Policy>, login: string | undefined): boolean {
    if (!policy || !login) {
        return false;
    }
    return (
        policy.approver === login ||
        Object.values(policy.employeeList ?? {}).some((member) => [member.submitsTo, member.forwardsTo, member.overLimitForwardsTo].includes(login)) ||
        !!policy.rules?.approvalRules?.some(({approver}) => approver === login)
    );
}

export function getTagApproverRule(policy: Maybe<Policy>, tag: string): ApprovalRule | undefined {
    return findMatchingRule(policy?.rules?.approvalRules, CONST.POLICY.FIELDS.TAG, tag);
}

/** The approvers of the expenses' categories, which rest while the rules are off, then those of their tags. Somebody may stand there more than once. */
export function getRuleApproversOfTransactions(policy: Maybe<Policy>, sortedTransactions: readonly Transaction[]): string[] {
    const rulesOfCategories = policy?.areRulesEnabled === false ? [] : policy?.rules?.approvalRules;
    const byCategory = sortedTransactions.map((transaction) => getCategoryApproverRule(rulesOfCategories, getCategory(transaction)));
    // A tag of any level may have an approver
    const tags = sortedTransactions.flatMap((transaction) => getTagArrayFromName(getTag(transaction)));
    const byTag = tags.map((tag) => getTagApproverRule(policy, tag));
    return [...byCategory, ...byTag].flatMap((rule) => (rule?.approver ? [rule.approver] : []));
}

/** A member's own first approver, rules aside. Empty when there is none. */
export function getManagerLogin(policy: Maybe<Policy>, ownerLogin: string): string {
    return (!hasOneApproverForAll(policy) && policy?.employeeList?.[ownerLogin]?.submitsTo) || getDefaultApprover(policy);
}

/** To whom a report with these expenses goes first. Empty when there is nobody. */
export function getSubmitToLogin(policy: Maybe<Policy>, ownerLogin: string, sortedTransactions: readonly Transaction[]): string {
    const ruleApprovers = isSubmitAndClose(policy) ? [] : getRuleApproversOfTransactions(policy, sortedTransactions);
    return ruleApprovers.find((login) => !policy?.preventSelfApproval || login !== ownerLogin) ?? getManagerLogin(policy, ownerLogin);
}

/** To whom an approver passes a report of this stored total on. Empty when their approval is the last. */
export function getForwardsToAccount(policy: Maybe<Policy>, approverLogin: string, reportTotal: number): string {
    const approver = hasOneApproverForAll(policy) ? undefined : policy?.employeeList?.[approverLogin];
    const isOverLimit = !!approver?.approvalLimit && Math.abs(reportTotal) > approver.approvalLimit;
    return (isOverLimit && approver.overLimitForwardsTo) || approver?.forwardsTo || '';
}
