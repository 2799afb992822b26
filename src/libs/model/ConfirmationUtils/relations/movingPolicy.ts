import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getGroupPaidPoliciesWithExpenseChatEnabled} from '@/libs/model/PolicyUtils/facts/selection';
import {getAllPolicies} from '@/libs/records/policies';
import type {Policy} from '@/types';

export type PolicyForMoving = {
    policyForMovingExpensesID: string | undefined;
    policyForMovingExpenses: Policy | undefined;
    /** There are several, and none is the default. */
    shouldSelectPolicy: boolean;
};

/** The workspace to which expenses without one go: the default, or the only one. */
export function getPolicyForMovingExpenses(isPerDiem = false): PolicyForMoving {
    const usable = getGroupPaidPoliciesWithExpenseChatEnabled(getAllPolicies()).filter((policy) => !isPerDiem || policy.arePerDiemRatesEnabled);
    const activeID = Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
    const policy = usable.find(({id}) => id === activeID) ?? (usable.length === 1 ? usable[0] : undefined);
    return {policyForMovingExpensesID: policy?.id, policyForMovingExpenses: policy, shouldSelectPolicy: !policy && usable.length > 1};
}
