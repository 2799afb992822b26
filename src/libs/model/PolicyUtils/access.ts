import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import type {Policy, PolicyRole} from '@/types';
import {isPaidGroupPolicy} from './plans';

type MaybePolicy = Policy | null | undefined;

/** The role of a member; without a login that of the current user. */
export function getPolicyRole(policy: MaybePolicy, login?: string): PolicyRole | undefined {
    return (login && policy?.employeeList?.[login]?.role) || policy?.role;
}

export function isPolicyAdmin(policy: MaybePolicy, login?: string): boolean {
    return getPolicyRole(policy, login) === CONST.POLICY.ROLE.ADMIN;
}

export function isPendingDeletePolicy(policy: MaybePolicy): boolean {
    return policy?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
}

/** Whether the user finds a workspace among theirs. One that is being deleted is still there, greyed out, while the server cannot be told. */
export function shouldShowPolicy(policy: MaybePolicy, isOffline: boolean, currentUserLogin: string | undefined): boolean {
    const hasErrors = Object.keys(policy?.errors ?? {}).length > 0;
    return (
        !!policy &&
        (!!policy.isJoinRequestPending ||
            (isPaidGroupPolicy(policy) && !!getPolicyRole(policy, currentUserLogin) && (isOffline || !isPendingDeletePolicy(policy) || hasErrors)))
    );
}

/** Whether the user may open a workspace's pages. */
export function isPolicyAccessible(policy: MaybePolicy, currentUserLogin: string): boolean {
    return !!policy?.id && !policy.isJoinRequestPending && (policy.type === CONST.POLICY.TYPE.PERSONAL || !!getPolicyRole(policy, currentUserLogin));
}

/** Whether there is a workspace from which the user can send an invoice. */
export function canSendInvoice(policies: Collection<Policy> | null | undefined, currentUserLogin: string | undefined): boolean {
    return Object.values(policies ?? {}).some(
        (policy) => isPolicyAdmin(policy, currentUserLogin) && !!policy?.areInvoicesEnabled && !isPendingDeletePolicy(policy),
    );
}

/** The user's workspaces that are not being deleted. */
export function getActivePolicies(policies: Collection<Policy> | null | undefined, currentUserLogin: string | undefined): Policy[] {
    return Object.values(policies ?? {}).flatMap((policy) =>
        policy?.id && !isPendingDeletePolicy(policy) && getPolicyRole(policy, currentUserLogin) ? [policy] : [],
    );
}
