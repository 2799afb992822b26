import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import type {Policy} from '@/types';
import {isPaidGroupPolicy} from './plans';

type MaybePolicy = Policy | null | undefined;

export function isPolicyMember(policy: MaybePolicy, login: string): boolean {
    return !!login && !!policy?.employeeList?.[login];
}

export function getOwnedPaidPolicies(policies: Collection<Policy> | null | undefined, accountID: number | undefined): Policy[] {
    return Object.values(policies ?? {}).filter((policy) => !!accountID && policy?.ownerAccountID === accountID && isPaidGroupPolicy(policy));
}

/** Whether expenses are submitted as soon as they are made. */
export function isInstantSubmitEnabled(policy: MaybePolicy): boolean {
    return !!policy?.autoReporting && policy.autoReportingFrequency === CONST.POLICY.AUTO_REPORTING_FREQUENCIES.INSTANT;
}
