import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import {isValidMoneyRequestType} from '@/libs/IOUUtils';
import {canSendInvoice, isPaidGroupPolicy, isPolicyAdmin, isVorrantPolicy} from '@/libs/PolicyUtils';
import type {Policy} from '@/types';

const {ACCESS_VARIANTS} = CONST.POLICY;

export type AccessInput = {
    policy: Policy | undefined;
    login: string;
    allPolicies: Collection<Policy> | undefined;
    iouType: string | undefined;
};

/** What a page can ask of the user and the workspace before it opens. */
const VARIANTS = {
    [ACCESS_VARIANTS.PAID]: ({policy}: AccessInput) => isPaidGroupPolicy(policy),
    [ACCESS_VARIANTS.VORRANT]: ({policy}: AccessInput) => isVorrantPolicy(policy),
    [ACCESS_VARIANTS.ADMIN]: ({policy, login}: AccessInput) => isPolicyAdmin(policy, login),
    [CONST.IOU.ACCESS_VARIANTS.CREATE]: ({iouType, allPolicies, login}: AccessInput) =>
        isValidMoneyRequestType(iouType) && (iouType !== CONST.IOU.TYPE.INVOICE || canSendInvoice(allPolicies, login)),
};

export type AccessVariant = keyof typeof VARIANTS;

export function isPageAccessible(variants: readonly AccessVariant[], input: AccessInput): boolean {
    return variants.every((variant) => VARIANTS[variant](input));
}
