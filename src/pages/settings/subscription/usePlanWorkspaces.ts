import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getOwnedPaidPolicies, isPendingDeletePolicy} from '@/libs/model/PolicyUtils';
import type {PaidPlan} from '@/libs/model/SubscriptionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {Policy} from '@/types';

/** The workspaces that somebody pays for and that aren't on a plan yet: their default one first, the others by name. */
export function usePlanWorkspaces(plan: PaidPlan): Policy[] {
    return useComputed(() => {
        const defaultID = Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
        const rankOf = ({id}: Policy) => (id === defaultID ? 0 : 1);
        return getOwnedPaidPolicies(getAllPolicies(), getCurrentUserAccountID())
            .filter((policy) => policy.type !== plan && !isPendingDeletePolicy(policy))
            .sort((one, other) => rankOf(one) - rankOf(other) || one.name.localeCompare(other.name));
    }, [plan]);
}
