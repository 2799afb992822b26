/*
 * Decides which suggested searches a user gets to see, from their login, their workspaces and the
 * card feeds. The workspaces are first narrowed to the paid ones, and those to the ones the user
 * administers with approvals switched on; each search then asks for one workspace in the fitting
 * group that meets its condition. Nothing is read from a store, so the result depends on the
 * arguments alone.
 */
import {CONST} from '@/CONST';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isPolicyPayer} from '@/libs/model/PolicyUtils/facts/roles';
import {arePaymentsEnabled} from '@/libs/model/PolicyUtils/facts/workflow';
import type {Maybe, Policy, SearchKey} from '@/types';

const {SEARCH_KEYS: KEY} = CONST.SEARCH;

/** In the order of the menu. */
export const TODO_SEARCH_KEYS = [KEY.SUBMIT, KEY.APPROVE, KEY.PAY, KEY.EXPORT] as const;

const isAdmin = (policy: Policy) => policy.role === CONST.POLICY.ROLE.ADMIN;
/**
 * A workspace without an approval mode counts as having no approvals, just like an optional one.
 */
const hasApprovals = ({approvalMode}: Policy) => !!approvalMode && approvalMode !== CONST.POLICY.APPROVAL_MODE.OPTIONAL;
/**
 * One failed connection is enough. A sync counts as failed only when it says so outright and has
 * an error date, so a connection that has never synced doesn't hide the export.
 */
const hasSyncError = ({connections}: Policy) =>
    Object.values(connections ?? {}).some((connection) => connection?.lastSync?.isSuccessful === false && !!connection.lastSync.errorDate);
const paysByBank = (policy: Policy) =>
    arePaymentsEnabled(policy) &&
    !!policy.achAccount?.bankAccountID &&
    policy.achAccount.state === CONST.BANK_ACCOUNT.STATE.OPEN &&
    !!policy.achAccount.reimburser;

/** A search is suggested as soon as one workspace gives the user a reason for it. */
export function getSuggestedSearchesVisibility(
    login: string | undefined,
    cardFeedsByPolicy: Readonly<Record<string, readonly unknown[]>>,
    policies: Readonly<Record<string, Maybe<Policy>>>,
    defaultLedgerraCard?: unknown,
): Record<SearchKey, boolean> {
    // Drops the empty entries, so the checks below can rely on a workspace being there.
    const all = Object.values(policies).flatMap((policy) => policy ?? []);
    const paid = all.filter(isPaidGroupPolicy);
    const reviewed = paid.filter((policy) => isAdmin(policy) && hasApprovals(policy));
    // A workspace listed with no feeds doesn't count.
    const hasFeed = Object.values(cardFeedsByPolicy).some((feeds) => feeds.length > 0);
    // Without the check for a login, an unknown user would match each workspace whose approver or
    // exporter is missing too, as undefined equals undefined.
    const isUser = (other: Maybe<string>) => !!login && other === login;
    const approves = ({approver, employeeList}: Policy) =>
        isUser(approver) || Object.values(employeeList ?? {}).some((member) => isUser(member?.submitsTo) || isUser(member?.forwardsTo));
    return {
        [KEY.EXPENSES]: true,
        [KEY.REPORTS]: true,
        [KEY.CHATS]: true,
        [KEY.SUBMIT]: paid.length > 0,
        [KEY.PAY]: paid.some((policy) => isPolicyPayer(policy, login)),
        [KEY.APPROVE]: paid.some((policy) => hasApprovals(policy) && approves(policy)),
        [KEY.EXPORT]: all.some((policy) => isUser(policy.exporter) && !hasSyncError(policy)),
        [KEY.STATEMENTS]: hasFeed && paid.some((policy) => policy.areCompanyCardsEnabled),
        [KEY.UNAPPROVED_CASH]: reviewed.some(arePaymentsEnabled),
        [KEY.UNAPPROVED_CARD]: reviewed.length > 0 && (hasFeed || !!defaultLedgerraCard),
        [KEY.RECONCILIATION]: paid.some((policy) => isAdmin(policy) && (paysByBank(policy) || policy.areLedgerraCardsEnabled)),
    };
}
