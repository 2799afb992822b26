/*
 * Holds a table from access variant to predicate and opens a page only if every variant it asks
 * for passes. The predicates share one input object, from which each takes the fields it needs.
 */
import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import {isValidMoneyRequestType} from '@/libs/model/IOURequestUtils';
import {canSendInvoice, isPaidGroupPolicy, isPolicyAdmin, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {canCreateRequest} from '@/libs/model/ReportUtils';
import {getAllPolicies} from '@/libs/records/policies';
import type {Policy, Report} from '@/types';

const {ACCESS_VARIANTS} = CONST.POLICY;

export type AccessInput = {
    policy: Policy | undefined;
    login: string;
    allPolicies: Collection<Policy> | undefined;
    iouType: string | undefined;
    report: Report | undefined;
    isReportArchived: boolean;
    isRestrictedToPreferredPolicy: boolean;
};

/** What a page can ask of the user and the workspace before it opens. */
const VARIANTS = {
    [ACCESS_VARIANTS.PAID]: ({policy}: AccessInput) => isPaidGroupPolicy(policy),
    [ACCESS_VARIANTS.VORRANT]: ({policy}: AccessInput) => isVorrantPolicy(policy),
    [ACCESS_VARIANTS.ADMIN]: ({policy, login}: AccessInput) => isPolicyAdmin(policy, login),
    // A missing or unknown type fails first, so the later steps work with a valid one. An invoice
    // must also pass `canSendInvoice`, which reads `getAllPolicies()` when the input brings no
    // workspaces.
    [CONST.IOU.ACCESS_VARIANTS.CREATE]: ({iouType, allPolicies, login, report, policy, isReportArchived, isRestrictedToPreferredPolicy}: AccessInput) =>
        !!iouType &&
        isValidMoneyRequestType(iouType) &&
        // A report that is not there yet is made together with the expense
        (!report?.reportID || canCreateRequest(report, policy, iouType, isReportArchived, isRestrictedToPreferredPolicy)) &&
        (iouType !== CONST.IOU.TYPE.INVOICE || canSendInvoice(allPolicies ?? getAllPolicies(), login)),
};

/**
 * Taken from the table's keys, so no variant can be asked for that lacks a predicate.
 */
export type AccessVariant = keyof typeof VARIANTS;

/**
 * An empty list grants access; otherwise the first failing variant ends the check.
 */
export function isPageAccessible(variants: readonly AccessVariant[], input: AccessInput): boolean {
    return variants.every((variant) => VARIANTS[variant](input));
}
