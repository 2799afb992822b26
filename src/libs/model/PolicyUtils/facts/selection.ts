/** Choosing among all of the user's workspaces. */
import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import type {Maybe, Policy} from '@/types';
import {isPaidGroupPolicy, isPendingDeletePolicy, isVorrantPolicy} from './plans';
import {getPolicyRole, isPolicyAccessible, isPolicyAdmin} from './roles';

export type Policies = Maybe<Collection<Policy>>;
type PickerEntry = {policyID?: string; name?: string};

const listOf = (policies: Policies): Policy[] => Object.values(policies ?? {}).filter((policy) => !!policy);

/** The user's workspaces that are not being deleted. */
export function getActivePolicies(policies: Policies, currentUserLogin: string | undefined): Policy[] {
    return listOf(policies).filter((policy) => !!policy.id && !isPendingDeletePolicy(policy) && !!getPolicyRole(policy, currentUserLogin));
}

/** Not the personal workspace, of which everybody is the admin. */
export function getActiveAdminWorkspaces(policies: Policies, currentUserLogin: string | undefined): Policy[] {
    return getActivePolicies(policies, currentUserLogin).filter(
        (policy) => isPaidGroupPolicy(policy) && getPolicyRole(policy, currentUserLogin) === CONST.POLICY.ROLE.ADMIN,
    );
}

export function getOwnedPaidPolicies(policies: Policies, accountID: number | undefined): Policy[] {
    return listOf(policies).filter((policy) => !!accountID && policy.ownerAccountID === accountID && isPaidGroupPolicy(policy));
}

export function getGroupPaidPoliciesWithExpenseChatEnabled(policies: Policies): Policy[] {
    return listOf(policies).filter(
        (policy) => isPaidGroupPolicy(policy) && policy.isPolicyExpenseChatEnabled && !isPendingDeletePolicy(policy) && !policy.isJoinRequestPending,
    );
}

export function hasOtherVorrantWorkspaces(policies: readonly Policy[] | undefined, policyID: string | undefined): boolean {
    return !!policies?.some((policy) => policy.id !== policyID && isVorrantPolicy(policy));
}

/** Whether there is a workspace from which the user can send an invoice. */
export function canSendInvoice(policies: Policies, currentUserLogin: string | undefined): boolean {
    return getActiveAdminWorkspaces(policies, currentUserLogin).some((policy) => policy.areInvoicesEnabled);
}

/** While nothing is settled, a workspace that is being added wins over one that is being deleted, and that over one being changed. */
export function hasActiveChatEnabledPolicies(policies: Policies, adminWorkspacesOnly = false): boolean {
    const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
    const marks = listOf(policies)
        .filter((policy) => policy.isPolicyExpenseChatEnabled && (!adminWorkspacesOnly || isPolicyAdmin(policy)))
        .map(({pendingAction}) => pendingAction);
    return marks.some((mark) => !mark || mark === ADD) || (marks.length > 0 && !marks.includes(DELETE));
}

/** The workspace that a new expense goes to without asking: the active one, or the only one. */
export function getDefaultExpensePolicy(policies: Policies, activePolicyID: Maybe<string>, currentUserLogin: string): Policy | undefined {
    const usable = listOf(policies).filter((policy) => isPaidGroupPolicy(policy) && isPolicyAccessible(policy, currentUserLogin));
    return usable.find(({id}) => id === activePolicyID) ?? (usable.length === 1 ? usable[0] : undefined);
}

/** By the name of a tax, the codes that it has in any workspace. */
export function getAllTaxRates(policies: Policies): Record<string, string[]> {
    const codesByName = new Map<string, Set<string>>();
    for (const [code, {name}] of listOf(policies).flatMap((policy) => Object.entries(policy.taxRates?.taxes ?? {}))) {
        codesByName.set(name, (codesByName.get(name) ?? new Set<string>()).add(code));
    }
    return Object.fromEntries([...codesByName].map(([name, codes]) => [name, [...codes]]));
}

export function sortWorkspacesBySelected(
    first: PickerEntry,
    second: PickerEntry,
    selectedPolicyIDs: readonly string[] | undefined,
    localeCompare: (first: string, second: string) => number,
): number {
    const rankOf = ({policyID}: PickerEntry) => (policyID && selectedPolicyIDs?.includes(policyID) ? 0 : 1);
    return rankOf(first) - rankOf(second) || localeCompare(first.name?.toLowerCase() ?? '', second.name?.toLowerCase() ?? '');
}
