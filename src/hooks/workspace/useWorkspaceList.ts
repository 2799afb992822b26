/*
 * Builds picker rows in two stages. The computed stage filters, names and sorts the workspaces;
 * search and selection are then applied on each render, so typing or ticking a row doesn't need
 * the sorting again.
 */
import {tokenizedSearch} from '@/common/tokenizedSearch';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {isPendingDeletePolicy, shouldShowPolicy} from '@/libs/model/PolicyUtils';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {Policy} from '@/types';

type WorkspaceRow = {keyForList: string; policyID: string; text: string; isSelected: boolean; isDisabled: boolean};

type Options = {
    selectedPolicyIDs?: readonly string[];
    searchTerm?: string;
    /** Leaves out workspaces that don't fit what is being chosen for. */
    additionalFilter?: (policy: Policy) => boolean;
};

/** The user's workspaces by name, as rows of a picker. */
export function useWorkspaceList({selectedPolicyIDs, searchTerm = '', additionalFilter}: Options = {}): WorkspaceRow[] {
    const {localeCompare} = useLocalize();
    const {isOffline} = useNetwork();
    // Workspaces with a pending join request are left out, while those being deleted may stay as
    // disabled rows. `additionalFilter` is a dependency, so callers should pass a stable function.
    const rows = useComputed(
        () =>
            Object.values(getAllPolicies())
                .filter((policy) => !policy.isJoinRequestPending && shouldShowPolicy(policy, isOffline, getCurrentUserEmail()))
                .filter((policy) => additionalFilter?.(policy) ?? true)
                .map((policy) => ({keyForList: policy.id, policyID: policy.id, text: policy.name, isDisabled: isPendingDeletePolicy(policy)}))
                .sort((left, right) => localeCompare(left.text, right.text)),
        [isOffline, additionalFilter, localeCompare],
    );
    // Copies each row instead of writing `isSelected` into it, because the computed rows are used
    // again by later renders. Without `selectedPolicyIDs`, no row is selected.
    return tokenizedSearch(rows, searchTerm, ({text}) => [text]).map((row) => ({...row, isSelected: !!selectedPolicyIDs?.includes(row.policyID)}));
}
