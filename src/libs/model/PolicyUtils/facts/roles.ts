import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {Maybe, Policy, PolicyRole} from '@/types';
import {isPaidGroupPolicy, isPendingDeletePolicy, isPersonalPolicy} from './plans';

const {ROLE} = CONST.POLICY;

/** The role of the current user. */
export function getPolicyRole(policy: Maybe<Policy>, currentUserLogin?: string): PolicyRole | undefined {
    return policy?.role ?? (currentUserLogin ? policy?.employeeList?.[currentUserLogin]?.role : undefined);
}

/** Until the members have been loaded, the user's own role is the only one known. */
function getRoleOf(policy: Maybe<Policy>, login: string | undefined): PolicyRole | undefined {
    return login && !isEmptyObject(policy?.employeeList) ? policy?.employeeList?.[login]?.role : policy?.role;
}

/** Without a login, whether the current user is. */
export function isPolicyAdmin(policy: Maybe<Policy>, login?: string): boolean {
    return getRoleOf(policy, login) === ROLE.ADMIN;
}

/** Without a login, whether the current user is. */
export function isPolicyAuditor(policy: Maybe<Policy>, login?: string): boolean {
    return getRoleOf(policy, login) === ROLE.AUDITOR;
}

/** Goes by the list of members alone, so it may be asked about anybody. */
export function isUserPolicyAdmin(policy: Maybe<Policy>, login: string | undefined): boolean {
    return !!login && policy?.employeeList?.[login]?.role === ROLE.ADMIN;
}

export function isPolicyMember(policy: Maybe<Policy>, login: string | undefined): boolean {
    return !!login && !!policy?.employeeList?.[login];
}

/** Somebody who is being removed doesn't count. */
export function isPolicyMemberWithoutPendingDelete(login: string | undefined, policy: Maybe<Policy>): boolean {
    const member = login && Object.hasOwn(policy?.employeeList ?? {}, login) ? policy?.employeeList?.[login] : undefined;
    return !!member && member.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
}

/** Whether the current user, whose login this is, pays the workspace's reports. */
export function isPolicyPayer(policy: Maybe<Policy>, currentUserLogin: string | undefined): boolean {
    switch (policy?.reimbursementChoice) {
        case CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES:
            return policy.reimburser ? policy.reimburser === currentUserLogin : isPolicyAdmin(policy);
        case CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL:
            return isPolicyAdmin(policy);
        default:
            return false;
    }
}

/** Whether the user finds a workspace among theirs. One that is being deleted is still there, greyed out, while the server cannot be told. */
export function shouldShowPolicy(policy: Maybe<Policy>, isOffline: boolean, currentUserLogin: string | undefined): boolean {
    if (policy?.isJoinRequestPending) {
        return true;
    }
    const isThere = isOffline || !isPendingDeletePolicy(policy) || !isEmptyObject(policy?.errors);
    return isThere && isPaidGroupPolicy(policy) && !!getPolicyRole(policy, currentUserLogin);
}

/** Whether the user may open a workspace's pages. */
export function isPolicyAccessible(policy: Maybe<Policy>, currentUserLogin: string | undefined): boolean {
    return !!policy?.id && !policy.isJoinRequestPending && (isPersonalPolicy(policy) || !!getPolicyRole(policy, currentUserLogin));
}
