/*
 * Searches the workspaces for one that is both paid and administered by the current login,
 * stopping at the first match; without any workspaces the answer is false. A change of login
 * computes it anew.
 */
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useComputed} from '@/hooks/store/useComputed';
import {isPaidGroupPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {getAllPolicies} from '@/libs/records/policies';

/** Whether the user administers a workspace that somebody pays for. */
export function useIsPaidPolicyAdmin(): boolean {
    const {login} = useCurrentUserPersonalDetails();
    return useComputed(() => Object.values(getAllPolicies()).some((policy) => isPaidGroupPolicy(policy) && isPolicyAdmin(policy, login)), [login]);
}
