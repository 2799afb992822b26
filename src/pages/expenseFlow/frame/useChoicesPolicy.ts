import {useComputed} from '@/hooks/store/useComputed';
import {getPolicyForMovingExpenses} from '@/libs/model/ConfirmationUtils';
import {getPolicy, getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import type {Step} from './types';

/** The workspace whose categories and tags a step offers. An expense without one borrows those of the workspace that it would go to. */
export function useChoicesPolicy({policy, policyCategories, policyTags, transaction}: Step): Pick<Step, 'policy' | 'policyCategories' | 'policyTags'> {
    const hasOwn = !!policy;
    const payingPolicyID = transaction?.payingPolicyID;
    const borrowed = useComputed(() => {
        const other = hasOwn ? undefined : payingPolicyID ? getPolicy(payingPolicyID) : getPolicyForMovingExpenses().policyForMovingExpenses;
        return other && {policy: other, policyCategories: getPolicyCategories(other.id), policyTags: getPolicyTags(other.id)};
    }, [hasOwn, payingPolicyID]);
    return borrowed ?? {policy, policyCategories, policyTags};
}
