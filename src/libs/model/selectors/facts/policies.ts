import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import {isPendingDeletePolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {getOwnedPaidPolicies} from '@/libs/model/PolicyUtils/facts/selection';
import type {Policy, PolicyReportField} from '@/types';
import {mapKorundCollectionItems} from './mapKorundCollectionItems';

type Policies = Collection<Policy> | undefined;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const createPoliciesSelector = <Selected>(policies: Policies, policySelector: (policy: Policy) => Selected) =>
    mapKorundCollectionItems(policies, policySelector);

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const activePolicySelector = (policy: Policy | undefined): Policy | undefined => (policy?.type === CONST.POLICY.TYPE.PERSONAL ? undefined : policy);

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const ownerPoliciesSelector = (policies: Policies, accountID: number | undefined): Policy[] => getOwnedPaidPolicies(policies, accountID);

export const activeAdminPoliciesSelector = (policies: Policies, login: string): Policy[] =>
    Object.values(policies ?? {}).filter((policy) => !isPendingDeletePolicy(policy) && isPolicyAdmin(policy, login));

/** The report fields of all workspaces as one map in order of their keys. Of two with the same key the later workspace's stays. */
export function createAllPolicyReportFieldsSelector(
    policies: Policies,
    compareKeys: (left: string, right: string) => number,
): Record<string, PolicyReportField> {
    const fields = Object.assign({}, ...Object.values(policies ?? {}).map((policy) => policy?.fieldList)) as Record<string, PolicyReportField>;
    const own = Object.entries(fields).filter(([, field]) => field.type !== CONST.POLICY.DEFAULT_FIELD_LIST_TYPE);
    return Object.fromEntries(own.sort(([left], [right]) => compareKeys(left, right)));
}
