import {useComputed} from '@/hooks/store/useComputed';
import {getPolicyForMovingExpenses} from '@/libs/model/ConfirmationUtils';
import {getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import type {Step} from './types';

/** The workspace whose categories and tags a step offers. An expense without one borrows those of the workspace that it would go to. */
export function useChoicesPolicy({policy, policyCategories, policyTags}: Step): Pick<Step, 'policy' | 'policyCategories' | 'policyTags'> {
    const hasOwn = !!policy;
    const borrowed = useComputed(() => {
        const other = hasOwn ? undefined : getPolicyForMovingExpenses().policyForMovingExpenses;
        return other && {policy: other, policyCategories: getPolicyCategories(other.id), policyTags: getPolicyTags(other.id)};
    }, [hasOwn]);
    return borrowed ?? {policy, policyCategories, policyTags};
}
